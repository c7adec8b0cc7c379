import { wrapService } from './wrapService';

const socialSharingSdk = wrapService('socialSharing', ['shareWithOptions']);

export const useSocialSharingSdk = () => socialSharingSdk;
