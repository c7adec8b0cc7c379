/*
 * Opens the first visit in the module's surroundings and checks who gets a tour, which one the
 * width of the window picks, and how it ends. The common setup meets the conditions for a tour, so
 * a test changes just what it is about. Hidden and shown bars serve as a sign that a tour came or
 * went.
 */
import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { holdings } from '@kit/renderHoldingsHook';
import { logOut, provideModule } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useMultiFactorFormStore } from '@/modules/shared/multi-factor/useMultiFactorFormStore';
import { Envs } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { holdingsConfig } from '../config';
import { useProductDataStore } from '../model/useProductDataStore';
import { FirstVisit, FirstVisitTours } from './FirstVisit';

const Application = provideModule(holdings);

function openHome() {
  return render(<FirstVisit />, { wrapper: Application });
}

/** What the shell is told about its bars. */
function watchBars(): string[] {
  // The array is returned at once and goes on filling with later events, so it has to be asked for
  // before the home opens.
  const told: string[] = [];
  for (const event of [AppEvent.hideTopBar, AppEvent.showTopBar]) {
    EventBus.getInstance().on(event, () => told.push(event));
  }
  return told;
}

const next = () => userEvent.click(screen.getByRole('button', { name: 'Next' }));

beforeAll(async () => {
  // The test page fetches no pictures.
  HTMLImageElement.prototype.decode = async () => undefined;
  // Loading the lazy tours beforehand spares the tests the wait for the import.
  await FirstVisitTours.fetch();
});
// Sets up a logged-in client, no relationship manager, who has not seen the tour and whose
// holdings are loaded.
beforeEach(() => {
  useConfigStore.getState().setEnv(Envs.SIT);
  useConfigStore.getState().setConfig('holdings', holdingsConfig);
  useAuthStatusStore.getState().setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  useDxaLoginStore.setState({ isRMUser: false });
  useDxaLoginStore.getState().setCommonJourneyContext({ postHighlightsFlag: false });
  useProductDataStore.getState().setProductDataLoaded(true);
});
afterEach(logOut);

it('walks a client through the home on a desktop, and remembers it', async () => {
  const sent = fakeBackEnd(accepted({}));
  setWindowWidth(1280);
  openHome();
  await screen.findByText('1/6');
  // Five presses lead from 1/6 to 6/6, where the button no longer reads Next.
  for (let step = 1; step < 6; step += 1) await next();
  await userEvent.click(screen.getByRole('button', { name: 'Start exploring' }));

  expect(screen.queryByRole('dialog')).toBeNull();
  await waitFor(() => expect(useDxaLoginStore.getState().commonJourneyContext.postHighlightsFlag).toBe(true));
  // The pattern ends before the value of rand, which the test leaves open.
  expect(sent[0]?.url).toMatch(/^\/personalDetail\/postHighlightsFlagUpdate\?rand=/);
});

it('waits while a client is asked for a second factor', async () => {
  setWindowWidth(1280);
  openHome();
  await screen.findByText('1/6');
  // FirstVisitTours renders nothing while the form is visible, which unmounts the tour together
  // with its position; it comes back at 1/6.
  act(() => useMultiFactorFormStore.setState({ visible: true }));
  expect(screen.queryByRole('dialog')).toBeNull();
  act(() => useMultiFactorFormStore.getState().close());
  expect(await screen.findByText('1/6')).toBeTruthy();
});

it('presses the buttons of the tour with the space key, which scrolls nothing else', async () => {
  setWindowWidth(1280);
  openHome();
  (await screen.findByRole('button', { name: 'Next' })).focus();
  await userEvent.keyboard(' ');
  expect(screen.getByText('2/6')).toBeTruthy();
  // The event must be cancelable, as dispatchEvent returns false only if a listener prevented its
  // default.
  const press = new KeyboardEvent('keydown', { key: ' ', bubbles: true, cancelable: true });
  expect(document.body.dispatchEvent(press)).toBe(false);
});

it('stays closed until the home is opened anew when nobody could be told', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  fakeBackEnd({ status: 500 });
  // A width of 390 brings the guide of pictures instead of the desktop tour.
  setWindowWidth(390);
  const home = openHome();
  await userEvent.click(await screen.findByRole('button', { name: 'Skip All' }));
  await waitFor(() => expect(log).toHaveBeenCalledWith('postHighlightsFlagUpdate failed', expect.anything()));
  // Loading the holdings anew keeps FirstVisit mounted, so both its begun state and the closed
  // state below it survive.
  act(() => useProductDataStore.getState().setProductDataLoaded(false));
  act(() => useProductDataStore.getState().setProductDataLoaded(true));
  expect(screen.queryByRole('dialog')).toBeNull();

  // Unmounting drops these states, and as the failed call left the flag false, the guide begins
  // again.
  home.unmount();
  openHome();
  expect(await screen.findByRole('dialog')).toBeTruthy();
});

it('turns the pages of the guide with a tap, and gives the bars back when a wider window ends it', async () => {
  const bars = watchBars();
  setWindowWidth(390);
  openHome();
  await userEvent.click(await screen.findByRole('button', { name: /main menu/ }));
  expect(screen.getByRole('button', { name: /holdings and performance/ })).toBeTruthy();
  // Crossing to 1280 swaps the guide for the desktop tour, which counts its own steps from 1.
  setWindowWidth(1280);
  expect(await screen.findByText('1/6')).toBeTruthy();
  // The tour of desktops hides them anew.
  expect(bars).toEqual([AppEvent.hideTopBar, AppEvent.showTopBar, AppEvent.hideTopBar]);
});

it.each([
  ['has seen it', () => useDxaLoginStore.getState().setCommonJourneyContext({ postHighlightsFlag: true })],
  ['has not logged in', () => useAuthStatusStore.getState().resetAuthStatus()],
  ['waits for his holdings', () => useProductDataStore.getState().setProductDataLoaded(false)],
  ['is a relationship manager', () => useDxaLoginStore.setState({ isRMUser: true })],
])('leaves everybody alone who %s', (_, arrange) => {
  const bars = watchBars();
  // Arranged before the home opens, as a tour once begun stays; an empty list then means that no
  // tour hid the bars.
  arrange();
  setWindowWidth(1280);
  openHome();
  expect(bars).toEqual([]);
});
