import { wrapService } from './wrapService';

const networkSdk = wrapService('network', ['isCellularConnected', 'getWiFiStatus']);

export const useNetworkSdk = () => networkSdk;
