import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { type ConfigSection, FlagValue } from '@/services/environment/configEntry';
import { deploymentSettings } from '@/services/settings';

const { Y, N } = FlagValue;
const { production, test } = deploymentSettings.insurancePartner;

/** The "invest" section. */
export const investConfig = {
  isArticlesEnabled: { value: Y },
  /** The page of the insurance partner. */
  tavnUrl: {
    value: production,
    markets: {
      cn: { value: production, env: { mock: test, dev: test, sit: test, uat: test, pt: test, oat: test } },
    },
  },

  isWealthOffersEnabled: { value: N, markets: { in: { value: Y }, tw: { value: Y } } },
  isInsuranceEnabled: { value: N, markets: { cn: { value: Y }, tw: { value: Y } } },
  isNeedHelpEnabled: { value: N, markets: { cn: { value: Y } } },

  // Known to deployments, read by no screen.
  isWQMEnabled: { value: N, markets: { in: { value: Y }, tw: { value: Y } } },
} satisfies ConfigSection;

/** The common section where the module runs without the shell. */
export const investCommonConfig = {
  ...defaultCommonConfig,
  landingRoute: { value: '/' },
} satisfies ConfigSection;
