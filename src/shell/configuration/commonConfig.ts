import { defaultCommonConfig, smeDefaultCommonConfig } from '@/services/configuration/commonConfig';
import type { ConfigSection } from '@/services/environment/configEntry';
import type { Envs } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';
import { buildEnv } from '../buildEnvironment';

const { sit, uat, oat, pt, production } = deploymentSettings.origins;

const EXP_DOMAIN_BY_ENV: Partial<Record<Envs, string>> = { mock: uat, sit, uat, oat, pt, prod: production };

/** The back end that a build talks to; builds without one of their own use the first test environment. */
export function getExpDomain(env: Envs): string {
  return EXP_DOMAIN_BY_ENV[env] ?? sit;
}

/** The "common" section of the retail business unit: one back end for all markets. */
export const commonConfig: ConfigSection = {
  ...defaultCommonConfig,
  expContextPath: { value: '/uiv8t/zldoehac' },
  expBasePathPrefix: { value: '' },
  expDomain: { value: getExpDomain(buildEnv) },
};

export const smeCommonConfig: ConfigSection = smeDefaultCommonConfig;
