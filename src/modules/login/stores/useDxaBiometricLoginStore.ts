import { create } from 'zustand';

interface BiometricLoginInfo {
  userId?: string;
  deviceId?: string;
  deviceToken?: string;
}

interface DxaBiometricLoginState extends BiometricLoginInfo {
  getUserId: () => string | undefined;
  setUserId: (userId: string) => void;
  getDeviceId: () => string | undefined;
  setDeviceId: (deviceId: string) => void;
  getDeviceToken: () => string | undefined;
  setDeviceToken: (deviceToken: string) => void;
  setBiometricLoginInfo: (info: Required<BiometricLoginInfo>) => void;
  resetBiometricLoginInfo: () => void;
}

/**
 * What the log-in of a biometric registration gave, until the phone has taken it over. In memory only: the device
 * token logs its holder in.
 */
export const useDxaBiometricLoginStore = create<DxaBiometricLoginState>()((set, get) => ({
  userId: undefined,
  deviceId: undefined,
  deviceToken: undefined,
  getUserId: () => get().userId,
  setUserId: (userId) => set({ userId }),
  getDeviceId: () => get().deviceId,
  setDeviceId: (deviceId) => set({ deviceId }),
  getDeviceToken: () => get().deviceToken,
  setDeviceToken: (deviceToken) => set({ deviceToken }),
  setBiometricLoginInfo: ({ userId, deviceId, deviceToken }) => set({ userId, deviceId, deviceToken }),
  resetBiometricLoginInfo: () => set({ userId: undefined, deviceId: undefined, deviceToken: undefined }),
}));
