/*
 * Drives the two kinds of common link, "openlink" and "sso", through real routing, stores and
 * handler, and checks what leaves the application: windows opened, calls to the phone's bridge and
 * requests to a faked back end. A test calls `follow`, which navigates to a virtual route; the
 * route puts a record in the store, and `CommonVirtualRoutesHandler` acts on it. Whether the
 * application counts as running inside the phone app depends on `installHost`, which a test must
 * call before it follows a link. The hash, the stores and the properties of `window` outlive a
 * test, so they are put back around each one.
 */
import { fakeBackEnd, lateAnswer, restAccepted } from '@kit/fakeBackEnd';
import { TestProviders } from '@kit/TestApplication';
import { act, render, screen, waitFor } from '@testing-library/react';
import { HashRouter, Route, Routes, useNavigate } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installHost } from '@/platform/installHost';
import { ModuleName } from '@/services/configuration/moduleName';
import { Market } from '@/services/environment/environment';
import { RouteRegistrar } from '@/services/navigation/RouteRegistrar';
import { type RouterDirection, useRouterDirection } from '@/services/navigation/useRouterDirection';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { deploymentSettings } from '@/services/settings';
import { GlobalComponents } from '../dialogs/GlobalComponents';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { useGlobalComponentsStore } from '../dialogs/useGlobalComponentsStore';
import { createI18n } from '../frame/createI18n';
import { CommonVirtualRoutesHandler } from './CommonVirtualRoutesHandler';
import { useCommonVirtualRoutes } from './useCommonVirtualRoutes';
import { useCommonVirtualRoutesStore } from './useCommonVirtualRoutesStore';

const { i18n } = createI18n({ en: {} }, Market.IN);
const openWindow = vi.fn();
/**
 * Assigned anew at each render of `Application`, so that `follow` can navigate from outside React.
 */
let direction: RouterDirection;

/**
 * The smallest application that can follow a link: the dialogs are rendered at "/" only, while the
 * handler sits beside the routes and stays mounted whichever of them matches.
 */
function Application() {
  const { renderCommonVirtualRoutes } = useCommonVirtualRoutes();
  direction = useRouterDirection(useNavigate());
  return (
    <RouteRegistrar module={ModuleName.CORE}>
      <Routes>
        <Route path="/" element={<GlobalComponents />} />
        <Route path="/public/common/*">{renderCommonVirtualRoutes()}</Route>
      </Routes>
      <CommonVirtualRoutesHandler />
    </RouteRegistrar>
  );
}

/**
 * The async `act` lets the navigation and the effects it sets off settle before the test goes on.
 * A back end's answer may still be outstanding, which is why some tests use `waitFor` as well.
 */
const follow = (link: string) => act(async () => direction.goto(`duradaze://public/common/${link}`));
const isLoading = () => useGlobalComponentsStore.getState().isLoading;

beforeEach(() => {
  // Must come before `render`, because `HashRouter` takes its first location from the hash, which
  // still holds whatever the previous test left.
  window.location.hash = '/';
  vi.spyOn(window, 'open').mockImplementation(openWindow);
  // One mock serves all the tests, so its recorded calls must be dropped for the exact comparisons
  // of `mock.calls` to hold.
  openWindow.mockReset();
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);
  render(
    <TestProviders i18n={i18n}>
      <HashRouter>
        <Application />
      </HashRouter>
    </TestProviders>,
  );
});

afterEach(() => {
  act(() => useGenericDialog().hideAll());
  act(() => useAuthStatusStore.getState().resetAuthStatus());
  // `useSso` takes the presence of `window.zvBridge` to mean the phone app. A host left behind
  // would send the launches of later tests that install none down the phone's path.
  for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

describe('"openlink"', () => {
  // The address is decoded twice, by the query and then by `readOpenLink`. In the first row
  // `%252525` becomes `%2525` and then `%25`. In the second, `100%25` becomes `100%`, which can't
  // be decoded again and so is kept as it is.
  it.each([
    ['link=https%3A%2F%2Fa.example%2F%3Fq%3D%252525', 'https://a.example/?q=%25', '_blank'],
    ['link=https%3A%2F%2Fa.example%2F100%25', 'https://a.example/100%', '_blank'],
    ['link=https%3A%2F%2Fa.example&type=externalbrower', 'https://a.example', '_system'],
    ['link=https%3A%2F%2Fa.example&type=appToApp.openZUVazuvid', 'https://a.example', '_system'],
  ])('%s opens %s in %s', async (query, address, target) => {
    installHost('ios');
    await follow(`openlink?${query}`);
    expect(openWindow.mock.calls).toEqual([[address, target]]);
  });

  // The type alone doesn't decide: the last row above has the same type with another address, and
  // that goes to the phone's browser.
  it('opens the trading app in place of its store page', async () => {
    const { calls } = installHost('ios');
    const link = encodeURIComponent(deploymentSettings.tradingAppStorePage);
    await follow(`openlink?link=${link}&type=appToApp.openZUVazuvid`);
    expect(calls).toMatchObject([{ service: 'appToApp', method: 'openZUVazuvid' }]);
    expect(openWindow).not.toHaveBeenCalled();
  });

  // The last row is encoded twice, so its scheme shows only after the second decoding: `data%253A`
  // becomes `data%3A` and then `data:`.
  it.each(['', 'link=', 'link=javascript%3Aalert(1)', 'link=data%253Atext%252Fhtml%252Cx'])(
    'opens nothing for "%s", and never asks again',
    async (query) => {
      vi.spyOn(console, 'warn').mockImplementation(() => {});
      await follow(`openlink?${query}`);
      expect(openWindow).not.toHaveBeenCalled();
      // The record must be cleared even when nothing is opened, or the same link would still be
      // waiting in the store.
      expect(useCommonVirtualRoutesStore.getState().virtualRoute).toBeNull();
    },
  );
});

describe('"sso"', () => {
  // Has one parameter for each prefix, and `other`, which has none and must reach neither the
  // request, the address nor the plugin. The bare `#` in the colour must survive as part of the
  // value.
  const LINK = 'sso?targetSystem=A&targetFunction=B&req_X=1&urlparam_y=2&plugin_colour=#09296F&other=3';

  it('opens the page in the web view of the phone app', async () => {
    const { calls } = installHost('ios');
    const sent = fakeBackEnd(restAccepted({ ssoUrl: 'https://t.example/' }));
    await follow(LINK);
    await waitFor(() => expect(calls).toHaveLength(1));
    // The body is compared as text, so the order of its keys counts too. `req_X=1` arrives as the
    // attribute `X`, without its prefix.
    expect(sent).toMatchObject([
      {
        url: '/exp/security/sso-token/fetch',
        body: '{"targetSystem":"A","targetFunction":"B","attributes":{"X":"1"}}',
      },
    ]);
    // The answer asks neither for app rating nor for tokens in session storage, so the injected
    // script is the one fixed statement. `urlparam_y=2` has become `?y=2`.
    expect(calls[0]).toEqual({
      service: 'commonSsoWebView',
      method: 'open',
      args: ['https://t.example/?y=2', 'window.isNewOrvaneWrapper=true;', { colour: '#09296F' }],
    });
    expect(isLoading()).toBe(false);
  });

  // Both rows ask for the system browser. With a host the target is `_system`; without one
  // `targetWebview` is not looked at and the target is `_blank`.
  it.each(['ios', undefined] as const)(
    'opens a browser when asked to, or outside the app (%s)',
    async (host) => {
      if (host) installHost(host);
      fakeBackEnd(restAccepted({ ssoUrl: 'https://t.example/' }));
      await follow('sso?targetSystem=A&targetFunction=B&targetWebview=system');
      await waitFor(() =>
        expect(openWindow.mock.calls).toEqual([['https://t.example/', host ? '_system' : '_blank']]),
      );
    },
  );

  it('gives each of two launches its own parameters, whichever answer comes first', async () => {
    const first = lateAnswer();
    fakeBackEnd(first.step, restAccepted({ ssoUrl: 'https://second.example/' }));
    await follow('sso?targetSystem=A&targetFunction=B&urlparam_call=1');
    await follow('sso?targetSystem=A&targetFunction=C&urlparam_call=2');
    // The second launch must have opened its page before the first answer is let through; this is
    // what fixes the order expected below.
    await waitFor(() => expect(openWindow).toHaveBeenCalledOnce());
    first.arrive(restAccepted({ ssoUrl: 'https://first.example/' }));
    await waitFor(() => expect(openWindow).toHaveBeenCalledTimes(2));
    expect(openWindow.mock.calls.map(([address]) => address)).toEqual([
      'https://second.example/?call=2',
      'https://first.example/?call=1',
    ]);
  });

  // The first and third rows fail in the request itself, the second only after a successful
  // answer. All must end in the same log entry and a dialog, and a title sent by the server wins
  // over the general one.
  it.each([
    ['no connection', 'ERR_NETWORK', 'Sorry, we are unable to process your request.'],
    ['an answer without an address', restAccepted({}), 'Sorry, we are unable to process your request.'],
    [
      'maintenance',
      { body: { status: '0', error: { code: 'ERR_CPP_DOWN_MAINTENANCE', title: 'Back at noon' } } },
      'Back at noon',
    ],
  ])('tells the client of %s', async (_, step, title) => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
    fakeBackEnd(step);
    await follow(LINK);
    expect(await screen.findByText(title)).toBeDefined();
    expect(logged).toHaveBeenCalledWith('sso request onError:', expect.anything());
    expect(isLoading()).toBe(false);
    expect(openWindow).not.toHaveBeenCalled();
  });

  it('opens nothing for a client who has gone, and does not hold up the next', async () => {
    const late = lateAnswer();
    fakeBackEnd(late.step);
    await follow(LINK);
    expect(isLoading()).toBe(true);
    // Ends the session while the answer is still outstanding. The loading state must go at once,
    // not when the answer arrives.
    await act(async () => useAuthStatusStore.getState().resetAuthStatus());
    expect(isLoading()).toBe(false);
    await act(async () => late.arrive(restAccepted({ ssoUrl: 'https://t.example/' })));
    expect(openWindow).not.toHaveBeenCalled();
    // The failure dialog's single action is its OK button, so its absence shows that a client who
    // has gone is told nothing.
    expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  });
});
