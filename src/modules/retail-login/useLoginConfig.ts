/*
 * Chooses between the small-business and the regular configuration records by the business unit
 * that the environment reports. The unit is asked for inside each getter, so the choice is made at
 * the call and not when the hook runs.
 */
import { defaultCommonConfig, smeDefaultCommonConfig } from '@/services/configuration/commonConfig';
import type { ConfigSection } from '@/services/environment/configEntry';
import { BusinessUnit } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { loginConfig, smeLoginConfig } from './config';

/** The configuration records of the current business unit. */
export function useLoginConfig() {
  const { getBusinessUnit } = useEnvContext();
  const isSmallBusiness = () => getBusinessUnit() === BusinessUnit.SME;
  return {
    // Hands out a shallow copy, so a caller that replaces a top-level entry leaves the shared
    // defaults as they were.
    getCommonConfig: (): ConfigSection => ({
      ...(isSmallBusiness() ? smeDefaultCommonConfig : defaultCommonConfig),
    }),
    getLoginConfig: (): ConfigSection => (isSmallBusiness() ? smeLoginConfig : loginConfig),
  };
}
