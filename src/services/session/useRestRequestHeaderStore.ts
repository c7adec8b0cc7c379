import { create } from 'zustand';

export const KOPA_NONCE_HEADER = 'kopa-nonce';

/** The headers of every call to the experience back end, by the names that are sent. */
export interface RestRequestHeader {
  country?: string;
  channel?: string;
  subChannel?: string;
  language?: string;
  'kopa-cookie'?: string;
  'kopa-nonce'?: string;
  /** The legacy back end's session id. */
  'x-auth-token'?: string;
  Authorization?: string;
  'CSL-CLIENT-VERSION'?: string;
  'X-Market'?: string;
  'X-Tenant'?: string;
  'TMX-SESSION-ID'?: string;
  icmId?: string;
  appVersion?: string;
  deviceId?: string;
  deviceModel?: string;
  OSType?: string;
  OSVersion?: string;
}

interface RestRequestHeaderState {
  restRequestHeader: RestRequestHeader;
  getRestRequestHeader: () => RestRequestHeader;
  resetRestRequestHeader: () => void;
  setRestRequestHeader: (header: RestRequestHeader) => void;
  updateRestRequestHeader: (header: RestRequestHeader) => void;
  setKopaNonce: (nonce: string) => void;
  getKopaNonce: () => string;
  setKopaCookie: (cookie: string) => void;
  getKopaCookie: () => string;
  setKopaSessionId: (sessionId: string) => void;
  getKopaSessionId: () => string;
}

export const useRestRequestHeaderStore = create<RestRequestHeaderState>()((set, get) => {
  const update = (header: RestRequestHeader) =>
    set(({ restRequestHeader }) => ({ restRequestHeader: { ...restRequestHeader, ...header } }));
  return {
    restRequestHeader: {},
    getRestRequestHeader: () => get().restRequestHeader,
    resetRestRequestHeader: () => set({ restRequestHeader: {} }),
    setRestRequestHeader: (restRequestHeader) => set({ restRequestHeader }),
    updateRestRequestHeader: update,
    setKopaNonce: (nonce) => update({ [KOPA_NONCE_HEADER]: nonce }),
    getKopaNonce: () => get().restRequestHeader[KOPA_NONCE_HEADER] ?? '',
    setKopaCookie: (cookie) => update({ 'kopa-cookie': cookie }),
    getKopaCookie: () => get().restRequestHeader['kopa-cookie'] ?? '',
    setKopaSessionId: (sessionId) => update({ 'x-auth-token': sessionId }),
    getKopaSessionId: () => get().restRequestHeader['x-auth-token'] ?? '',
  };
});
