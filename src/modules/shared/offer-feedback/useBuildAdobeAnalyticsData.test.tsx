/*
 * Checks the events built for offers, calls to action and carousel cards. The builders come from
 * one render of the hook inside an analytics context. The tests compare the tuples they return:
 * event name, data and, for offers and cards, a data id.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, it } from 'vitest';
import { AdobeAnalyticsContext } from '@/analytics/AnalyticsContext';
import { useBuildAdobeAnalyticsData } from './useBuildAdobeAnalyticsData';

const analytics = { getCtaPosition: (analyticsId: string) => `left top of ${analyticsId}` };
const WithAnalytics = ({ children }: { children: ReactNode }) => (
  <AdobeAnalyticsContext value={analytics}>{children}</AdobeAnalyticsContext>
);
const build = renderHook(useBuildAdobeAnalyticsData, { wrapper: WithAnalytics }).result.current;

const feedback = { name: 'N', interactionId: '-81', rank: 1, placement: 'P', group: 'G', issue: 'I' };
const offer = { id: 7, title: 'T', link: '/landing/invest', feedback };
/**
 * Follows from the offer above: name N and title T are joined, the rank 1 becomes text, and the
 * absent category reads "undefined".
 */
const bannerInfo = {
  bannerType: 'G',
  bannerID: 'N-T',
  bannerRank: '1',
  bannerInteractionID: '-81',
  bannerSource: 'pega',
  bannerCategory: 'I-undefined',
  bannerPlacement: 'P',
  destinationURL: '/landing/invest',
};

it('describes an offer that is seen or tapped', () => {
  const [event, data, dataId] = build.buildOffersItemImpressionTrackData(offer);
  expect([event, data]).toEqual(['bannerView', { bannerInfo }]);
  // A new interactionId alone keeps the data id, while a new title changes it.
  const again = { ...offer, feedback: { ...feedback, interactionId: '-82' } };
  expect(build.buildAdobeDataId(again)).toBe(dataId);
  expect(build.buildAdobeDataId({ ...offer, title: 'other' })).not.toBe(dataId);

  // The empty title gives way to the placement P as link text, and the analyticsId A replaces the
  // joined N-T.
  expect(build.buildOffersItemClickTrackData({ ...offer, title: '', analyticsId: 'A' }, 'P_-81')).toEqual([
    'bannerctaClick',
    {
      customLinkText: 'P',
      banner: [{ bannerInfo: { ...bannerInfo, bannerID: 'A' } }],
      customLinkPosition: 'left top of P_-81',
    },
    expect.any(String),
  ]);
});

it('describes plain calls to action, offers that nobody chose, and cards of a carousel', () => {
  expect(build.buildClickTrackData(offer, 'x')).toEqual([
    'ctaClick',
    { customLinkText: 'T', customLinkPosition: 'left top of x' },
  ]);
  expect(build.buildOffersItemImpressionTrackData({ title: 'T' })[1].bannerInfo).toMatchObject({
    bannerID: 'undefined-T',
    bannerSource: 'default',
  });
  // The card's id 7 is appended to the position. The data id holds title and id only, because JSON
  // leaves out the undefined category.
  expect(build.buildCarouselItemImpressionTrackData(offer, 'x')).toEqual([
    'caraousel',
    {
      customLinkText: 'horizontal-T',
      customLinkPosition: 'left top of x-7',
      customLinkType: 'caraousel',
    },
    '{"title":"T","id":7}',
  ]);
  expect(build.buildCarouselItemImpressionTrackData({ ...offer, title: '' }, 'x')[1].customLinkText).toBe(
    'P',
  );
});
