import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeSessionStorage } from '@/services/browserStorage';

/** The journeys that lead through the one-time password and the new credentials. */
export const DxaJourneyType = {
  REGISTER: 'REGISTER',
  FORGET_PASSKEY: 'FORGET_PASSKEY',
  FORGET_USERNAME: 'FORGET_USERNAME',
  BIOMETRIC_REGISTER: 'BIOMETRIC_REGISTER',
  SEND_OTP: 'SEND_OTP',
} as const;
export type DxaJourneyType = (typeof DxaJourneyType)[keyof typeof DxaJourneyType];

/** What the back end told about the code that it has sent. */
export interface OtpDetails {
  otpId?: string;
  keepSession?: boolean;
  tmxValidation?: boolean;
  maskedMobileNumber?: string;
  maskedEmailId?: string;
  /** When the client has typed it. Another one that is sent takes its place. */
  passedAt?: number;
}

interface CredentialModeData {
  credentialMode?: DxaJourneyType;
  maskedMobile?: string;
  maskedEmailId?: string;
  otpDetails: OtpDetails;
  tncAccepted?: boolean;
}

interface CredentialModeState extends CredentialModeData {
  getCredentialMode: () => DxaJourneyType | undefined;
  setCredentialMode: (credentialMode: DxaJourneyType) => void;
  resetCredentialMode: () => void;
  setMaskedMobileNumber: (maskedMobile: string | undefined) => void;
  getMaskedMobileNumber: () => string | undefined;
  setMaskedEmailId: (maskedEmailId: string | undefined) => void;
  getMaskedEmailId: () => string | undefined;
  getOtpDetails: () => OtpDetails;
  /** Merges: fields that are not given stay. */
  setOtpDetails: (details: OtpDetails) => void;
  resetOtpDetails: () => void;
  getTncAccepted: () => boolean | undefined;
  setTncAccepted: (tncAccepted: boolean) => void;
  resetTncAccepted: () => void;
}

/** Kept in session storage, so that a journey survives a reload of its page. */
export const useCredentialModeStore = create<CredentialModeState>()(
  persist(
    (set, get) => ({
      credentialMode: undefined,
      maskedMobile: undefined,
      maskedEmailId: undefined,
      otpDetails: {},
      tncAccepted: undefined,
      getCredentialMode: () => get().credentialMode,
      setCredentialMode: (credentialMode) => set({ credentialMode }),
      resetCredentialMode: () => set({ credentialMode: undefined }),
      setMaskedMobileNumber: (maskedMobile) => set({ maskedMobile }),
      getMaskedMobileNumber: () => get().maskedMobile,
      setMaskedEmailId: (maskedEmailId) => set({ maskedEmailId }),
      getMaskedEmailId: () => get().maskedEmailId,
      getOtpDetails: () => get().otpDetails,
      setOtpDetails: (details) => set(({ otpDetails }) => ({ otpDetails: { ...otpDetails, ...details } })),
      resetOtpDetails: () => set({ otpDetails: {} }),
      getTncAccepted: () => get().tncAccepted,
      setTncAccepted: (tncAccepted) => set({ tncAccepted }),
      resetTncAccepted: () => set({ tncAccepted: undefined }),
    }),
    {
      name: 'credential-mode-storage',
      storage: createJSONStorage(() => safeSessionStorage),
      partialize: ({
        credentialMode,
        maskedMobile,
        maskedEmailId,
        otpDetails,
        tncAccepted,
      }): CredentialModeData => ({ credentialMode, maskedMobile, maskedEmailId, otpDetails, tncAccepted }),
    },
  ),
);
