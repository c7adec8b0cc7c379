import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { type ConfigSection, FlagValue } from '@/services/environment/configEntry';

const { Y, N } = FlagValue;

/** The "payment" section, which the payment hub reads too. */
export const paymentConfig = {
  enableLogReport: { value: Y },
  /** Instant payments in the United Arab Emirates. */
  enableAani: { value: N },
  enableShowOrderNo: { value: Y, markets: { tw: { value: N } } },
} satisfies ConfigSection;

/** The "common" section where the module runs without the shell, which brings its own. */
export const activitiesCommonConfig = {
  ...defaultCommonConfig,
  landingRoute: { value: '/' },
} satisfies ConfigSection;
