import { type ZvKeyConfig, ZvKeyRegisterStep } from '@/modules/shared/zv-key/records';

export const ZvKeyRegistrationMode = {
  WITH_WIFI_CHECK: 'WITH_WIFI_CHECK',
  WITHOUT_WIFI_CHECK: 'WITHOUT_WIFI_CHECK',
} as const;

export const zvKeyRegistrationSteps: Record<keyof typeof ZvKeyRegistrationMode, ZvKeyConfig> = {
  WITH_WIFI_CHECK: { isZvKeyVerified: true, requiredSteps: [ZvKeyRegisterStep.WiFiReminder] },
  WITHOUT_WIFI_CHECK: {
    isZvKeyVerified: true,
    requiredSteps: [ZvKeyRegisterStep.SilentVerify, ZvKeyRegisterStep.SilentRegister],
  },
};
