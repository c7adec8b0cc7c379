import { wrapService } from './wrapService';

const softTokenSdk = wrapService('zvSoftToken', [
  'config',
  'setCslSession',
  'processSoftToken',
  'changePin',
  'generateOfflinePin',
  'checkRegistrationStatus',
  'checkOfflinePinStatus',
  'multiFactorValidation',
  'multiFactorStepUp',
  'getRegisteredUserId',
  'getDeviceRegistrationId',
  'getRegistrationId',
  'clearCslSession',
]);

export const useSoftTokenSdk = () => softTokenSdk;
