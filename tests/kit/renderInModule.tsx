import { act, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { type Location, MemoryRouter, useLocation } from 'react-router';
import type { StoreApi } from 'zustand';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { createI18n, type ModuleTexts } from '@/modules/shared/frame/createI18n';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import { ModuleName } from '@/services/configuration/moduleName';
import type { ConfigSection } from '@/services/environment/configEntry';
import { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { TestApplication, TestProviders } from './TestApplication';

type Store = Pick<StoreApi<unknown>, 'getInitialState' | 'setState'>;

/** What a module's root and row would give its pages. */
export interface TestedModule {
  name: ModuleName;
  texts: ModuleTexts;
  config?: ConfigSection;
  /** Runs before each drawing and at `logOut`. */
  clearCache?: () => void;
  /** Further stores that begin anew with each drawing. */
  stores?: readonly Store[];
}

export interface RenderOptions {
  path?: string;
  /** Goes over the module's own record. */
  config?: ConfigSection;
  market?: Market;
  env?: Envs;
  authStatus?: AuthStatus;
  expBaseUrl?: string;
  /** Fills the stores, after they were emptied and before anything is drawn. */
  prepare?: () => void;
}

const COMMON_STORES: readonly Store[] = [
  useGlobalComponentsStore,
  useAuthStatusStore,
  useDxaRequestHeaderStore,
  useLegacyContextStore,
  useRestRequestHeaderStore,
  useTesterModeStore,
  useUserContextStore,
];

let drawn: TestedModule | undefined;
let location: Location | undefined;

function LocationNote() {
  location = useLocation();
  return null;
}

/** A module's providers alone, for a test that brings its own router and state. It draws no dialogs. */
export function provideModule({ texts }: Pick<TestedModule, 'texts'>, expBaseUrl = '') {
  const { i18n } = createI18n(texts, Market.SG);
  return ({ children }: { children: ReactNode }) => (
    <TestProviders i18n={i18n} expBaseUrl={expBaseUrl}>
      {children}
    </TestProviders>
  );
}

function startAfresh(module: TestedModule, options: RenderOptions) {
  const { path = '/start', market = Market.SG, authStatus = AuthStatus.MFA_VERIFIED, expBaseUrl } = options;
  const { setEnv, setMarket, setConfig } = useConfigStore.getState();
  drawn = module;
  for (const store of [...COMMON_STORES, ...(module.stores ?? [])])
    store.setState(store.getInitialState(), true);
  setEnv(options.env ?? Envs.SIT);
  setMarket(market);
  setConfig(ModuleName.COMMON, defaultCommonConfig);
  setConfig(module.name, { ...module.config, ...options.config });
  module.clearCache?.();
  useRouteRegistryStore.setState({ routeObjects: [{ path: '*' }] });
  if (authStatus !== AuthStatus.UNAUTHENTICATED) useAuthStatusStore.getState().setAuthStatus(authStatus);
  options.prepare?.();

  const { i18n } = createI18n(module.texts, market);
  return ({ children }: { children: ReactNode }) => (
    <MemoryRouter initialEntries={[path]}>
      <LocationNote />
      <TestApplication i18n={i18n} expBaseUrl={expBaseUrl}>
        {children}
      </TestApplication>
    </MemoryRouter>
  );
}

/** Draws something inside a module, in a fresh application with texts, router, dialogs and a client who has logged in. */
export function renderInModule(module: TestedModule, content: ReactNode, options: RenderOptions = {}) {
  return render(content, { wrapper: startAfresh(module, options) });
}

export function renderHookInModule<Result>(
  module: TestedModule,
  hook: () => Result,
  options: RenderOptions = {},
) {
  return renderHook(hook, { wrapper: startAfresh(module, options) });
}

/** Where the router of the last drawing stands, with the query. */
export const getAddress = () => `${location?.pathname}${location?.search}`;

/** The client leaves, and what belonged to him goes. */
export function logOut(): void {
  act(() => {
    useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
    drawn?.clearCache?.();
  });
}

export async function press(name: string | RegExp): Promise<void> {
  const button = await screen.findByRole('button', { name });
  await act(async () => button.click());
}
