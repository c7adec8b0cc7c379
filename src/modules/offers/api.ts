import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';

export const OFFERS_BASE_PATH = { OFFERS: '/offers' } as const;

export const OFFERS_API_PATHS = {
  holdingOffers: '/holding/fetch',
  holdingContentFeed: '/bottom-feed/fetch',
  multiImpressionUpdate: '/multi-impression/update',
  loginOffers: '/login/fetch',
} as const;

/** The layout of a bento slide. */
export const BentoCardType = {
  SINGLE: 'single_bento',
  HORIZONTAL: 'horizontal_bento',
  VERTICAL: 'vertical_bento',
} as const;
export type BentoCardType = (typeof BentoCardType)[keyof typeof BentoCardType];

/** The tiles of a bento slide, in their order. */
export const OfferPlacementType = {
  SALES_BENTO: 'sales_bento',
  ENGAGEMENT_BENTO: 'engagement_bento',
  CONTENT_BENTO: 'content_bento',
} as const;

interface BentoOfferGroup {
  type: BentoCardType;
  /** The placement of each one's feedback names its tile. */
  offers: readonly OfferItem[];
}

interface HeroOfferGroup {
  offers: readonly OfferItem[];
}

/** The banners of the holdings home. */
export interface HoldingOffersData {
  bento: readonly BentoOfferGroup[];
  hero: readonly HeroOfferGroup[];
}

export interface LoginQuickAction {
  icon?: string;
  title: string;
  /** "blue", "green" or any colour. */
  color?: string;
  link?: string;
}

export interface LoginOffersData {
  quickActions?: readonly LoginQuickAction[];
}
