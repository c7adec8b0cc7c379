import { wrapService } from './wrapService';

const biometricSdk = wrapService('biometric', [
  'getType',
  'getDeviceStatus',
  'getAccessSeed',
  'loadInfo',
  'saveInfo',
  'clearInfo',
  'loadLoginToken',
  'saveLoginToken',
  'clearLoginToken',
  'loadLegacyInfo',
  'loadLegacyAuthenticationInfo',
  'clearLegacyInfo',
]);

export const useBiometricSdk = () => biometricSdk;
