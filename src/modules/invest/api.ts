import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';

/** Articles and offers lie under the wealth services; the equities paths have no base path. */
export const API_PATHS = {
  qjd: '/articles',
  wealthOffers: '/offers',
  getPortfolioSelector: '/onlineEqt/getPortfolioSelector',
  getSSOToken: '/onlineEqt/getSSOToken',
} as const;

export interface PortfolioSelectorAnswer {
  /** Each begins with the two letters of the centre that books it. */
  portfolioData?: string[] | null;
}

export interface SsoTokenRequest {
  portfolio: string;
  language: string;
  source: 'Mobile' | 'Web';
}

export interface SsoTokenAnswer {
  ssoToken?: string | null;
  /** Where the trading site takes the token. */
  onlineEqtUrl?: string | null;
  trackingId?: string | null;
  /** Says something only when the back end refuses. */
  statusDesc?: string | null;
}

export interface ArticleFilterOption {
  id?: string | number;
  name?: string;
}

/** Options by group: those on offer in a catalogue, or those that the client has chosen. */
export type Selection<Group extends string> = Record<Group, readonly ArticleFilterOption[]>;
export type WealthNeedsFilter = Selection<'wealth-needs' | 'types' | 'tags'>;
export type TarselFilter = Selection<'categories' | 'types' | 'tags'>;

interface ArticleCta {
  'primary-cta-label'?: string;
  'primary-cta-url'?: string;
  'secondary-cta-label'?: string;
  'secondary-cta-url'?: string;
}

export interface Article {
  /** Its identifier. */
  article?: string;
  title?: string;
  description?: string;
  'banner-image'?: string;
  type?: string;
  categories?: readonly ArticleFilterOption['id'][] | null;
  tags?: readonly ArticleFilterOption['id'][] | null;
  /** Seconds since 1970. */
  published?: number | string | null;
  'article-url'?: string;
  cta?: ArticleCta | null;
}

/** What a viewer needs of an article. */
export type ArticlePage = Pick<Article, 'title' | 'article-url' | 'cta'>;

export interface WealthNeedsCatalogue {
  articles?: readonly Article[];
  filter?: Partial<WealthNeedsFilter>;
  'welcome-section'?: { image?: string; description?: string };
}

export interface EntryCardData {
  image?: string;
  name?: string;
  description?: string;
}

export interface TarselCatalogue {
  'market-view'?: EntryCardData & { articles?: readonly Article[]; filter?: Partial<TarselFilter> };
  'house-view'?: EntryCardData & { url?: string };
}

export interface ArticleCatalogue {
  wealthNeeds?: WealthNeedsCatalogue;
  tarsel?: TarselCatalogue;
}

export interface WealthOffer extends Pick<OfferItem, 'title' | 'message' | 'imageURL' | 'feedback'> {
  clickThroughURL?: string;
  /** Its label is markup, as the message is. */
  primarycta?: { label?: string };
}

export interface PartnerTokenAnswer {
  'KVT-Access-Token'?: unknown;
  'KVT-Refresh-Token'?: unknown;
}
