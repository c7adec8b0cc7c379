import { BiometricType } from '@/services/bridge/records';

/** How the client logged in, as the back end and the legacy online-banking view name it. */
export const AUTH_BY_PASSWORD = 'PASS';

const AUTH_BY_SENSOR: Partial<Record<BiometricType, string>> = {
  [BiometricType.FACE]: 'FACEPROFILE',
  [BiometricType.TOUCH]: 'TOUCH',
  [BiometricType.BIOMETRIC]: 'TOUCH',
};

export const toTypeOfAuth = (type: BiometricType): string => AUTH_BY_SENSOR[type] ?? AUTH_BY_PASSWORD;
