/*
 * Checks tracking from the calling component to the analytics call, with the library replaced by
 * mocks and time by fake timers. The tracking store, the analytics configuration and the batch
 * listener belong to the modules, not to a test, so they outlive each test. For that reason the
 * tests use ids of their own, such as "a" to "c" in one and "d" in another: an id that was queued
 * once is not queued again. The last two tests cover the shared configuration and the observer
 * hook.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { type ReactNode, useEffect } from 'react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AdobeAnalyticsContext } from '@/analytics/AnalyticsContext';
import { AuthStatus, useAuthStatusStore } from '../session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '../session/useRestRequestHeaderStore';
import { AnalyticsProvider } from './AnalyticsProvider';
import { AnalyticsServiceFactory } from './AnalyticsServiceFactory';
import { TrackingFlushProvider } from './useDebouncedTrackingFlush';
import { useIntersectionObserver } from './useIntersectionObserver';
import { buildCommonAnalyticsId, useTracking } from './useTracking';

/**
 * One object serves all tests. The batch listener is installed by the first flush provider that
 * mounts and stays for the whole file, so it must find its calls on this same object later.
 */
const analytics = { adobeAnalyticsCall: vi.fn(), setRouteBasedData: vi.fn() };
/**
 * What the header and the window values set in `beforeEach` amount to: "icm-1" is the header's id,
 * which is used when session storage has none.
 */
const tagging = {
  userID: 'icm-1',
  userProductType: 'gold',
  productHoldings: undefined,
  customerSegment: 'pb',
};

/**
 * Gives the context directly, without the real library, and mounts the flush provider, without
 * which batched events would only gather in the store.
 */
function WithAnalytics({ children }: { children: ReactNode }) {
  return (
    <AdobeAnalyticsContext value={analytics}>
      <TrackingFlushProvider>{children}</TrackingFlushProvider>
    </AdobeAnalyticsContext>
  );
}

function Banner({ id }: { id: string }) {
  const { trackDebounced } = useTracking();
  // Effects of children run before those of their parents, so on the first drawing this fills the
  // queue before the flush provider has subscribed to it.
  useEffect(() => trackDebounced('bannerView', { id }, id), [trackDebounced, id]);
  return null;
}

const onIntersection = vi.fn();

function Card({ expanded }: { expanded?: boolean }) {
  // Without `expanded` the list is empty, which turns off the report at once; `[false]` is a
  // dependency like any other and turns it on.
  const dependencies = expanded === undefined ? [] : [expanded];
  // The 7 is out of range on purpose: the hook limits thresholds to between 0 and 1, so the
  // observer must get 1.
  const observed = useIntersectionObserver((entry) => onIntersection(expanded, entry), dependencies, 7);
  return <div ref={observed}>card</div>;
}

beforeEach(() => {
  vi.useFakeTimers();
  // Also removes the throwing implementation that one test gives to the analytics call, so it
  // can't reach the next.
  vi.resetAllMocks();
  useRestRequestHeaderStore.getState().setRestRequestHeader({ icmId: 'icm-1' });
  window.analyticscontext = { userProductType: 'gold', cusseg: 'pb' };
});

afterEach(() => vi.useRealTimers());

// An empty id counts as absent, so no double underscore is left: "quick action", "" and 2 give
// "quickaction_2".
it.each([
  [{ position: 'quick action', id: 'a b', index: 2 }, 'quickaction_ab_2'],
  [{ position: 'quick action', id: '', index: 2 }, 'quickaction_2'],
  [{}, ''],
])('builds the analytics id of %o', (parts, expected) => {
  expect(buildCommonAnalyticsId(parts)).toBe(expected);
});

describe('useTracking', () => {
  it('sends at once, or once for each id', () => {
    const { trackImmediate, trackDeduped } = renderHook(useTracking, { wrapper: WithAnalytics }).result
      .current;
    trackImmediate('ctaClick', { customLinkText: 'pay' });
    trackDeduped('caraousel', {}, 'card_1');
    trackDeduped('caraousel', {}, 'card_1');
    // An event sent at once doesn't carry the client's values itself; they go to the library
    // through this separate call.
    expect(analytics.setRouteBasedData).toHaveBeenCalledWith(tagging);
    expect(analytics.adobeAnalyticsCall.mock.calls).toEqual([
      [{ eventName: 'ctaClick', customLinkText: 'pay' }],
      [{ eventName: 'caraousel' }],
    ]);
  });

  it('sends the items of one kind together, two seconds after the last, also those of the first drawing', () => {
    const draw = (...ids: string[]) => (
      <WithAnalytics>
        {ids.map((id) => (
          <Banner key={id} id={id} />
        ))}
      </WithAnalytics>
    );
    const { rerender, unmount } = render(draw('a', 'b'));
    vi.advanceTimersByTime(1999);
    // The new banner restarts the delay at 1999 ms. After another 1999 ms nothing is sent yet,
    // although 3998 ms have passed since the first two; one more millisecond completes the 2000.
    rerender(draw('a', 'b', 'c'));
    vi.advanceTimersByTime(1999);
    expect(analytics.adobeAnalyticsCall).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    expect(analytics.adobeAnalyticsCall.mock.calls).toEqual([
      [{ eventName: 'bannerView', ...tagging, banner: [{ id: 'a' }, { id: 'b' }, { id: 'c' }] }],
    ]);

    // The ids outlive the components: "a" was queued before, so drawing it again adds nothing and
    // the call count stays at one.
    unmount();
    render(draw('a'));
    vi.advanceTimersByTime(5000);
    expect(analytics.adobeAnalyticsCall).toHaveBeenCalledOnce();
  });

  it('sends what a client saw while his session lasts', () => {
    const { setAuthStatus } = useAuthStatusStore.getState();
    setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
    render(<Banner id="d" />, { wrapper: WithAnalytics });
    // No timer is advanced here, so only the end of the session can have caused the flush.
    setAuthStatus(AuthStatus.UNAUTHENTICATED);
    const report = { eventName: 'bannerView', ...tagging, banner: [{ id: 'd' }] };
    expect(analytics.adobeAnalyticsCall.mock.calls).toEqual([[report]]);
  });

  it('reports a failure without the data of the event, and sends nothing without analytics', () => {
    analytics.adobeAnalyticsCall.mockImplementation(() => {
      // The error carries request headers and the event an account number; the exact comparison
      // below proves that neither gets into the log.
      throw Object.assign(new Error('blocked'), { config: { headers: { Authorization: 'secret' } } });
    });
    const reportLog = vi.fn();
    const tracking = renderHook(useTracking, { wrapper: WithAnalytics }).result.current;
    tracking.trackImmediate('ctaClick', { account: '123' }, reportLog);
    expect(reportLog.mock.calls).toEqual([
      ['trackImmediate exception', { eventName: 'ctaClick', error: { message: 'blocked' } }, 'error'],
    ]);

    // Forgets the calls but keeps the throwing implementation. The hook below has no wrapper, so
    // it finds no analytics and must return before calling anything.
    analytics.adobeAnalyticsCall.mockClear();
    renderHook(useTracking).result.current.trackImmediate('ctaClick', {}, reportLog);
    expect(analytics.adobeAnalyticsCall).not.toHaveBeenCalled();
  });
});

it('settles the analytics configuration with the first provider', () => {
  const translations = (key: string) => `text of ${key}`;
  const provide = (enable: boolean, launchScriptUrl: string, children: ReactNode) => (
    <AnalyticsProvider enable={enable} launchScriptUrl={launchScriptUrl} translations={translations}>
      {children}
    </AnalyticsProvider>
  );
  // The outer provider renders first and settles the configuration with "first.js" and "N",
  // although it is disabled and draws only its children. The "second.js" of the inner one and the
  // "third.js" below come too late.
  const nested = provide(false, 'first.js', provide(true, 'second.js', <p>page</p>));
  render(<MemoryRouter>{nested}</MemoryRouter>);
  expect(screen.getByText('page')).toBeTruthy();

  const service = AnalyticsServiceFactory.getAnalyticsService(true, 'third.js', translations);
  expect(service.Configs).toMatchObject({ ADOBE_LAUNCH_URL: 'first.js', ADOBE_LAUNCH_ENABLED: 'N' });
  expect(service.useTranslations('pay')).toBe('text of pay');
  expect(service.getCurrentLocation('#/landing/holdings?id=1')).toBe('/landing/holdings');
  expect(service.getErrorCode('Sorry (msg-ERR 42).')).toBe('msg-ERR 42');
  service.saveCountry('sg');
  service.saveCountry('hk');
  expect(service.getCountryFromSession()).toBe('SG');
});

it('watches an element, and with dependencies also reports at once', () => {
  const observers: {
    threshold?: number | number[];
    disconnect: () => void;
    report: (entry: object) => void;
  }[] = [];
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      disconnect = vi.fn();
      observe = vi.fn();
      /**
       * The hook takes the first waiting record for its report at once; without one it would
       * assume that the element is in view.
       */
      takeRecords = () => [{ isIntersecting: false }];
      constructor(onChange: (entries: object[]) => void, { threshold }: IntersectionObserverInit) {
        observers.push({ threshold, disconnect: this.disconnect, report: (entry) => onChange([entry]) });
      }
    },
  );
  const { unmount } = render(<Card />);
  expect(observers[0]?.threshold).toBe(1);
  expect(onIntersection).not.toHaveBeenCalled();
  act(() => observers[0]?.report({ isIntersecting: true }));
  expect(onIntersection).toHaveBeenLastCalledWith(undefined, { isIntersecting: true });
  unmount();
  expect(observers[0]?.disconnect).toHaveBeenCalledOnce();

  const { rerender } = render(<Card expanded={false} />);
  // A changed dependency yields a new reference callback, so React disconnects the old observer
  // and attaches another. With the one of the first card that makes three.
  rerender(<Card expanded={true} />);
  expect(observers).toHaveLength(3);
  expect(observers[1]?.disconnect).toHaveBeenCalledOnce();
  const now = { target: screen.getByText('card'), isIntersecting: false, intersectionRatio: 1 };
  // The `true` shows that the newest callback is in place before the reference is attached;
  // otherwise the report would still carry `false`.
  expect(onIntersection).toHaveBeenLastCalledWith(true, expect.objectContaining(now));
  vi.unstubAllGlobals();
});
