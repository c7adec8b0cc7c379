import { getBridge } from './bridge';

const tmxNativeSdk = {
  config: (organisationId: string, server: string, locationAccepted = false) =>
    getBridge().TmxSDK.config(organisationId, server, locationAccepted),
  profile: () => getBridge().TmxSDK.profile(),
  getSessionId: () => getBridge().TmxSDK.getSessionId(),
};

export const useTmxNativeSdk = () => tmxNativeSdk;
