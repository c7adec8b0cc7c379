import { wrapService } from './wrapService';

const cfcaSdk = wrapService('zvCFCA', [
  'config',
  'processCFCA',
  'changePin',
  'checkRegistrationStatus',
  'getRegisteredUserId',
  'clearCslSession',
]);

export const useCfcaSdk = () => cfcaSdk;
