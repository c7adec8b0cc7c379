/*
 * Mounts the subscriber in a memory router beside the dialog host and a small probe, then emits
 * events on the shared bus and checks the resulting route, stores and dialogs. The probe copies
 * each rendered route into a variable that the tests compare. Bus and stores outlive a single
 * test, so what a test writes stays there unless the setup puts it back.
 */
import { act, render, screen } from '@testing-library/react';
import { I18nextProvider } from 'react-i18next';
import { MemoryRouter, useLocation } from 'react-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { GlobalComponents } from '@/modules/shared/dialogs/GlobalComponents';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { DevicePlatform } from '@/services/bridge/records';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useMaintenanceStore } from '@/services/navigation/useMaintenanceStore';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { useAppContextStore } from '@/services/session/useAppContext';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContextStore } from '@/services/session/useUserContext';
import { coreTexts } from '../locales/coreTexts';
import { AppEventSubscriber } from './AppEventSubscriber';

const { i18n } = createI18n(coreTexts, Market.SG);
const bus = EventBus.getInstance();
let path: string;

/**
 * Stands beside the subscriber and not under a route, so it renders, and refreshes `path`,
 * whatever address the router has reached. The query is kept because the log-in and log-out cases
 * differ only there.
 */
function Page() {
  const { pathname, search } = useLocation();
  path = pathname + search;
  return null;
}

beforeEach(() => {
  // One case below leaves PASSWORD_VERIFIED behind; without the reset a later case could read it
  // and get another log-in address.
  useAuthStatusStore.getState().resetAuthStatus();
  // Only this one route is known, which is what tells the link that is followed from the link to
  // nowhere.
  useRouteRegistryStore.getState().registerRouteObjects([{ path: '/landing/discover' }]);
  render(
    <I18nextProvider i18n={i18n}>
      <MemoryRouter initialEntries={['/start']}>
        <AppEventSubscriber />
        <GlobalComponents />
        <Page />
      </MemoryRouter>
    </I18nextProvider>,
  );
});

/**
 * Returns a function and does not emit yet: the table is built while the file loads, before any
 * subscriber has been rendered.
 */
const ask = (link: string) => () => bus.emit(AppEvent.NavigationRequest, link);

it.each<[string, () => void, string]>([
  ['a log-out asked for', () => bus.emit(AppEvent.LogoutAction), '/logout?type=common'],
  ['a session that is over', () => bus.emit(AppEvent.SessionInvalidated), '/logout?type=sessionInvalid'],
  ['a log-in forced on nobody', () => bus.emit(AppEvent.ForceRedirectLogin), '/login?action=none'],
  [
    'a log-in forced on a client half logged in',
    () => {
      // Set before the event, as the listener reads the status when the event arrives. Anything
      // but UNAUTHENTICATED gives `action=logout`; the row above, with the status just reset,
      // gives `action=none`.
      useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
      bus.emit(AppEvent.ForceRedirectLogin);
    },
    '/login?action=logout',
  ],
  ["a link of the app's own", ask('duradaze://landing/discover'), '/landing/discover'],
  ['a link to nowhere, which is not asked for again', ask('duradaze://landing/nowhere'), '/start'],
  ['a web address', ask('https://www.example.com/landing/discover'), '/start'],
])('answers %s', (_, emit, expected) => {
  // `act` lets the navigation and the new render finish, so that `path` is current when it is
  // compared.
  act(emit);
  expect(path).toBe(expected);
});

it('takes over tokens and clock of the phone app', () => {
  bus.emit(AppEvent.UpdateSessionTokenFromNative, { accessToken: 'a', refreshToken: 'r' });
  bus.emit(AppEvent.UpdateUnixTimeOffset, -7);
  expect(useRestRequestHeaderStore.getState().restRequestHeader.Authorization).toBe('Bearer a');
  expect(useUserContextStore.getState().commonContext).toMatchObject({ accessToken: 'a', refreshToken: 'r' });
  expect(useAppContextStore.getState().context).toEqual({ unixTimeOffset: -7 });
});

it('ends the session and blocks the application when the connection cannot be trusted', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  // Has to stand while the event is handled, since the dialog chooses its store from the platform
  // as it renders.
  vi.stubGlobal('device', { platform: DevicePlatform.ANDROID });
  // Both addresses are needed: the first serves the upgrade button, the second makes the link
  // inside the text appear.
  useConfigStore.getState().setConfig('common', {
    googlePlayStoreHome: { value: 'https://store.example/play' },
    huaweiAndroidAppGalleryHome: { value: 'https://store.example/gallery' },
  });
  act(() => bus.emit(AppEvent.CertificatePinningFailed));
  vi.unstubAllGlobals();
  // The pinning event reaches this route through a second event, SessionInvalidated, whose
  // listener logs out.
  expect(path).toBe('/logout?type=sessionInvalid');

  (await screen.findByRole('button', { name: 'UPGRADE APP NOW' })).click();
  screen.getByRole('button', { name: 'click here.' }).click();
  expect(open.mock.calls).toEqual([
    ['https://store.example/play', '_system'],
    ['https://store.example/gallery', '_system'],
  ]);
  // Neither click closes the dialog, so its text is still there after both stores were opened.
  expect(screen.getByText('This service is currently not available.')).toBeTruthy();
});

it('tells of a closed module wherever the client is', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  // Filled before the event, which carries no payload: the dialog takes its words from this store.
  // With no `errorDesc` given, the header is the module's own and the message is the default one.
  useMaintenanceStore.getState().setMaintenanceModule({
    featureEndpoint: '/landing/holdings',
    startDateSecond: 0,
    endDateSecond: 1,
    header: 'Back on Monday',
  });
  act(() => bus.emit(AppEvent.ModuleUnderMaintenance));
  expect(await screen.findByText('Back on Monday')).toBeTruthy();
  expect(screen.getByText(/due to system maintenance/)).toBeTruthy();
});
