import { type ConfigSection, FlagValue } from '@/services/environment/configEntry';
import { deploymentSettings } from '@/services/settings';

const { live, preview } = deploymentSettings.discoverPage;

/** The "discover" section. */
export const discoverConfig = {
  /** A page of the bank's web site that takes the place of the module's own landing. */
  iframeUrl: { value: '', markets: { ae: { value: live, env: { mock: preview } } } },
  /** Where the module runs by itself, it offers no log-in. */
  ignoreLogin: { value: FlagValue.N, markets: { sg: { value: FlagValue.Y } } },
  /** Placeholders that show while the categories load. */
  categoryCardNum: { value: '6', markets: { cn: { value: '3' } } },
} satisfies ConfigSection;
