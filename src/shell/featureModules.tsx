import type { ReactNode } from 'react';
import { paymentConfig } from '@/modules/activities/config';
import { clearActivitiesCache } from '@/modules/activities/stores/clearActivitiesCache';
import { discoverConfig } from '@/modules/discover/config';
import { clearDiscoverCache } from '@/modules/discover/stores/clearDiscoverCache';
import { holdingsConfig } from '@/modules/holdings/config';
import { clearHoldingsCache, resetProductListData } from '@/modules/holdings/model/clearHoldingsCache';
import { holdingsTesterAnswers } from '@/modules/holdings/testerAnswers';
import { investConfig } from '@/modules/invest/config';
import { clearInvestCache, resetRiskRatingStore } from '@/modules/invest/stores/useClearInvestCache';
import { dxaLoginConfig } from '@/modules/login/config';
import { DxaLoginModuleRoutes } from '@/modules/login/DxaLoginModuleRoutes';
import { fetchPhonePages } from '@/modules/login/pages';
import { forgetClient } from '@/modules/login/stores/useDxaClearLoginCache';
import { loginTesterAnswers } from '@/modules/login/testerAnswers';
import { clearOffersCache } from '@/modules/offers/core/clearOffersCache';
import {
  clearPaymentCache,
  resetPaymentHistoryStore,
} from '@/modules/payment-hub/stores/useClearPaymentCache';
import { clearLoginCache as clearRetailLoginCache } from '@/modules/retail-login/stores/useClearLoginCache';
import { servicingConfig, servicingSmeConfig } from '@/modules/servicing/config';
import { clearServicingCache } from '@/modules/servicing/stores/clearServicingCache';
import { servicingTesterAnswers } from '@/modules/servicing/testerAnswers';
import { renderServicingVirtualRoutes } from '@/modules/servicing/virtual-routes/servicingVirtualRoutes';
import { type LazyPage, lazyPage } from '@/modules/shared/frame/lazyPage';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import { ModuleName } from '@/services/configuration/moduleName';
import type { ConfigSection } from '@/services/environment/configEntry';
import type { BusinessUnit, Market } from '@/services/environment/environment';
import type { MockConfig } from '@/services/mock/records';
import type { TesterMockTable } from '@/services/private-bank/testerMocks';

export interface FeatureModule {
  /** The name of its configuration section; with a root also its segment of the route under "/landing". */
  name: ModuleName;
  root?: LazyPage;
  /** Its configuration record in each business unit that has the module. */
  config?: Partial<Record<BusinessUnit, ConfigSection>>;
  /** Forgets the client. It also runs when the module was never opened, and more than once for each log-out. */
  clearCache?: () => void;
  /** Forgets what the client may have changed in a web view that has just closed. */
  onWebviewClose?: () => void;
  /** Routes that run an action in place of a change of page: `Route` elements with a `VirtualRoute`. */
  virtualRoutes?: ReactNode;
  /** Mounted for as long as a client is logged in, whichever page he looks at. */
  besideAllPages?: LazyPage;
  /** Fetches what its back end answers in the mock environment. */
  mockAnswers?: (market: Market) => Promise<MockConfig>;
  /** What tester mode answers, made with `answerOnDemand`. */
  testerAnswers?: TesterMockTable;
}

type MountedModule = FeatureModule & { root: LazyPage };

/** The only module that is open to everybody; it takes every route that no other one takes. */
export const loginModule: MountedModule = {
  name: ModuleName.LOGIN,
  // In a browser every visit begins with the log-in page, which therefore comes with the shell, in one piece.
  root: isInsidePhoneApp()
    ? lazyPage(() => fetchPhonePages().then(() => DxaLoginModuleRoutes))
    : lazyPage(async () => DxaLoginModuleRoutes, DxaLoginModuleRoutes),
  config: { rb: dxaLoginConfig, sme: dxaLoginConfig },
  clearCache: () => {
    forgetClient();
    clearRetailLoginCache();
  },
  mockAnswers: async () => (await import('@/modules/login/mocks')).dxaLoginMockConfig,
  testerAnswers: loginTesterAnswers,
};

/**
 * One row for each feature module; caches are cleared in this order. The table loads with the log-in page, so what a
 * row imports outright (configuration, stores) must bring no screen and no text with it.
 */
export const featureModules: readonly FeatureModule[] = [
  loginModule,
  {
    name: ModuleName.OFFERS,
    clearCache: clearOffersCache,
    mockAnswers: async () => (await import('@/modules/offers/mocks')).offersMocks,
  },
  {
    name: ModuleName.HOLDINGS,
    root: lazyPage(
      async () => (await import('@/modules/holdings/HoldingsModuleRoutes')).HoldingsModuleRoutes,
    ),
    config: { rb: holdingsConfig, sme: holdingsConfig },
    clearCache: clearHoldingsCache,
    onWebviewClose: resetProductListData,
    besideAllPages: lazyPage(
      async () => (await import('@/modules/holdings/product-data/ProductDataRefresher')).ProductDataRefresher,
    ),
    mockAnswers: async () => (await import('@/modules/holdings/mocks')).holdingsMockConfig,
    testerAnswers: holdingsTesterAnswers,
  },
  {
    name: ModuleName.PAYMENT,
    root: lazyPage(
      async () => (await import('@/modules/activities/ActivitiesModuleRoutes')).ActivitiesModuleRoutes,
    ),
    config: { rb: paymentConfig },
    // The payment hub has the same name; no route mounts it.
    clearCache: () => {
      clearActivitiesCache();
      clearPaymentCache();
    },
    onWebviewClose: resetPaymentHistoryStore,
    mockAnswers: async () => (await import('@/modules/activities/mocks')).activitiesMockConfig,
  },
  {
    name: ModuleName.INVEST,
    root: lazyPage(async () => (await import('@/modules/invest/InvestModuleRoutes')).InvestModuleRoutes),
    config: { rb: investConfig },
    clearCache: clearInvestCache,
    onWebviewClose: resetRiskRatingStore,
    mockAnswers: async () => (await import('@/modules/invest/mocks')).investMockConfig,
  },
  {
    name: ModuleName.SERVICING,
    root: lazyPage(
      async () => (await import('@/modules/servicing/ServicingModuleRoutes')).ServicingModuleRoutes,
    ),
    config: { rb: servicingConfig, sme: servicingSmeConfig },
    clearCache: clearServicingCache,
    virtualRoutes: renderServicingVirtualRoutes(),
    besideAllPages: lazyPage(
      async () =>
        (await import('@/modules/servicing/virtual-routes/ServicingVirtualRoutesHandler'))
          .ServicingVirtualRoutesHandler,
    ),
    mockAnswers: async () => (await import('@/modules/servicing/mocks')).servicingMockConfig,
    testerAnswers: servicingTesterAnswers,
  },
  {
    name: ModuleName.DISCOVER,
    root: lazyPage(
      async () => (await import('@/modules/discover/DiscoverModuleRoutes')).DiscoverModuleRoutes,
    ),
    config: { rb: discoverConfig },
    clearCache: clearDiscoverCache,
    mockAnswers: async (market) => (await import('@/modules/discover/mocks')).getDiscoverMockAnswers(market),
  },
];

/** The modules that a client finds under "/landing" once he has logged in. */
export const landingModules = featureModules.filter(
  (module): module is MountedModule => module.root !== undefined && module !== loginModule,
);
