import { create } from 'zustand';
import { endSession } from './sessionNumber';

export const AuthStatus = {
  UNAUTHENTICATED: 'UNAUTHENTICATED',
  PASSWORD_VERIFIED: 'PASSWORD_VERIFIED',
  MFA_VERIFIED: 'MFA_VERIFIED',
} as const;
export type AuthStatus = (typeof AuthStatus)[keyof typeof AuthStatus];

export const AuthLevel = { NONE: 0, PASSWORD: 1, MFA: 2 } as const;
export type AuthLevel = (typeof AuthLevel)[keyof typeof AuthLevel];

const LEVELS: Readonly<Record<AuthStatus, AuthLevel>> = {
  UNAUTHENTICATED: AuthLevel.NONE,
  PASSWORD_VERIFIED: AuthLevel.PASSWORD,
  MFA_VERIFIED: AuthLevel.MFA,
};

export function hasRequiredAuthLevel(current: AuthStatus, required: AuthStatus): boolean {
  return LEVELS[current] >= LEVELS[required];
}

interface AuthStatusState {
  status: AuthStatus;
  getAuthStatus: () => AuthStatus;
  setAuthStatus: (status: AuthStatus) => void;
  resetAuthStatus: () => void;
}

/** In memory only: a reload of the page starts unauthenticated. */
export const useAuthStatusStore = create<AuthStatusState>()((set, get) => ({
  status: AuthStatus.UNAUTHENTICATED,
  getAuthStatus: () => get().status,
  setAuthStatus: (status) => set({ status }),
  resetAuthStatus: () => set({ status: AuthStatus.UNAUTHENTICATED }),
}));

/** Whether somebody has proved who he is, be it by his password alone. */
export const isSessionOpen = (): boolean =>
  hasRequiredAuthLevel(useAuthStatusStore.getState().status, AuthStatus.PASSWORD_VERIFIED);

// The first subscriber of all: whoever hears of the fall after it finds the session already ended.
useAuthStatusStore.subscribe(({ status }, previous) => {
  const wasLoggedIn = hasRequiredAuthLevel(previous.status, AuthStatus.PASSWORD_VERIFIED);
  if (wasLoggedIn && status === AuthStatus.UNAUTHENTICATED) endSession();
});
