import { wrapService } from './wrapService';

const sessionServiceSdk = wrapService('sessionService', [
  'startKopaSessionTimer',
  'stopKopaSessionTimer',
  'startIdleTimer',
  'stopIdleTimer',
  'startAuthTokenPolling',
  'stopAuthTokenPolling',
  'getAuthToken',
  'clearAuthToken',
]);

export const useSessionServiceSdk = () => sessionServiceSdk;
