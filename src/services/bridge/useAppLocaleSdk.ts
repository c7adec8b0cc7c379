import { wrapService } from './wrapService';

const appLocaleSdk = wrapService('appLocale', ['get', 'set']);

export const useAppLocaleSdk = () => appLocaleSdk;
