import type { OfferFeedback, OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import { deploymentSettings } from '@/services/settings';
import { BentoCardType, type HoldingOffersData, OfferPlacementType } from '../../api';

export const BannerType = { BENTO: 'bento', HERO: 'hero' } as const;
export type BannerType = (typeof BannerType)[keyof typeof BannerType];

/** Its texts are plain. */
export interface HeroSlide {
  title: string;
  /** The line above the title. */
  message?: string;
  ctaLabel?: string;
  ctaLink?: string;
  /** A web address, or the name of a picture of our own. */
  imageURL?: string;
  feedback?: OfferFeedback;
}

/** Its texts are markup. A tile without an offer has no field at all. */
export type BentoTile = Pick<OfferItem, 'title' | 'message' | 'imageURL' | 'link' | 'feedback'>;

export interface BentoSlide {
  type: BentoCardType;
  /** Sales, engagement, content. */
  bentoCards: readonly BentoTile[];
  /** Whether the tiles of the first slide slide in. */
  introAnimation?: boolean;
}

export type Banner =
  | { bannerType: typeof BannerType.BENTO; carouselData: readonly BentoSlide[] }
  | { bannerType: typeof BannerType.HERO; carouselData: readonly HeroSlide[] };

interface BannerTexts {
  defaultBannerTitle: string;
  defaultBannerCtaLabel: string;
}

function getDefaultBentoBannerData(): BentoSlide[] {
  const { contentHost, insightsPage } = deploymentSettings.defaultBanner;
  const links = {
    sales: 'duradaze://discover',
    engagement: 'duradaze://web/service-webview',
    insights: insightsPage,
  };
  const bentoCards = Object.entries(links).map(([picture, link]) => ({
    message: '',
    imageURL: `${contentHost}/content/images/${picture}.jpg`,
    link,
  }));
  return [{ type: BentoCardType.HORIZONTAL, bentoCards }];
}

function getDefaultHeroBannerData(texts: BannerTexts): HeroSlide[] {
  return [{ title: texts.defaultBannerTitle, ctaLabel: texts.defaultBannerCtaLabel }];
}

function toTiles(offers: readonly OfferItem[] = []): BentoTile[] {
  return Object.values(OfferPlacementType).map((placement) => {
    const offer = offers.find(({ feedback }) => feedback?.placement === placement);
    if (!offer) return {};
    const { title = '', message = '', imageURL = '', primaryCta, feedback } = offer;
    return { title, message, imageURL, link: primaryCta?.link ?? '', feedback };
  });
}

function toHeroSlide({ title = '', message = '', primaryCta, imageURL, feedback }: OfferItem): HeroSlide {
  return { title, message, ctaLabel: primaryCta?.label, ctaLink: primaryCta?.link ?? '', imageURL, feedback };
}

/** Bento offers go before hero offers. */
export function chooseBannerType({ bento, hero }: Partial<HoldingOffersData>, fallbackType: BannerType) {
  if (bento?.length) return BannerType.BENTO;
  return hero?.length ? BannerType.HERO : fallbackType;
}

/** The slides for an answer; those of the fallback type stand in when it holds no offers. */
export function buildBanner(
  offers: Partial<HoldingOffersData>,
  options: { fallbackType: BannerType; texts: BannerTexts; introAnimation: boolean },
): Banner {
  const { fallbackType, texts, introAnimation } = options;
  const { bento = [], hero = [] } = offers;
  if (chooseBannerType(offers, fallbackType) === BannerType.BENTO) {
    const offered = bento.map((group) => ({ type: group.type, bentoCards: toTiles(group.offers) }));
    const slides = offered.length > 0 ? offered : getDefaultBentoBannerData();
    return {
      bannerType: BannerType.BENTO,
      carouselData: slides.map((slide) => ({ ...slide, introAnimation })),
    };
  }
  const offered = hero.flatMap((group) => group.offers ?? []).map(toHeroSlide);
  return {
    bannerType: BannerType.HERO,
    carouselData: hero.length > 0 ? offered : getDefaultHeroBannerData(texts),
  };
}
