/*
 * Shows the offers placements together on one page: banner, suggestion lists, log-in offers and
 * content feed. The address picks the variant, from which a table of mock answers is built before
 * anything renders. What the placements send out is caught on the page itself, analytics in an
 * array on the window and navigation requests in an output, so a test can read both. Content host,
 * request header and verified status are set before the start, since the placements may need them
 * on their first render.
 */
import { useCallback, useRef, useState } from 'react';
import { readTestAddress, startTestPage, TestShell } from '../kit/startTestPage';
import './gallery.css';
import './offers/offers.css';
import { AdobeAnalyticsContext, type AnalyticsEventData } from '@/analytics/AnalyticsContext';
import { holdingsTexts } from '@/modules/holdings/locales/holdingsTexts';
import { clearHoldingsCache } from '@/modules/holdings/model/clearHoldingsCache';
import { OFFERS_API_PATHS, OFFERS_BASE_PATH } from '@/modules/offers/api';
import { InnerHoldingsFeedList } from '@/modules/offers/content-feed/InnerHoldingsFeedList';
import { clearOffersCache } from '@/modules/offers/core/clearOffersCache';
import { OfferFeedbackSubscriber } from '@/modules/offers/core/OfferFeedbackSubscriber';
import { HoldingBanner, type HoldingBannerHandle } from '@/modules/offers/placements/banner/HoldingBanner';
import { BannerType } from '@/modules/offers/placements/banner/slides';
import { InvestSuggestList } from '@/modules/offers/placements/invest-suggest/InvestSuggestList';
import { LoginOffersSection } from '@/modules/offers/placements/login-offers/LoginOffersSection';
import { SmartSuggestList } from '@/modules/offers/placements/SmartSuggestList';
import { Market } from '@/services/environment/environment';
import { getUrlParam } from '@/services/environment/urlParams';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { deploymentSettings } from '@/services/settings';
import { feed } from './offers/feed';
import { MEDIA_HOST } from './offers/media';
import { bento, hero, investSuggestions, quickActions, smartSuggestions } from './offers/placements';

// Beside market and language the address chooses "banner=hero", "splash=Y", and "offers=none" for the default banner.
const bannerType = getUrlParam('banner') === BannerType.HERO ? BannerType.HERO : BannerType.BENTO;
/**
 * Anything but exactly "Y" counts as "N", a missing parameter included.
 */
const splashLoading = getUrlParam('splash') === 'Y' ? 'Y' : 'N';
/**
 * Only the chosen kind of banner gets records; the other keeps its empty list in the answer below.
 */
const offered = bannerType === BannerType.HERO ? { hero } : { bento };

/**
 * With "offers=none" the spread value is false, which adds no fields, so both lists stay empty.
 * Otherwise the chosen list replaces its empty one, which is why the spread comes last.
 */
const DATA_BY_PATH = {
  [OFFERS_API_PATHS.holdingOffers]: { bento: [], hero: [], ...(getUrlParam('offers') !== 'none' && offered) },
  [OFFERS_API_PATHS.holdingContentFeed]: feed,
  [OFFERS_API_PATHS.loginOffers]: { quickActions },
  [OFFERS_API_PATHS.multiImpressionUpdate]: {},
};
/**
 * Each path gets the offers base path in front, and its data is wrapped in an envelope with status
 * "1". The answers are functions, but they return the same data objects on every call.
 */
const answers = Object.fromEntries(
  Object.entries(DATA_BY_PATH).map(([path, data]) => [
    OFFERS_BASE_PATH.OFFERS + path,
    () => ({ status: '1', data }),
  ]),
);

declare global {
  interface Window {
    /** What the offers have told analytics at once, oldest first. */
    trackedEvents?: AnalyticsEventData[];
  }
}

// The array must exist before the first event: the push below is optional and would drop events
// silently without it.
window.trackedEvents = [];
const analytics = {
  // The void discards the new length that push returns, so the function gives back nothing.
  adobeAnalyticsCall: (event: AnalyticsEventData) => void window.trackedEvents?.push(event),
};

/** The page has no routes, so every link comes back as a request to navigate. */
function Destination() {
  const [target, setTarget] = useState('');
  // The empty dependency list keeps the listener the same function across renders. The request
  // arrives with an unknown type, so it is turned into text before it is shown.
  const listener = useCallback((requested: unknown) => setTarget(String(requested)), []);
  useSubscribeEvent({ eventType: AppEvent.NavigationRequest, listener });
  return <output aria-label="Leads to">{target}</output>;
}

function Offers() {
  // The handle lets the Refresh button reload the banner from outside. A failed refresh is
  // swallowed there, because an uncaught rejection would count as a page error and fail the test.
  const banner = useRef<HoldingBannerHandle>(null);
  return (
    <main className="offers">
      <h1>Offers</h1>
      <OfferFeedbackSubscriber />
      <HoldingBanner ref={banner} swipeable fallbackType={bannerType} splashLoading={splashLoading} />
      <div className="offers-lists">
        <SmartSuggestList data={smartSuggestions} />
        <InvestSuggestList data={investSuggestions} />
      </div>
      <div className="offers-actions">
        <LoginOffersSection />
      </div>
      <InnerHoldingsFeedList />
      <div className="offers-console">
        <Destination />
        <button type="button" onClick={() => banner.current?.refresh().catch(() => undefined)}>
          Refresh
        </button>
        <button type="button" onClick={() => window.endSession?.()}>
          End session
        </button>
      </div>
    </main>
  );
}

readTestAddress(Market.SG);
deploymentSettings.defaultBanner.contentHost = MEDIA_HOST;
useRestRequestHeaderStore.getState().updateRestRequestHeader({ icmId: 'client-1' });
useAuthStatusStore.getState().setAuthStatus(AuthStatus.MFA_VERIFIED);

// The last argument clears the caches of both modules, as the page shows offers with the texts of
// holdings.
startTestPage(
  <TestShell answers={answers} texts={holdingsTexts}>
    <AdobeAnalyticsContext value={analytics}>
      <Offers />
    </AdobeAnalyticsContext>
  </TestShell>,
  () => {
    clearOffersCache();
    clearHoldingsCache();
  },
);
