import { wrapService } from './wrapService';

const defaultStorageSdk = wrapService('defaultStorage', ['get', 'set', 'remove']);

export const useDefaultStorageSdk = () => defaultStorageSdk;
