import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { I18nextProvider } from 'react-i18next';
import { holdingsTexts } from '@/modules/holdings/locales/holdingsTexts';
import { clearHoldingsCache } from '@/modules/holdings/model/clearHoldingsCache';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { QueryClientManager } from '@/services/http/QueryClientManager';
import { ServiceContextProvider } from '@/services/http/ServiceContext';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';

const { i18n } = createI18n(holdingsTexts, Market.SG);

/** For tests: what the module's components and hooks stand in. */
export const createApplication =
  (expBaseUrl: string) =>
  ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={QueryClientManager.getQueryClient()}>
      <ServiceContextProvider expBaseUrl={expBaseUrl}>
        <I18nextProvider i18n={i18n}>{children}</I18nextProvider>
      </ServiceContextProvider>
    </QueryClientProvider>
  );

/** For tests: a hook of the module for a client, or manager, who has just logged in. */
export function renderHoldingsHook<Result>(hook: () => Result, { isManager = false, expBaseUrl = '' } = {}) {
  clearHoldingsCache();
  useDxaLoginStore.setState({ isRMUser: isManager, selectedPortfolioId: undefined });
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  return renderHook(hook, { wrapper: createApplication(expBaseUrl) }).result;
}

/** For tests: the client leaves, and what belonged to him goes. */
export function logOut(): void {
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.UNAUTHENTICATED);
  clearHoldingsCache();
}

/** For tests: answers of the private-bank back end. */
export const accepted = (responseBody: object) => ({ body: { responseHeader: { status: 1 }, responseBody } });
export const refused = (errorCode: string, errorMessage?: string) => ({
  body: { responseHeader: { status: 0, errorCode, errorMessage }, responseBody: {} },
});

/** For tests: the operations that were called, in order. */
export const getPaths = (sent: readonly { url: string }[]) => sent.map(({ url }) => url.split('?')[0]);
