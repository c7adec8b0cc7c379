/*
 * Plays the home's quick actions through from tap to outcome, with the real stores and router and
 * only the browser's edges replaced. Each test sets the login store and the language first,
 * renders, taps a button by its visible name, and then reads the place, a dialog or a store. The
 * stores live outside React and outlast a test, which is why they are put back before each one.
 */
import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter, useLocation } from 'react-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { useGlobalComponentsStore } from '@/modules/shared/dialogs/useGlobalComponentsStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useLocaleStore } from '@/services/environment/useLocaleStore';
import { useRouteRegistryStore } from '@/services/navigation/useRouteRegistryStore';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import { useProductDataStore } from '../model/useProductDataStore';
import { HoldingsQuickActions } from './HoldingsQuickActions';
import { useHomeQuickActions } from './useHomeQuickActions';

const Application = provideModule(holdings);

/**
 * Writes the router's state into the page so that tests can read it. The three parts are joined
 * without a separator: a path ending in "equities-trading" with navigation type "quickLinks" reads
 * "equities-tradingquickLinks".
 */
function Home() {
  const { pathname, search, state } = useLocation();
  return (
    <>
      <HoldingsQuickActions actionList={useHomeQuickActions()} />
      <output>{pathname + search + (state?.navigationType ?? '')}</output>
    </>
  );
}

/**
 * By default a client who may trade but is not on the white list, so that a tap on equities has to
 * ask about maintenance. The login store is filled before rendering, so the first render already
 * has the right actions.
 */
function openHome({ isRMUser = false, enableEquityTrade = true, enableWhiteListUser = false } = {}) {
  useDxaLoginStore.setState({ isRMUser });
  useDxaLoginStore.getState().setCommonJourneyContext({ enableEquityTrade, enableWhiteListUser });
  render(
    <MemoryRouter>
      <Home />
    </MemoryRouter>,
    { wrapper: Application },
  );
}

const getNames = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));
const tap = (name: string) => userEvent.click(screen.getByRole('button', { name }));
const getPlace = () => screen.getByRole('status').textContent;
/**
 * Builds a new Response for each call, since a body can be read only once. The spy is returned so
 * that a test can change the answer midway.
 */
const answerSettings = (settings: object) =>
  vi.spyOn(window, 'fetch').mockImplementation(async () => Response.json(settings));

// The single route matches every path, so no link of the actions lacks a registered route.
beforeEach(() => {
  clearHoldingsCache();
  useLocaleStore.getState().setLocale('en');
  useGlobalComponentsStore.getState().clearDialogs();
  useRouteRegistryStore.setState({ routeObjects: [{ path: '*', element: <i /> }] });
});

it('leads a client to his documents, and to equities only when he may trade', async () => {
  openHome({ enableEquityTrade: false });
  expect(getNames()).toEqual(['Market Views', 'eStatements', 'eAdvices', 'Language Settings']);
  await tap('eAdvices');
  expect(getPlace()).toBe('/landing/payment?tab=eAdvices');
});

// The client's right to trade is off here, yet the equities tile must be there to tap: managers
// see it regardless.
it('tells a relationship manager which actions are for clients', async () => {
  openHome({ isRMUser: true, enableEquityTrade: false });
  await tap('Equities Trading');
  expect(useProductDataStore.getState().dialogData.title).toBe('This feature is only applicable for client.');
  expect(getPlace()).toBe('/');
});

// The mocked window.open keeps the test from opening a real window and records the address.
it('opens the market views in the language of the client', async () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  useLocaleStore.getState().setLocale('zh-HK');
  openHome();
  // The language's texts arrive late, and bring new buttons.
  await screen.findByRole('button', { name: '市場觀點' });
  await tap('市場觀點');
  expect(open.mock.calls[0]?.[0]).toMatch(/\/hk\/zh\/market-outlook\/\?intcid=post-dxo&lang=zh_HK&/);
});

// Both taps happen on the same rendered page, so trading can open the second time only if the
// settings are fetched again rather than remembered.
it('opens trading unless the service rests, and asks anew each time', async () => {
  openHome();
  const settings = answerSettings({ maintenance: true, title: 'Upgrade - tonight', messageEN: 'Back soon' });
  await tap('Equities Trading');
  await waitFor(() =>
    expect(useGlobalComponentsStore.getState().pendingActionDialogs[0]?.content).toMatch(
      /tonight.*Back soon/,
    ),
  );
  expect(getPlace()).toBe('/');

  // Settings without a maintenance entry count as a service that runs.
  settings.mockImplementation(async () => Response.json({}));
  await tap('Equities Trading');
  await waitFor(() => expect(getPlace()).toBe('/landing/invest/equities-tradingquickLinks'));
});

// A failed check must not lock clients out: the error is logged and trading opens all the same.
it('opens trading when nobody can say whether the service rests', async () => {
  // Keeps the expected error out of the test's output and lets the last assertion look at it.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(window, 'fetch').mockRejectedValue(new Error('offline'));
  openHome();
  await tap('Equities Trading');
  await waitFor(() => expect(getPlace()).toBe('/landing/invest/equities-tradingquickLinks'));
  expect(log).toHaveBeenCalledWith('[EquityMaintenance] Error fetching maintenance config:', {
    message: 'offline',
  });
});

// One tap has to reach two stores, which name the language differently: "zh-HK" for the
// application becomes "cn" in the request header.
it('changes the language of the application and of the back end', async () => {
  openHome();
  await tap('Language Settings');
  const english = await screen.findByRole('button', { name: 'English' });
  expect(english.getAttribute('aria-pressed')).toBe('true');
  await tap('繁體中文');
  expect(useLocaleStore.getState().currentLocale).toBe('zh-HK');
  expect(useDxaRequestHeaderStore.getState().requestHeader.language).toBe('cn');
  // The dialog may take a moment to leave the page after it is closed, hence the wait.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});
