import { WelcomeMessageType } from '@/modules/shared/log-in/welcomeMessage';
import {
  byMarket,
  type ConfigEntry,
  type ConfigSection,
  FlagValue,
  onlyIn,
} from '@/services/environment/configEntry';
import type { Market } from '@/services/environment/environment';
import { deploymentSettings, retailLoginSettings } from '@/services/settings';

export const UserIdMaskType = { MASK_MIDDLE: 'mask_middle', MASK_LAST_FOUR: 'mask_last_four' } as const;

/** How a client gets to the registration, or to a new password. */
export const RegistrationAndResetType = { ROUTE: 'route', LINK: 'link', CATEGORY: 'category' } as const;

/** What the pre-login page offers beside the log-in. */
export const SecondaryNavigationType = {
  CARD_ACTIVATION: 'CARD_ACTIVATION',
  OPEN_ACCOUNT: 'OPEN_ACCOUNT',
  NONE: 'NONE',
} as const;

const { Y, N } = FlagValue;
const { sites, pages, profilingIds } = retailLoginSettings;

const exceptIn = (...markets: Market[]) =>
  byMarket(Y, Object.fromEntries(markets.map((market) => [market, N])));

/** A page of the live site, and of the sites of those test environments that have it. */
const link = (path: string, ...testSites: ('sit' | 'uat' | 'oat')[]) => ({
  value: sites.production + path,
  env: Object.fromEntries(testSites.map((env) => [env, sites[env] + path])),
});

const onlineBankingLink = (path: string): ConfigEntry => ({
  value: '',
  markets: {
    ae: link(`/ae${path}`, 'oat', 'sit'),
    in: link(`/in${path}`, 'oat'),
    cn: {
      languages: {
        en: link(`/cn/en${path}`, 'oat', 'uat', 'sit'),
        'zh-CN': link(`/cn/zh${path}`, 'oat', 'uat', 'sit'),
      },
    },
  },
});

const onTaiwanSite = (path: string) => ({
  value: sites.taiwan + path,
  env: { sit: sites.taiwanTest + path, uat: sites.taiwanTest + path },
});

const taiwanLink = (path: string): ConfigEntry => ({ value: '', markets: { tw: onTaiwanSite(path) } });

const profilingId = (live: string, test = profilingIds.test) => ({
  value: test,
  env: { prod: live, staging: live },
});

const registrationOrReset = byMarket(RegistrationAndResetType.LINK, {
  fk: RegistrationAndResetType.ROUTE,
  tw: RegistrationAndResetType.CATEGORY,
});

export const loginConfig = {
  enableSoftToken: exceptIn('cn', 'tw', 'fk'),
  enableCFCA: onlyIn('cn'),
  enableBypassSoftTokenModal: { value: N, env: { mock: Y, sit: Y, uat: Y, oat: Y, pt: Y } },
  enableSoftTokenSecondaryDevice: onlyIn('ae'),
  enableSecurityKeyboard: onlyIn('cn'),
  enablePrivacyNotice: onlyIn('ae'),
  enableChangePassword: onlyIn('in', 'tw'),
  enableChangePassTipsFromBackend: onlyIn('tw'),
  enableModularMaintenance: onlyIn('in'),
  enableCustomerProfile: onlyIn('in', 'ae', 'tw'),
  enableAppFilling: onlyIn('cn'),
  enableIPV6AndInsurance: onlyIn('cn'),
  enableCardActivation: onlyIn('tw'),
  enableUserCode: onlyIn('tw'),
  enableLoginPasswordVisibility: onlyIn('tw'),
  enableLoginFieldInlineErrorMsg: onlyIn('tw'),
  enableWcEncryption: onlyIn('tw'),
  enableRememberMe: onlyIn('tw'),
  enableLogoutSummary: onlyIn('cn'),
  enableLoginWelcomeMessage: exceptIn('tw', 'cn'),
  enableZvKey: onlyIn('tw'),
  enableFastLogin: onlyIn('tw'),
  enableHelp: exceptIn('cn'),

  resetPassType: registrationOrReset,
  registrationType: registrationOrReset,
  preLoginWelcomeMessageType: byMarket(WelcomeMessageType.NAME, {
    cn: WelcomeMessageType.MASKED_NAME,
    tw: WelcomeMessageType.MASKED_USERID,
  }),
  preLoginSecondaryNavType: byMarket(SecondaryNavigationType.NONE, {
    tw: SecondaryNavigationType.CARD_ACTIVATION,
    vn: SecondaryNavigationType.OPEN_ACCOUNT,
    ae: SecondaryNavigationType.OPEN_ACCOUNT,
  }),
  enableMaskType: byMarket(UserIdMaskType.MASK_MIDDLE, { tw: UserIdMaskType.MASK_LAST_FOUR }),

  ralForgotPasswordUrl: onlineBankingLink(pages.forgotPassword),
  ralRegistrationUrl: onlineBankingLink(pages.registration),
  ralRegistrationForCasaUrl: taiwanLink(pages.registrationWithAccount),
  ralRegistrationForCardUrl: taiwanLink(pages.registrationWithCard),
  ralForgotPassForCasaUrl: taiwanLink(pages.resetWithAccount),
  ralForgotPassForCardUrl: taiwanLink(pages.resetWithCard),
  ulvinkUrl: taiwanLink(pages.barrierFree),
  cardActivationUrl: {
    value: '',
    markets: {
      tw: {
        languages: {
          en: onTaiwanSite(`/en${pages.cardActivation}`),
          'zh-TW': onTaiwanSite(`/zh${pages.cardActivation}`),
        },
      },
    },
  },
  openAccountUrl: {
    value: '',
    markets: {
      ae: { env: link(`/ae${pages.openAccount}`, 'uat').env },
      vn: { env: link(`/vn${pages.openAccount}`, 'uat', 'sit').env },
    },
  },

  tmxServer: { value: deploymentSettings.deviceProfiling.server },
  tmxOrgId: {
    value: '',
    markets: {
      ae: profilingId(profilingIds.ae),
      in: profilingId(profilingIds.in, profilingIds.indiaTest),
      cn: profilingId(profilingIds.cn),
      tw: profilingId(profilingIds.tw),
      fk: profilingId(''),
      vn: profilingId(''),
    },
  },
} satisfies ConfigSection;

export const smeLoginConfig = { enableSoftToken: { value: Y } } satisfies ConfigSection;
