export const OFFERS_BASE_PATH = { OFFERS: '/offers' } as const;

export const OFFERS_API_PATHS = {
  holdingOffers: '/holding/fetch',
  holdingContentFeed: '/bottom-feed/fetch',
  multiImpressionUpdate: '/multi-impression/update',
  loginOffers: '/login/fetch',
} as const;

/** What the client did with an offer. */
export const OutcomeValue = { IMPRESSION: 'Impression', CLICKED: 'Clicked' } as const;
export type OutcomeValue = (typeof OutcomeValue)[keyof typeof OutcomeValue];

/** The decision behind an offer. It goes back as it came, with whatever else it holds, and with what the client did. */
export interface OfferFeedback {
  name?: string;
  /** Of the decision. Without it nothing is reported. */
  interactionId?: string;
  /** 1 for the first. */
  rank?: number;
  /** Where the offer is shown. */
  placement?: string;
  group?: string;
  issue?: string;
  outcome?: OutcomeValue;
}

export interface OfferItem {
  id?: string | number;
  /** Markup in suggestions and tiles, plain text on slides. */
  title?: string;
  message?: string;
  /** Markup under the title of a suggestion. */
  content?: string;
  /** Markup. */
  description?: string;
  icon?: string;
  imageURL?: string;
  backgroundImg?: string;
  /** A route, a deep link or a universal link. */
  link?: string;
  primaryCta?: { label?: string; link?: string };
  category?: string;
  analyticsId?: string;
  /** Absent from offers that nobody chose for this client. */
  feedback?: OfferFeedback;
}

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
