import { Envs } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';

export interface RmSsoEndpoint {
  /** Tells whether the browser already holds a sign-on. */
  callLocalUrl: string;
  /** Where the sign-on leads back to. */
  relayState: string;
  /** The sign-in page of the bank's directory. */
  idp: string;
}

const { production, sit, uat } = deploymentSettings.managerSignOn;
const CHECK_PATH = '/dxosso/login/saml2/sso/dxo-mfa';

export const RM_SSO_ENDPOINTS = {
  production: {
    callLocalUrl: `${production.portal}${CHECK_PATH}`,
    relayState: `${production.application}/dxa/#/login/rm`,
    idp: production.identityProvider,
  },
  sit: {
    callLocalUrl: `${sit.portal}${CHECK_PATH}`,
    relayState: `${sit.application}/dxa/#/login/rm`,
    idp: sit.identityProvider,
  },
  uat: {
    callLocalUrl: `${uat.portal}${CHECK_PATH}/login`,
    relayState: `${uat.application}/dc/#/login/rm`,
    idp: uat.identityProvider,
  },
} satisfies Record<string, RmSsoEndpoint>;

/** Every environment without endpoints of its own uses those of the acceptance tests. */
export function getRmSsoEndpoint(env: Envs): RmSsoEndpoint {
  if (env === Envs.PROD) return RM_SSO_ENDPOINTS.production;
  return env === Envs.SIT ? RM_SSO_ENDPOINTS.sit : RM_SSO_ENDPOINTS.uat;
}
