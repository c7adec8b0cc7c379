import { wrapService } from './wrapService';

const deviceBindingSdk = wrapService('deviceBinding', [
  'startAnonymousPolling',
  'stopAnonymousPolling',
  'getAnonymousToken',
]);

export const useDeviceBindingSdk = () => deviceBindingSdk;
