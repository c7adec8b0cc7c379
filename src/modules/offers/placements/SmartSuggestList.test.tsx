/*
 * Draws suggestion cards inside a real hash router and follows what a client's actions leave
 * behind: outcomes in the feedback queue, calls to a mocked analytics function and the path on
 * screen. The feedback store and the address outlive a test, so both are reset after each one.
 */
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { HashRouter, Route, Routes, useLocation } from 'react-router';
import { afterEach, expect, it, vi } from 'vitest';
import { AdobeAnalyticsContext } from '@/analytics/AnalyticsContext';
import { useOffersFeedbackStore } from '@/modules/shared/offer-feedback/useOffersFeedbackStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { RouteRegistrar } from '@/services/navigation/RouteRegistrar';
import type { SmartSuggestItem } from './SmartSuggest';
import { SmartSuggestList } from './SmartSuggestList';

const adobeAnalyticsCall = vi.fn();
const feedback = { name: 'Review', interactionId: '-81', rank: 1, placement: 'Cash card' };

/**
 * An `output` element has the role "status", by which the tests find the current path.
 */
const Location = () => <output>{useLocation().pathname}</output>;
const draw = (...data: SmartSuggestItem[]) =>
  render(
    <AdobeAnalyticsContext value={{ adobeAnalyticsCall, getCtaPosition: () => 'left top' }}>
      <HashRouter>
        <RouteRegistrar module={ModuleName.CORE}>
          <Routes>
            <Route path="*" element={null} />
          </Routes>
        </RouteRegistrar>
        <SmartSuggestList data={data} />
        <Location />
      </HashRouter>
    </AdobeAnalyticsContext>,
  );
const readOutcomes = () => useOffersFeedbackStore.getState().feedbackQueue.map(({ outcome }) => outcome);

// The router keeps its path in the hash; without clearing it the next test would start on the page
// where this one ended.
afterEach(() => {
  vi.unstubAllGlobals();
  adobeAnalyticsCall.mockClear();
  useOffersFeedbackStore.getState().resetOffersFeedbackStore();
  window.location.hash = '';
});

it('leaves nothing on the page without suggestions', () => {
  expect(render(<SmartSuggestList data={[]} />).container.childElementCount).toBe(0);
});

it('reports a chosen suggestion once it is seen and whenever it is followed', async () => {
  const reports: ((entries: object[]) => void)[] = [];
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      observe() {}
      disconnect() {}
      constructor(onChange: (entries: object[]) => void) {
        reports.push(onChange);
      }
    },
  );
  draw(
    { id: 1, title: 'Yearly review', link: '/landing/invest', feedback },
    { id: 2, title: 'For everybody' },
  );
  // Two cards are drawn but one observer is made: the second card has no feedback to report.
  expect(reports).toHaveLength(1);
  const card = screen.getByRole('button', { name: 'Yearly review' });
  // The id joins placement and interaction id, with the space taken out of "Cash card".
  expect(card.dataset.analyticsId).toBe('Cashcard_-81');

  act(() => reports[0]?.([{ isIntersecting: false }]));
  expect(readOutcomes()).toEqual([]);
  // Two entries in one report still leave a single impression, because the second has the same key
  // as the one already queued.
  act(() => reports[0]?.([{ isIntersecting: true }, { isIntersecting: true }]));
  expect(readOutcomes()).toEqual(['Impression']);

  await userEvent.click(card);
  // The space key goes to the focused element, so the card needs the focus first.
  act(() => card.focus());
  await userEvent.keyboard(' ');
  // A click is queued each time, even with an equal key, while the analytics event below is
  // expected once for both.
  expect(readOutcomes()).toEqual(['Impression', 'Clicked', 'Clicked']);
  expect(adobeAnalyticsCall.mock.calls.map(([{ eventName }]) => eventName)).toEqual(['bannerctaClick']);
  expect(screen.getByRole('status').textContent).toBe('/landing/invest');
});

it('follows a suggestion that nobody chose, and draws none of its scripts', async () => {
  const description = 'Read <b>more</b><img src="x" onerror="alert(1)"><script>alert(2)</script>';
  draw({ id: 2, content: 'hidden without a title', description, link: '/landing/discover' });
  const card = screen.getByRole('button', { name: 'Read more' });
  // The markup is awaited, so that the check for scripts does not pass merely because nothing has
  // been drawn yet.
  await vi.waitFor(() => expect(card.querySelector('b')).toBeTruthy());
  expect(card.querySelector('script, [onerror]')).toBeNull();
  expect(card.dataset.analyticsId).toBeUndefined();

  await userEvent.click(card);
  // Without an interaction id nothing enters the queue, but the tap still reaches analytics and
  // the link is followed.
  expect(readOutcomes()).toEqual([]);
  expect(adobeAnalyticsCall).toHaveBeenCalledWith({
    eventName: 'ctaClick',
    customLinkText: undefined,
    customLinkPosition: 'left top',
  });
  expect(screen.getByRole('status').textContent).toBe('/landing/discover');
});
