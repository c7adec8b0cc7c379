import { act, renderHook } from '@testing-library/react';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter, useLocation } from 'react-router';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useCryptoStore } from '@/modules/shared/device/useCrypto';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useAppContextStore } from '@/services/session/useAppContext';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { landingModules, loginModule } from '../featureModules';
import { coreTexts } from '../locales/coreTexts';
import { LogoutType, useLogoutAction } from './useLogoutAction';

const { i18n } = createI18n(coreTexts, Market.SG);

beforeEach(() => useConfigStore.getState().setConfig('core', {}));
afterEach(() => {
  useDxaLoginStore.getState().setIsRMUser(false);
  for (const name of ['zvBridge', 'device', 'zvEventBus', 'hostControls'])
    Reflect.deleteProperty(window, name);
});

function start() {
  return renderHook(() => ({ ...useLogoutAction(), location: useLocation() }), {
    wrapper: ({ children }) => (
      <I18nextProvider i18n={i18n}>
        <MemoryRouter>{children}</MemoryRouter>
      </I18nextProvider>
    ),
  }).result;
}

it('clears everything behind a step that fails, the tokens too, and keeps the server clock', () => {
  const { calls } = installHost('android');
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  const [first = loginModule, second = loginModule] = landingModules;
  const clearSecond = vi.fn();
  const restore = [first, second].map(({ clearCache }) => clearCache);
  first.clearCache = () => {
    throw new Error('not today');
  };
  second.clearCache = clearSecond;
  useConfigStore.getState().setConfig('login', { enableSoftToken: { value: 'Y' } });
  useDxaLoginStore.getState().setSelectedPortfolioId('p-1');
  useLegacyContextStore.getState().setLegacyContext({ userType: 'IA' });
  useUserContextStore.getState().setUserCommonContext({ customerId: 'c-1' });
  useRestRequestHeaderStore.getState().setRestRequestHeader({ country: 'SG', Authorization: 'Bearer token' });
  useAppContextStore.getState().setAppContext({ unixTimeOffset: 42 });
  useCryptoStore.getState().setPiFlag(true);

  const { current } = start();
  current.clearFeatureCache();
  current.clearCommonCache();
  current.clearSessionAndToken();
  [first.clearCache, second.clearCache] = restore;

  expect(logged.mock.calls).toEqual([['Feature not cleared:', first.name, { message: 'not today' }]]);
  expect(clearSecond).toHaveBeenCalled();
  expect(useDxaLoginStore.getState().selectedPortfolioId).toBeUndefined();
  expect(useLegacyContextStore.getState().context).toEqual({});
  expect(useUserContextStore.getState().commonContext).toEqual({});
  expect(useRestRequestHeaderStore.getState().restRequestHeader).toEqual({ country: 'SG' });
  expect(useAppContextStore.getState().context).toEqual({ unixTimeOffset: 42 });
  expect(useCryptoStore.getState().piFlag).toBe(false);
  expect(calls.map(({ service, method }) => `${service}.${method}`)).toEqual([
    'ravLink.forceQuitRavLink',
    'zvMoxtra.hide',
    'zvMoxtra.logout',
    'zvSoftToken.clearCslSession',
    'sessionService.clearAuthToken',
  ]);
});

it.each([
  ['a client who leaves', LogoutType.COMMON, false, true],
  ['a relationship manager', LogoutType.COMMON, true, false],
  ['a client whose session ended', LogoutType.SESSION_INVALID, false, false],
])(
  'opens the survey, where there is one, only for a client who leaves: %s',
  (_, type, isManager, isAsked) => {
    const { calls } = installHost('ios');
    useConfigStore.getState().setConfig('core', { npsUrl: { value: 'https://survey.example/' } });
    useDxaLoginStore.getState().setIsRMUser(isManager);
    const result = start();
    act(() => result.current.logout(type));
    expect(calls.some(({ service }) => service === 'commonSsoWebView')).toBe(isAsked);
    expect(result.current.location).toMatchObject({ pathname: '/logout', search: `?type=${type}` });
  },
);
