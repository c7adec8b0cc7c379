import type { ReactNode } from 'react';
import { create } from 'zustand';
import { isUserRemembered } from '@/modules/shared/log-in/rememberedUser';
import type { BiometricType } from '@/services/bridge/records';

/** "biometric" when the log-in page was opened to enable biometric log-in. */
export const LoginPageType = { NORMAL: 'normal', BIOMETRIC: 'biometric' } as const;
export type LoginPageType = (typeof LoginPageType)[keyof typeof LoginPageType];

interface EntryAction {
  label: string;
  onClick: () => void;
}

/** The invitation to enable biometric log-in. */
interface BiometricPrompt {
  biometricType: BiometricType;
  actions: [later: EntryAction, now: EntryAction];
}

/** What the module's own dialog shows; without any field it is closed. */
interface OverlayerData {
  title?: ReactNode;
  content?: ReactNode;
  closeOnClickOverlay?: boolean;
  actions?: { label?: string };
}

interface LoginState {
  biometricEntry: BiometricPrompt | undefined;
  setBiometricEntry: (biometricEntry: BiometricPrompt) => void;
  resetBiometricEntry: () => void;
  /** The soft token can generate an offline PIN. */
  offlinePinStatus: boolean;
  setOfflinePinStatus: (offlinePinStatus: boolean) => void;
  loginPageType: LoginPageType;
  setLoginPageType: (loginPageType: LoginPageType) => void;
  /** Somebody is remembered on this device. */
  returningCustomer: boolean;
  /** Reads the device's flag again. */
  setReturningCustomer: () => void;
  rememberMe: boolean;
  setRememberMe: (rememberMe: boolean) => void;
  overlayerData: OverlayerData;
  setOverlayerData: (overlayerData: OverlayerData) => void;
  /** Biometric log-in is enabled on this device. */
  biometricRegisterStatus: boolean;
  setBiometricRegisterStatus: (biometricRegisterStatus: boolean) => void;
  /** Device profiling has been set up. */
  tmxConfigured: boolean;
  setTmxConfigured: (tmxConfigured: boolean) => void;
  /** Leaves the remembered user, his choice to be remembered and the offline PIN as they are. */
  resetLoginStore: () => void;
}

const AT_START = {
  biometricEntry: undefined,
  loginPageType: LoginPageType.NORMAL,
  overlayerData: {},
  biometricRegisterStatus: false,
  tmxConfigured: false,
};

/** The retail log-in's state. In memory only. */
export const useLoginStore = create<LoginState>()((set) => ({
  ...AT_START,
  offlinePinStatus: false,
  returningCustomer: isUserRemembered(),
  rememberMe: true,
  setBiometricEntry: (biometricEntry) => set({ biometricEntry }),
  resetBiometricEntry: () => set({ biometricEntry: undefined }),
  setOfflinePinStatus: (offlinePinStatus) => set({ offlinePinStatus }),
  setLoginPageType: (loginPageType) => set({ loginPageType }),
  setReturningCustomer: () => set({ returningCustomer: isUserRemembered() }),
  setRememberMe: (rememberMe) => set({ rememberMe }),
  setOverlayerData: (overlayerData) => set({ overlayerData }),
  setBiometricRegisterStatus: (biometricRegisterStatus) => set({ biometricRegisterStatus }),
  setTmxConfigured: (tmxConfigured) => set({ tmxConfigured }),
  resetLoginStore: () => set(AT_START),
}));
