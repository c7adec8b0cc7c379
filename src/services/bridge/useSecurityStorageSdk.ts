import { wrapService } from './wrapService';

const securityStorageSdk = wrapService('securityStorage', ['get', 'set', 'remove']);

export const useSecurityStorageSdk = () => securityStorageSdk;
