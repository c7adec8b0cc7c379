import { create } from 'zustand';
import { onSessionEnd } from '@/services/session/sessionNumber';
import { ChangeCredentialCompleteType, type CredentialType } from './records';

interface Change {
  showChangeCredentialPage: boolean;
  credentialType: CredentialType | undefined;
  /** How the change ended; empty until then. */
  completeChangeCredential: ChangeCredentialCompleteType;
  /** Whether the back end wants a new log-in after the last successful change. */
  reLoginRequired: boolean;
}

interface ChangeCredentialState extends Change {
  setShowChangeCredentialPage: (show: boolean, type: CredentialType) => void;
  setCompleteChangeCredential: (completion: ChangeCredentialCompleteType) => void;
  setReLoginRequired: (reLoginRequired: boolean) => void;
  /** Hides the page. Who still waits for its completion is told that there is none. */
  resetChangeCredential: () => void;
}

const NO_CHANGE: Change = {
  showChangeCredentialPage: false,
  credentialType: undefined,
  completeChangeCredential: ChangeCredentialCompleteType.DEFAULT,
  reLoginRequired: false,
};

/** The one change of a password or user name that may be under way. */
export const useChangeCredentialStore = create<ChangeCredentialState>()((set) => ({
  ...NO_CHANGE,
  setShowChangeCredentialPage: (showChangeCredentialPage, credentialType) =>
    set({ showChangeCredentialPage, credentialType }),
  setCompleteChangeCredential: (completeChangeCredential) => set({ completeChangeCredential }),
  setReLoginRequired: (reLoginRequired) => set({ reLoginRequired }),
  resetChangeCredential: () => set(NO_CHANGE),
}));

onSessionEnd(() => useChangeCredentialStore.getState().resetChangeCredential());
