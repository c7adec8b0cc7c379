import { create } from 'zustand';

/** What every request to the private-bank back end tells of its sender, in the body and as HTTP headers. */
export interface DxaRequestHeader {
  channel: string;
  channelMode: string;
  /** The page's locale at first, the back end's own code ("en", "cn", "scn") once the client has chosen. */
  language: string;
  deviceInfo: string;
  version: string;
  clientIdUnique: string;
  /** Given by the log-in answer; it outlives the session, since the log-out call still needs it. */
  sessionNonce: string;
  /** The one that the last accepted answer gave. */
  nonce: string;
  userAgent: string;
  /** Present only around a call that proves a one-time password, like `otpToken`. */
  otpId?: string;
  otpToken?: string;
}

interface DxaRequestHeaderState {
  requestHeader: DxaRequestHeader;
  /** Asks the shell to start the keep-alive again with the present header. */
  kopaRestartRequested: boolean;
  getRequestHeader: () => DxaRequestHeader;
  /** Replaces the whole record; an empty `userAgent` becomes the browser's. */
  setRequestHeader: (header: DxaRequestHeader) => void;
  updateRequestHeader: (fields: Partial<DxaRequestHeader>) => void;
  /** Takes the one-time password out, not just its text: the keep-alive sends every field that stands there. */
  removeOtp: () => void;
  resetRequestHeader: () => void;
  setNonce: (nonce: string) => void;
  getNonce: () => string;
  setSessionNonce: (sessionNonce: string) => void;
  getSessionNonce: () => string;
  setKopaRestartRequested: (kopaRestartRequested: boolean) => void;
}

const EMPTY_HEADER: DxaRequestHeader = {
  channel: '',
  channelMode: '',
  language: '',
  deviceInfo: '',
  version: '',
  clientIdUnique: '',
  sessionNonce: '',
  nonce: '',
  userAgent: '',
};

export const useDxaRequestHeaderStore = create<DxaRequestHeaderState>()((set, get) => {
  const update = (fields: Partial<DxaRequestHeader>) =>
    set(({ requestHeader }) => ({ requestHeader: { ...requestHeader, ...fields } }));
  return {
    requestHeader: EMPTY_HEADER,
    kopaRestartRequested: false,
    getRequestHeader: () => get().requestHeader,
    setRequestHeader: (header) =>
      set({ requestHeader: { ...header, userAgent: header.userAgent || navigator.userAgent } }),
    updateRequestHeader: update,
    removeOtp: () =>
      set(({ requestHeader: { otpId: _id, otpToken: _token, ...requestHeader } }) => ({ requestHeader })),
    resetRequestHeader: () => set({ requestHeader: EMPTY_HEADER, kopaRestartRequested: false }),
    setNonce: (nonce) => update({ nonce }),
    getNonce: () => get().requestHeader.nonce,
    setSessionNonce: (sessionNonce) => update({ sessionNonce }),
    getSessionNonce: () => get().requestHeader.sessionNonce,
    setKopaRestartRequested: (kopaRestartRequested) => set({ kopaRestartRequested }),
  };
});
