/*
 * Answers the offers' requests in the mock environment with fixed data. One table maps the full
 * path of a request to a function that builds the answer: three bento offers and one hero offer
 * for the first path, empty data for the second. The feedback of every offer comes from one
 * helper, so its shape is the same throughout.
 */
import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import type { MockConfig } from '@/services/mock/records';
import { type HoldingOffersData, OFFERS_API_PATHS, OFFERS_BASE_PATH, OfferPlacementType } from './api';

/**
 * The rank goes into the interaction id, so rank 1 gives "-8120664410193". Give each offer its own
 * rank: feedback with equal name, id, rank, placement and outcome counts as already known, and its
 * impression would not be queued again.
 */
const decide = (name: string, rank: number, placement: string): OfferItem['feedback'] => ({
  name,
  interactionId: `-81206644${rank}0193`,
  rank,
  placement,
  group: 'Wealth',
  issue: 'Service',
});

const holdingOffers: HoldingOffersData = {
  bento: [
    {
      type: 'horizontal_bento',
      offers: [
        {
          id: 'portfolio-review',
          title: '<b>Your yearly portfolio review</b>',
          message: 'Go through your goals and your risk profile with your relationship manager.',
          primaryCta: { label: 'Read more', link: '/landing/invest' },
          category: 'review',
          feedback: decide('PortfolioReview', 1, OfferPlacementType.SALES_BENTO),
        },
        {
          id: 'e-statements',
          title: '<b>Statements without paper</b>',
          message: 'Find the last three years under Reports.',
          primaryCta: { label: 'Open', link: '/landing/payment' },
          category: 'service',
          feedback: decide('PaperlessStatements', 2, OfferPlacementType.ENGAGEMENT_BENTO),
        },
        {
          id: 'weekly-view',
          title: '<b>The week in the markets</b>',
          primaryCta: { label: 'Read', link: '/landing/invest' },
          category: 'insight',
          feedback: decide('WeeklyView', 3, OfferPlacementType.CONTENT_BENTO),
        },
      ],
    },
  ],
  hero: [
    {
      offers: [
        {
          id: 'market-outlook',
          title: 'The outlook for the quarter',
          message: 'What our analysts expect of bonds, equities and currencies.',
          primaryCta: { label: 'Read the outlook', link: '/landing/invest' },
          category: 'insight',
          feedback: decide('QuarterlyOutlook', 4, 'Hero'),
        },
      ],
    },
  ],
};

/** What the mock environment answers; the module that shows the offers registers it with its own table. */
export const offersMocks: MockConfig = {
  // The same `holdingOffers` object is handed out on every call; only the envelope around it is
  // new.
  [OFFERS_BASE_PATH.OFFERS + OFFERS_API_PATHS.holdingOffers]: () => ({ status: '1', data: holdingOffers }),
  [OFFERS_BASE_PATH.OFFERS + OFFERS_API_PATHS.multiImpressionUpdate]: () => ({ status: '1', data: {} }),
};
