import { wrapService } from './wrapService';

const commonConfigSdk = wrapService('commonConfig', ['config']);

export const useCommonConfigSdk = () => commonConfigSdk;
