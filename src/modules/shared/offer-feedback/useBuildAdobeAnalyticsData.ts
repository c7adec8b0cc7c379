import { useMemo } from 'react';
import { Events } from '@/analytics/AnalyticsConstants';
import { type AnalyticsContextValue, useAnalytics } from '@/analytics/AnalyticsContext';
import type { OfferItem } from './offerRecords';

/** An offer, or anything else that is shown and tapped like one. */
type AnalyticsItem = Pick<OfferItem, 'id' | 'title' | 'link' | 'category' | 'analyticsId' | 'feedback'>;

/** The same for two copies of an offer that come from two decisions, so that it is tracked once. */
function buildAdobeDataId(item: AnalyticsItem): string {
  const { feedback } = item;
  return JSON.stringify({ ...item, feedback: feedback && { ...feedback, interactionId: undefined } });
}

/** Reports read "undefined" in a joined text where a part of it is missing. */
function describeBanner({ title, link, category, analyticsId, feedback = {} }: AnalyticsItem) {
  const { name, interactionId, rank, placement, group, issue } = feedback;
  return {
    bannerType: group,
    bannerID: analyticsId ?? `${name}-${title}`,
    bannerRank: String(rank),
    bannerInteractionID: interactionId,
    bannerSource: interactionId ? 'pega' : 'default',
    bannerCategory: `${issue}-${category}`,
    bannerPlacement: placement,
    destinationURL: link,
  };
}

const createBuilders = (getCtaPosition: AnalyticsContextValue['getCtaPosition'] | undefined) => ({
  buildAdobeDataId,

  buildClickTrackData: (item: AnalyticsItem, analyticsId: string) =>
    [
      Events.CTA_CLICK,
      { customLinkText: item.title, customLinkPosition: getCtaPosition?.(analyticsId) },
    ] as const,

  buildOffersItemImpressionTrackData: (item: AnalyticsItem) =>
    [Events.BANNER_VIEW, { bannerInfo: describeBanner(item) }, buildAdobeDataId(item)] as const,

  buildOffersItemClickTrackData: (item: AnalyticsItem, analyticsId: string) =>
    [
      Events.BANNER_CTA_CLICK,
      {
        customLinkText: item.title || item.feedback?.placement,
        banner: [{ bannerInfo: describeBanner(item) }],
        customLinkPosition: getCtaPosition?.(analyticsId),
      },
      buildAdobeDataId(item),
    ] as const,

  buildCarouselItemImpressionTrackData: (item: AnalyticsItem, analyticsId: string) => {
    const { title, category, id, feedback } = item;
    const data = {
      customLinkText: title ? `horizontal-${title}` : `${feedback?.placement}`,
      customLinkPosition: `${getCtaPosition?.(analyticsId)}-${id}`,
      customLinkType: 'caraousel',
    };
    return [Events.CARAOUSEL, data, buildAdobeDataId({ title, category, id })] as const;
  },
});

/**
 * Builds the analytics events of offers, to be spread into the functions of `useTracking`. An analytics id is what the
 * tapped element carries as `data-analytics-id`.
 */
export function useBuildAdobeAnalyticsData() {
  const { getCtaPosition } = useAnalytics();
  return useMemo(() => createBuilders(getCtaPosition), [getCtaPosition]);
}
