import { wrapService } from './wrapService';

const appSettingsSdk = wrapService('appSettings', ['open']);

export const useAppSettingsSdk = () => appSettingsSdk;
