import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter, useLocation } from 'react-router';
import type { StoreApi } from 'zustand';
import { dxaLoginConfig } from '@/modules/login/config';
import { dxaLoginTexts } from '@/modules/login/locales/dxaLoginTexts';
import { useCredentialModeStore } from '@/modules/login/stores/useCredentialModeStore';
import { useDxaBiometricLoginStore } from '@/modules/login/stores/useDxaBiometricLoginStore';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { defaultCommonConfig } from '@/services/configuration/commonConfig';
import type { ConfigSection } from '@/services/configuration/configEntry';
import { ModuleName } from '@/services/configuration/moduleName';
import { Envs, Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { ServiceContextProvider } from '@/services/http/ServiceContext';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';

const { i18n } = createI18n(dxaLoginTexts, Market.SG);

const STORES: readonly Pick<StoreApi<unknown>, 'getInitialState' | 'setState'>[] = [
  useGlobalComponentsStore,
  useAuthStatusStore,
  useCredentialModeStore,
  useDxaBiometricLoginStore,
  useDxaLoginStore,
  useDxaRequestHeaderStore,
  useLegacyContextStore,
  useRestRequestHeaderStore,
  useTesterModeStore,
  useUserContextStore,
];

const createApplication =
  (expBaseUrl: string, path = '/start') =>
  ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={QueryClientManager.getQueryClient()}>
      <ServiceContextProvider expBaseUrl={expBaseUrl}>
        <I18nextProvider i18n={i18n}>
          <MemoryRouter initialEntries={[path]}>
            <GlobalComponents />
            {children}
          </MemoryRouter>
        </I18nextProvider>
      </ServiceContextProvider>
    </QueryClientProvider>
  );

function startAfresh(config: ConfigSection): void {
  for (const store of STORES) store.setState(store.getInitialState(), true);
  useConfigStore.getState().setEnv(Envs.SIT);
  useConfigStore.getState().setConfig(ModuleName.COMMON, defaultCommonConfig);
  useConfigStore.getState().setConfig(ModuleName.LOGIN, { ...dxaLoginConfig, ...config });
  useRouteRegistryStore.setState({ routeObjects: [{ path: '*' }] });
}

/**
 * For tests: runs a hook on a page of the log-in, in a fresh application with its texts, routes and dialogs. `current`
 * holds what the hook last gave, and the path that the page is at.
 */
export function renderInLogin<Hook>(useHook: () => Hook, config: ConfigSection = {}, expBaseUrl = '/exp') {
  startAfresh(config);
  const { result } = renderHook(() => ({ app: useHook(), path: useLocation().pathname }), {
    wrapper: createApplication(expBaseUrl),
  });
  return result;
}

/** For tests: opens a whole page at its path; `prepare` fills the stores. */
export function openInLogin(page: ReactNode, path: string, prepare = () => {}): void {
  startAfresh({});
  prepare();
  render(page, { wrapper: createApplication('/exp', path) });
}

export async function press(name: string): Promise<void> {
  const button = await screen.findByRole('button', { name });
  await act(async () => button.click());
}

/** An answer of the private-bank back end. */
export const accepted = (responseBody: object = {}, headers: Record<string, string> = {}) => ({
  headers,
  body: { responseHeader: { status: 1, nonce: '' }, responseBody },
});

export const refused = (errorCode?: string) => ({ body: { responseHeader: { status: 0, errorCode } } });
