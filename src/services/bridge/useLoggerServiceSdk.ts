import { wrapService } from './wrapService';

const loggerServiceSdk = wrapService('loggerService', ['log']);

export const useLoggerServiceSdk = () => loggerServiceSdk;
