import type { DiscoverProduct } from '../records/postLoginRecords';
import type { Banner } from '../records/preLoginRecords';
import { type DiscoverAnalyticsInput, ScreenNames } from './discoverEvents';

interface ProductCta extends Pick<DiscoverAnalyticsInput, 'primaryCategory' | 'subCategory'> {
  item: DiscoverProduct;
  productPosition?: string;
  fromApplyNow: boolean;
}

/** A tap on a product's card, or on the button of its page. */
export function createProductCtaPayload({
  item,
  productPosition = '',
  fromApplyNow,
  ...categories
}: ProductCta): DiscoverAnalyticsInput {
  return {
    page: ScreenNames.CATEGORY_LIST_SCREEN,
    pageName: ScreenNames.CATEGORY_LIST_SCREEN,
    segment: 'retail',
    ctaType: fromApplyNow ? 'button' : 'link',
    ctaPosition: productPosition,
    ctaName: item.title || undefined,
    product: item,
    ...categories,
  };
}

export const generateCategoryCardAnalyticsId = (route: string) =>
  `category_card_${route.replaceAll('/', '_')}`;

export const buildBannerInfo = ({ feedback, link }: Banner) => ({
  ...(feedback && {
    bannerType: feedback.group,
    bannerID: feedback.interactionId,
    bannerRank: feedback.rank,
    bannerInteractionID: feedback.interactionId,
    bannerSource: feedback.interactionId,
    bannerCategory: feedback.issue,
    bannerPlacement: feedback.placement,
  }),
  destinationURL: link,
});
