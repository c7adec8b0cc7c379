/*
 * Runs the whole application at real addresses and checks where it leads, which bars and tabs it
 * draws and how it reacts to events. Each test sets the market or host it needs, then opens an
 * address, and afterwards acts through clicks, keys, stores or the event bus. Window width decides
 * between the phone and the desktop frame. Stores and window properties outlive a test, so they
 * are put back after each one.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { installHost } from '@/platform/installHost';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useLegacyContextStore } from '@/services/session/useLegacyContext';
import { App } from './App';
import { landingModules } from './featureModules';
import { landing } from './landing/landingRoot';

// Fetches the roots of the landing page and its modules once, so that the tests don't spend their
// waiting time on loading them.
beforeAll(() =>
  Promise.all([landing, ...landingModules.map(({ root }) => root)].map((root) => root.fetch())),
);

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

afterEach(() => {
  // Unmounts first, so that the resets below don't redraw an application that is still on the
  // page.
  cleanup();
  Object.assign(window, { zvBridge: undefined, device: undefined, appInfo: undefined });
  window.innerWidth = 1024;
  useLegacyContextStore.getState().resetLegacyContext();
  useConfigStore.getState().setMarket(Market.AE);
});

/** Opens the application as the browser does, at an address. */
async function open(address: string, { width = 390 } = {}) {
  // Width and address must be set before the rendering: `replaceState` fires no event that would
  // tell a mounted application of the new address.
  window.innerWidth = width;
  window.history.replaceState(null, '', address);
  await act(async () => void render(<App />));
  // The first page of a place is fetched when it is first shown.
  await waitFor(() => expect(document.querySelector('h1, h2, nav')).toBeTruthy());
}

/**
 * `act` lets React finish its updates before the next check; `void` keeps the callback from
 * returning a value to it.
 */
const emit = (event: AppEvent) => act(() => void EventBus.getInstance().emit(event));
const getTabs = () => screen.getAllByRole('menuitem').map((tab) => tab.textContent);

// The same "#/" leads to the log-in in a browser and to the page before it on a phone. The mock
// environment opens landing pages directly, while "sit" sends the client to the log-in first.
it.each([
  ['a browser', '/?env=mock#/', '#/login'],
  ['a phone', '/?env=mock#/', '#/pre-login'],
  ['a browser', '/?env=mock#/landing', '#/landing/holdings'],
  ['a browser', '/?env=mock#/landing/invest', '#/landing/invest'],
  ['a browser', '/?env=sit#/landing/holdings', '#/login'],
])('in %s %s leads to %s', async (place, address, route) => {
  // The host has to be there before the application starts, because the start route depends on it.
  if (place === 'a phone') installHost('harmony');
  // Outside the mock environment nobody answers the log-in page's calls.
  if (address.includes('env=sit')) vi.spyOn(console, 'error').mockImplementation(() => {});
  await open(address);
  await waitFor(() => expect(window.location.hash).toBe(route));
});

it('frames the tabs on a phone; modules hide the bars by events', async () => {
  await open('/?env=mock#/landing/holdings/');
  expect(screen.getByRole('button', { name: 'Log out' })).toBeTruthy();

  // The log-out button belongs to the holdings tab: it is there before this click and gone once
  // the invest tab is shown.
  await act(async () => screen.getByRole('button', { name: 'Navigate to Invest' }).click());
  await screen.findByRole('button', { name: 'Equities Trading' });
  expect(await screen.findByText('Investing & Wealth')).toBeTruthy();
  expect(window.location.hash).toBe('#/landing/invest');
  expect(screen.queryByRole('button', { name: 'Log out' })).toBeNull();

  // Each bar has its own events: hiding the bottom one removes the navigation, and the title goes
  // only with the top one.
  emit(AppEvent.hideBottomBar);
  expect(screen.queryByRole('navigation')).toBeNull();
  emit(AppEvent.hideTopBar);
  expect(screen.queryByText('Investing & Wealth')).toBeNull();
  emit(AppEvent.showTopBar);
  expect(screen.getByText('Investing & Wealth')).toBeTruthy();
});

it.each([
  [Market.AE, ['Bell button', 'ChatSmiley button']],
  [Market.SG, ['ChatSmiley button']],
  [Market.CN, []],
])('offers notifications and chat as the market has them: %s', async (market, expected) => {
  useConfigStore.getState().setMarket(market);
  await open('/?env=mock#/landing/invest');
  await screen.findByRole('navigation');
  // The pattern lets through just these two names, so other buttons on the page don't disturb the
  // comparison, which also fixes their order.
  const buttons = screen.queryAllByRole('button', { name: /^(Bell|ChatSmiley) button$/ });
  expect(buttons.map((button) => button.getAttribute('aria-label'))).toEqual(expected);
});

it('frames the tabs on a desktop, in Chinese, by keyboard', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The address lies below a tab's own page, which shows that the tab is still marked as current
  // for the pages under it.
  await open('/?env=mock&locale=zh-CN#/landing/servicing/choose-language', { width: 1280 });
  await screen.findByRole('menuitem', { name: '首页' });
  expect(getTabs()).toEqual(['首页', '报告', '投资', '服务']);
  expect(screen.getByRole('menuitem', { current: 'page' }).textContent).toBe('服务');
  expect(screen.getByRole('heading', { name: '服务与设置' })).toBeTruthy();

  screen.getByRole('menuitem', { name: '首页' }).focus();
  // A space must activate the focused item as a click would; the changed address proves that it
  // did.
  await userEvent.keyboard(' ');
  expect(await screen.findByRole('button', { name: '登出' })).toBeTruthy();
  expect(window.location.hash).toBe('#/landing/holdings');
});

it('shows clients to relationship managers on a desktop, unless they are of type "IA"', async () => {
  await open('/?env=mock&locale=en#/landing/holdings', { width: 1280 });
  expect(getTabs()).not.toContain('Clients');
  // The stores change while the application is mounted, so the tabs must follow without a reload.
  // The type "IA" then outweighs the manager flag, which stays set.
  act(() => useDxaLoginStore.getState().setIsRMUser(true));
  expect(getTabs()).toContain('Clients');
  act(() => useLegacyContextStore.getState().setLegacyContext({ userType: 'IA' }));
  expect(getTabs()).not.toContain('Clients');
});

it('lists for developers what every opened module has registered', async () => {
  await open('/?env=mock#/landing/servicing');
  // Only the hash changes, so the application stays mounted and what the modules have registered
  // is still there to be listed.
  await act(async () => window.location.assign('#/routes-tree'));
  await screen.findByRole('heading', { name: 'Routes Tree' });
  const listed = screen.getAllByRole('listitem').map((route) => route.textContent);
  expect(listed).toContain('holdings/*');
  // Parameters are repeated by name after the path, in the order in which they occur in it.
  expect(listed).toContain('settings/:serviceId/:categoryId (params: serviceId, categoryId)');
});

it('follows links to an address; those under "landing" wait for the log-in', async () => {
  const openWindow = vi.spyOn(window, 'open').mockReturnValue(null);
  // The log-in page misses the script that profiles devices.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Outside the mock environment the client isn't logged in here, which is what makes the first
  // link wait.
  await open('/?env=sit#/login');
  const follow = (link: string) =>
    act(async () => void EventBus.getInstance().emit(AppEvent.NavigationRequest, `duradaze://${link}`));
  // Both links ask for the same target and differ only in their first part: "landing" is held
  // back, "public" is followed at once.
  await follow('landing/common/openlink?link=https%3A%2F%2Fa.example');
  expect(openWindow).not.toHaveBeenCalled();
  await follow('public/common/openlink?link=https%3A%2F%2Fa.example');
  // The percent-encoded parameter arrives decoded. Comparing the whole list of calls also shows
  // that the waiting link hasn't been opened in the meantime.
  expect(openWindow.mock.calls).toEqual([['https://a.example', '_blank']]);
  expect(window.location.hash).toBe('#/login');
});
