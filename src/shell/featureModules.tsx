import type { ReactNode } from 'react';
import { discoverConfig } from '@/modules/discover/config';
import { holdingsConfig } from '@/modules/holdings/config';
import { clearHoldingsCache } from '@/modules/holdings/model/clearHoldingsCache';
import { investConfig } from '@/modules/invest/config';
import { dxaLoginConfig } from '@/modules/login/config';
import { DxaLoginModuleRoutes } from '@/modules/login/DxaLoginModuleRoutes';
import { fetchPhonePages } from '@/modules/login/pages';
import { forgetClient } from '@/modules/login/stores/useDxaClearLoginCache';
import { paymentConfig } from '@/modules/payment-hub/config';
import { servicingConfig, servicingSmeConfig } from '@/modules/servicing/config';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';
import type { ConfigSection } from '@/services/configuration/configEntry';
import { ModuleName } from '@/services/configuration/moduleName';
import type { BusinessUnit } from '@/services/environment/environment';
import { LazyRoot } from './LazyRoot';

export interface FeatureModule {
  /** Also its segment of the route under "/landing", and the name of its configuration section. */
  name: ModuleName;
  root: LazyRoot;
  /** Its configuration record in each business unit that has the module. */
  config?: Partial<Record<BusinessUnit, ConfigSection>>;
  /** Forgets the client. It also runs when the module was never opened, and more than once for each log-out. */
  clearCache?: () => void;
  /** Routes that run an action in place of a change of page: `Route` elements with a `VirtualRoute`. */
  virtualRoutes?: ReactNode;
}

const unbuilt = new LazyRoot(async () => (await import('./UnbuiltModule')).UnbuiltModule);

/** In a browser every visit begins with the log-in page, which therefore comes with the shell, in one piece. */
const login = isInsidePhoneApp()
  ? new LazyRoot(() => fetchPhonePages().then(() => DxaLoginModuleRoutes))
  : new LazyRoot(async () => DxaLoginModuleRoutes, DxaLoginModuleRoutes);

/** The only module that is open to everybody; it takes every route that no other one takes. */
export const loginModule: FeatureModule = {
  name: ModuleName.LOGIN,
  root: login,
  config: { rb: dxaLoginConfig, sme: dxaLoginConfig },
  clearCache: forgetClient,
};

/** The modules that a client finds under "/landing" once he has logged in. */
export const landingModules: readonly FeatureModule[] = [
  {
    name: ModuleName.HOLDINGS,
    root: new LazyRoot(
      async () => (await import('@/modules/holdings/HoldingsModuleRoutes')).HoldingsModuleRoutes,
    ),
    config: { rb: holdingsConfig, sme: holdingsConfig },
    clearCache: clearHoldingsCache,
  },
  { name: ModuleName.PAYMENT, root: unbuilt, config: { rb: paymentConfig } },
  { name: ModuleName.INVEST, root: unbuilt, config: { rb: investConfig } },
  { name: ModuleName.SERVICING, root: unbuilt, config: { rb: servicingConfig, sme: servicingSmeConfig } },
  { name: ModuleName.DISCOVER, root: unbuilt, config: { rb: discoverConfig } },
];

/** One row for each feature module. A new module joins with its row, and caches are cleared in this order. */
export const featureModules: readonly FeatureModule[] = [loginModule, ...landingModules];
