/*
 * Holds the default configuration of two business units as plain tables. An entry has a general
 * value, and can add values for single environments and for single markets, which in turn can have
 * their own environments. Hosts, store links and script addresses are taken from the deployment
 * settings, while paths, routes and switches stand here. Values written out here are text, even
 * numbers such as '30', and lists are joined by commas, so readers must convert or split them. The
 * satisfies clauses check the shape of both tables without widening their types, so code that
 * imports them still sees the exact keys.
 */
import { type ConfigSection, onlyIn } from '@/services/environment/configEntry';
import type { Envs, Market } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';

/**
 * This runs once, when the module is first loaded, and the tables below copy the values at that
 * moment. The settings must therefore be complete before this import; a later change to them does
 * not reach the tables.
 */
const { origins, storeLinks, tagManagerScripts } = deploymentSettings;
/**
 * The tables use these names as shorthand properties, so a name serves both as the environment's
 * key and as its host: { sit, uat } means sit: sit, uat: uat. Renaming a variable here would
 * rename the key there too. Where an environment borrows the host of another, the pair is written
 * out, as in dev: sit for expDomain or uat: oat for cslDomain.
 */
const { production, dev, sit, uat, pt, oat, publicWeb } = origins;

/**
 * Builds the entry of one market from its code and the environments that read mock data. For
 * example, ('cn', 'mock', 'uat', 'oat') gives the value /nextgen-cn/data/v1 and an env map with
 * three keys, which share the one path ending in /orvane/cn/data/v1. An environment that is not
 * listed gets no key: sit is absent for cn but present for ae, in and tw. Without listed
 * environments the map is empty.
 */
const assetContextPath = (market: Market, ...testEnvs: Envs[]) => ({
  value: `/nextgen-${market}/data/v1`,
  env: Object.fromEntries(testEnvs.map((env) => [env, `/sg2/kopa2/mock/nosj/qjd/orvane/${market}/data/v1`])),
});

/**
 * The staging script is both the general value and the one for staging; the production script
 * stands under prod alone. An environment without a key of its own, such as sit or uat, thus has
 * no production script in its entry. Inside this function the name production means the script
 * that was passed in and hides the production host taken from the origins above.
 */
const tagManagerScript = ({ staging, production }: { staging: string; production: string }) => ({
  value: staging,
  env: { staging, prod: production },
});

/** What all modules of the retail business unit share; a module copies it and replaces single keys. */
export const defaultCommonConfig = {
  channel: { value: 'HXNVRD' },
  cslClientVersion: { value: '2' },
  cslTenantId: { value: 'DARE', markets: { in: { value: 'VUVEV' } } },

  expDomain: {
    value: production,
    env: { dev: sit, sit, uat, pt, oat, staging: production, prod: production },
    markets: {
      cn: { value: origins.chinaProduction, env: { sit, uat, pt, oat } },
      tw: {
        value: origins.taiwanProduction,
        env: {
          dev: origins.taiwanTest,
          sit: origins.taiwanTest,
          uat: origins.taiwanTest,
          pt: origins.taiwanTest,
          oat: origins.taiwanTest,
          staging: origins.taiwanProduction,
        },
      },
    },
  },
  kopaDomain: { value: production, env: { dev, sit, uat, pt, oat, staging: production, prod: production } },
  cslDomain: {
    value: production,
    // The uat back end is reached through the oat host.
    env: { dev, sit, uat: oat, pt, oat, staging: production, prod: production },
    markets: { cn: { value: origins.chinaProduction, env: { sit, uat, pt, oat } } },
  },
  assetDomain: {
    value: publicWeb,
    env: { dev, sit: oat, uat: oat, pt, oat, staging: publicWeb, prod: publicWeb },
  },

  expContextPath: {
    value: '',
    markets: {
      cn: {
        value: '/api/v4',
        env: { sit: '/cn/api/v4', uat: '/cn/api/v4', pt: '/cn/api/v4', oat: '/cn/api/v4' },
      },
      ae: { value: '/ae/api/v4' },
      in: { value: '/in/api/v4' },
      sg: { value: '/sg/api2/v4', env: { staging: '/sg/api2/stg/v4' } },
      tw: {
        value: '/mborvane/retail/api/v4',
        env: {
          dev: '/mborvane_sit/retail/api/v4',
          sit: '/mborvane_sit/retail/api/v4',
          uat: '/mborvane_uat/retail/api/v4',
          pt: '/mborvane_pt/retail/api/v4',
          oat: '/mborvane_pt/retail/api/v4',
          staging: '/stage/retail/api/v4',
        },
      },
      fk: { value: '/fk/api/v4' },
      vn: { value: '/vn/api/v4' },
    },
  },
  expBasePathPrefix: {
    value: '',
    markets: {
      ae: { value: '', env: { staging: '/stg' } },
      in: { value: '', env: { staging: '/stg' } },
    },
  },
  expBasePathSuffix: { value: '' },
  kopaContextPath: {
    value: '',
    markets: {
      ae: { value: '/ae/kopa2/services/' },
      in: { value: '/in/kopa2/services/' },
      cn: { value: '/cn/kopa2/' },
    },
  },
  assetContextPath: {
    value: '',
    markets: {
      cn: assetContextPath('cn', 'mock', 'uat', 'oat'),
      ae: assetContextPath('ae', 'mock', 'sit', 'uat', 'oat'),
      in: assetContextPath('in', 'mock', 'sit', 'uat', 'oat'),
      tw: assetContextPath('tw', 'mock', 'sit', 'uat', 'oat'),
    },
  },
  cslContextPath: {
    value: '',
    markets: {
      ae: { value: '/retail/api/v3' },
      in: { value: '/retail/api/v3' },
      cn: { value: '/api/v3', env: { uat: '/cn/api/v3', oat: '/cn/api/v3', sit: '/cn/api/v3' } },
      fk: { value: '/retail/api/v3' },
    },
  },

  huaweiHarmonyAppGalleryHome: { value: '', markets: { cn: { value: storeLinks.harmonyAppGallery.cn } } },
  huaweiAndroidAppGalleryHome: { value: '', markets: { ae: { value: storeLinks.androidAppGallery.ae } } },
  googlePlayStoreHome: {
    value: '',
    markets: { ae: { value: storeLinks.googlePlay.ae }, in: { value: storeLinks.googlePlay.in } },
  },
  appleAppStoreHome: {
    value: '',
    markets: { ae: { value: storeLinks.appleAppStore.ae }, in: { value: storeLinks.appleAppStore.in } },
  },
  faqsBaseUrl: { value: publicWeb },
  faqsEndPoint: {
    value: '',
    markets: {
      ae: { value: '/tovaneconfigs/iPhone/ae/help.xml' },
      in: { value: '/tovaneconfigs/mobileweb/in/help.json' },
    },
  },

  adobeLaunchUrl: {
    value: '',
    markets: {
      sg: tagManagerScript(tagManagerScripts.sg),
      ae: tagManagerScript(tagManagerScripts.ae),
      in: tagManagerScript(tagManagerScripts.in),
      tw: tagManagerScript(tagManagerScripts.tw),
    },
  },
  adobeAnalyticsEnabled: onlyIn('sg', 'ae', 'in', 'tw', 'fk'),

  indexRoute: { value: '/pre-login' },
  landingRoute: { value: '/landing/holdings' },
  landingFallbackRoute: { value: '/landing/discover' },
  availableLanguages: {
    value: 'en',
    markets: { cn: { value: 'en,zh-CN' }, tw: { value: 'en,zh-TW' }, vn: { value: 'en,vi' } },
  },
  availableMarkets: { value: 'ae,in,cn,tw,fk,vn' },
  availableEnvs: { value: 'mock,sit,uat,oat,pt' },

  appRatingEnabled: onlyIn('in'),
  appsFlyerEnabled: onlyIn('in'),
  tmxWebSdkEnabled: onlyIn('cn'),
  otpResendPeriod: { value: '30', markets: { tw: { value: '100' }, fk: { value: '60' } } },
  otpResendLimitation: { value: '1', markets: { tw: { value: '999' } } },
  legacySystemInfoEnabled: onlyIn('in', 'ae'),
  enableIDP: onlyIn('fk', 'vn'),
  enablePasscode: onlyIn('vn'),
} satisfies ConfigSection;

/** What all modules of the small-business unit share. */
export const smeDefaultCommonConfig = {
  expDomain: { value: origins.smallBusinessProduction, env: { dev: sit, sit, uat, pt, oat } },
  expContextPath: { value: '' },
  expBasePathPrefix: { value: '' },
  expBasePathSuffix: { value: '' },
  indexRoute: { value: '/pre-login' },
  landingRoute: { value: '/landing/holdings' },
  availableLanguages: { value: 'en' },
  availableMarkets: { value: 'hk' },
  availableEnvs: { value: 'mock,sit,uat,oat,pt' },
} satisfies ConfigSection;
