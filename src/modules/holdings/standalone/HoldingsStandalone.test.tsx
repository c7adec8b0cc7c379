/*
 * Runs the standalone holdings against a fake back end and drives them from outside: by events on
 * the shared bus, by a click and by the stores. The tests that render go through open, which waits
 * for the first load and then swaps the back end, so that the requests it returns are later ones.
 * Two tests need no rendering and call the error reporter and the analytics configuration
 * directly.
 */
import { accepted, fakeBackEnd, getPaths } from '@kit/fakeBackEnd';
import { act, render, screen, waitFor } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, expect, it, vi } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { demoClient } from '../mock-client/demoClient';
import { getCifView } from '../mock-client/mockAnswers';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import { useProductDataStore } from '../model/useProductDataStore';
import { HoldingsStandalone, reportUnavailableSystem } from './HoldingsStandalone';
import { getAnalyticsPageConfig } from './holdingsAnalyticsPageConfig';

const HOLDINGS = accepted(getCifView(demoClient));
const bus = EventBus.getInstance();

async function open(...steps: Parameters<typeof fakeBackEnd>) {
  // The cache is emptied first, so that the home has to ask the back end; environment and login
  // are set before the first render can read them.
  clearHoldingsCache();
  useConfigStore.getState().setEnv(Envs.SIT);
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  fakeBackEnd(HOLDINGS);
  await act(async () => void render(<HoldingsStandalone />, { wrapper: MemoryRouter }));
  await screen.findByTestId('total-net-position');
  // A second fake takes over here, whose list starts without the requests of the first load.
  return fakeBackEnd(...steps);
}

afterEach(() => vi.useRealTimers());

it('loads anew only when the closed web view asks for it', async () => {
  const sent = await open({ body: { status: '1' } }, HOLDINGS);
  // The first address is no URL and the second carries 1 instead of true, so the two expected
  // requests stem from the third alone.
  for (const address of ['no address', 'https://a.example/?refresh=1', 'https://a.example/?refresh=true']) {
    await act(async () => void bus.emit(AppEvent.WebviewClose, address));
  }

  await waitFor(() =>
    expect(getPaths(sent)).toEqual([
      expect.stringContaining('/offers/holding'),
      expect.stringContaining('/see/cifView'),
    ]),
  );
});

it('leaves the paths of other modules to its host', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  await open();
  const asked = vi.fn();
  bus.on(AppEvent.NavigationRequest, asked);
  await act(async () => screen.getByRole('button', { name: 'eStatements' }).click());
  // The bus outlives the test, so the listener is taken off again.
  bus.off(AppEvent.NavigationRequest, asked);
  expect(asked).toHaveBeenCalledOnce();
});

it('logs an unavailable system, and no other failure', () => {
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  for (const code of ['E1', 'ERR_SYSTEM_UNAVAILABLE']) reportUnavailableSystem({ code });
  expect(logged.mock.calls).toEqual([['System unavailable']]);
});

it('shows a toast for a moment, and notes that the introduction was seen', async () => {
  await open();
  // Time is faked only once the home stands, since open waits for it in real time.
  vi.useFakeTimers();
  await act(async () =>
    useProductDataStore.getState().setToastContent({ text: 'Copied', icon: 'CopySimple' }),
  );
  expect(screen.getByText('Copied').querySelector('svg')).toBeTruthy();
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText('Copied')).toBeNull();

  await act(async () => void bus.emit(AppEvent.HideMCAIntro));
  expect(useProductDataStore.getState().shallShowMCAIntro).toBe(false);
});

it('tracks in Singapore alone', () => {
  // SG in capitals finds the entry sg, as the lookup lowers the case.
  const rules = getAnalyticsPageConfig('SG').pages?.[0]?.events?.operation;
  expect(rules?.find(({ analyticsID }) => analyticsID === 'empty_state_card')?.data?.customLinkText).toBe(
    'credit card: + useTranslations(pages.product.emptyBtnForCard)',
  );
  expect(getAnalyticsPageConfig('ae')).toEqual({});
});
