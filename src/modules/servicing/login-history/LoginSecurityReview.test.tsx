/*
 * Drives the login history page through the settings screens, with scripted answers and an
 * IntersectionObserver that the tests fire by hand. The answers listed for `HISTORY` are used in
 * order, one for a request, so their order is part of the test. What was sent is read back through
 * `sentTo`, and the rows drawn through `readRows`.
 */
import { accepted, lateAnswer } from '@kit/fakeBackEnd';
import { isDisabled, openSettings } from '@kit/openSettings';
import { press } from '@kit/renderInModule';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';

const HISTORY = '/securityReview/loginHistory';
/**
 * With no times it is an empty page whose count may still promise more, as `page(99)` does; that
 * is what ends the list in the first test.
 */
const page = (txnTotalCount: number, ...times: string[]) =>
  accepted({
    txnTotalCount: String(txnTotalCount),
    transactionsDetails: times.map((startTime) => ({ startTime })),
  });
const readRows = () =>
  screen.queryAllByRole('button', { name: /^day/ }).map(({ textContent }) => textContent);

/**
 * Holds the callbacks of the observers now connected, so a scroll does nothing while no sentinel
 * is drawn.
 */
const watchers = new Set<(entries: object[]) => void>();
const scrollToEnd = () =>
  act(async () => {
    for (const tell of watchers) tell([{ isIntersecting: true }]);
  });

beforeEach(() => {
  class Observer {
    constructor(readonly tell: (entries: object[]) => void) {}
    observe = () => watchers.add(this.tell);
    disconnect = () => watchers.delete(this.tell);
  }
  vi.stubGlobal('IntersectionObserver', Observer);
});
afterEach(() => vi.unstubAllGlobals());

it('waits after a failed page and asks for the same one again, until an empty page ends the list', async () => {
  const sentTo = await openSettings('/login-history', {
    answers: { [HISTORY]: [page(99, 'day 1'), 'lost', page(99, 'day 1'), page(99)] },
  });
  await screen.findByText('day 1');
  await scrollToEnd();
  await screen.findByRole('alert');
  // The failure notice is drawn in place of the sentinel, so this scroll must send nothing.
  await scrollToEnd();
  expect(sentTo(HISTORY)).toHaveLength(2);
  await press('Try again');
  await waitFor(() => expect(readRows()).toEqual(['day 1', 'day 1']));
  await scrollToEnd();
  // Without this wait the last scroll could meet a page still loading, and would not show that the
  // list has ended.
  await waitFor(() => expect(document.querySelector('[aria-busy=true]')).toBeNull());
  await scrollToEnd();
  expect(sentTo(HISTORY).map(({ requestBody }) => requestBody.txnIndex)).toEqual([0, 1, 1, 2]);
});

it('does not take a failure for an empty history', async () => {
  await openSettings('/login-history', { answers: { [HISTORY]: ['lost', page(0)] } });
  await screen.findByRole('alert');
  expect(screen.queryByText('No data to show.')).toBeNull();
  await press('Try again');
  await screen.findByText('No data to show.');
});

it('searches once the client has paused, and drops the page that belongs to the list before', async () => {
  const late = lateAnswer();
  const sentTo = await openSettings('/login-history', {
    answers: { [HISTORY]: [page(99, 'day 1'), late.step, page(1, 'day 7')] },
  });
  await screen.findByText('day 1');
  await scrollToEnd();
  await userEvent.click(screen.getByPlaceholderText('Search by name or keyword'));
  await userEvent.paste(' login ');
  await screen.findByText('day 7');
  // The new search has begun a later request by now, so `isWanted` is false for this page and its
  // row must not appear.
  await act(async () => late.arrive(page(99, 'day 2')));
  expect(readRows()).toEqual(['day 7']);
  expect(sentTo(HISTORY).map(({ requestBody }) => requestBody.searchText)).toEqual(['', '', 'login']);
});

it('applies a choice only by its button, and opens the sheet with it again', async () => {
  const sentTo = await openSettings('/login-history', { answers: { [HISTORY]: [page(0), page(0)] } });
  await press('All Devices');
  await press('iOS');
  await press('iOS');
  // The second press leaves `[]`, which `canApply` refuses; `toggleOption` does not fall back to
  // `all`.
  expect(isDisabled('Apply')).toBe(true);
  await press('iOS');
  await press('Android');
  expect(sentTo(HISTORY)).toHaveLength(1);
  await press('Apply');
  await press('Devices 2');
  expect(sentTo(HISTORY)[1].requestBody.devices).toEqual(['iOS', 'Android']);
  expect(
    (await screen.findAllByRole('button', { pressed: true })).map(({ textContent }) => textContent),
  ).toEqual(['iOS', 'Android']);
});
