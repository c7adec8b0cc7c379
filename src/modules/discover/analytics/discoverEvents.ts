import { z } from 'zod';
import { Events } from '@/analytics/AnalyticsConstants';
import type { AnalyticsEventData } from '@/analytics/AnalyticsContext';
import { type DiscoverProduct, productSchema } from '../records/postLoginRecords';
import { optional, optionalText } from '../records/wireFields';

export const ScreenNames = {
  CATEGORY_LIST_SCREEN: 'category-list-screen',
  DISCOVER_LANDING_SCREEN: 'discover-landing-screen',
} as const;

/** Where every Apply Now button stands. */
export const CTA_POSITION = 'middle bottom';

/** The screens' own records, and what the bank's pages send in a message. With a `ctaName` it tells of a click. */
export const analyticsInputSchema = z.object({
  pageName: optionalText,
  /** The screen on which a control was tapped. */
  page: optionalText,
  product: optional(productSchema),
  ctaName: optionalText,
  ctaPosition: optionalText,
  ctaType: optionalText,
  pageType: optionalText,
  segment: optionalText,
  contextPosition: optionalText,
  primaryCategory: optionalText,
  subCategory: optionalText,
});

export type DiscoverAnalyticsInput = z.output<typeof analyticsInputSchema>;

interface DiscoverReport {
  /** What the phone app's analytics hears first: where an application began. */
  entryPoint?: string;
  events: AnalyticsEventData[];
}

const toCategoryText = (name: string | undefined) => name?.toLowerCase().replaceAll(' ', '-') || undefined;

const withoutAbsent = (event: AnalyticsEventData): AnalyticsEventData =>
  Object.fromEntries(Object.entries(event).filter(([, value]) => value !== undefined));

const toProductDetails = (product: DiscoverProduct | undefined) => [
  product
    ? {
        productName: product.product,
        productID: product['product-code'],
        productCategory: product['product-category'],
        productSubcategory: product['product-sub-category'],
      }
    : {},
];

function describePageViews(input: DiscoverAnalyticsInput): DiscoverReport {
  const { pageName, page, product, pageType, segment } = input;
  const events: AnalyticsEventData[] = [];
  if (pageName) {
    events.push({
      eventName: Events.PAGE_VIEW,
      screenName: pageName,
      primaryCategory: toCategoryText(input.primaryCategory),
      subCategory1: toCategoryText(input.subCategory),
    });
  }
  if (page === ScreenNames.CATEGORY_LIST_SCREEN && product?.product) {
    const productDetails = toProductDetails(product);
    events.push({ eventName: Events.PAGE_VIEW, screenName: page, pageType, segment, productDetails });
  }
  return { events };
}

function describeClick(input: DiscoverAnalyticsInput, fromApplyNow: boolean): DiscoverReport {
  const { ctaName, product, segment } = input;
  const actionTitle = product?.product ? product.cta?.title : undefined;
  const applied = fromApplyNow && actionTitle ? product : undefined;
  const screenName = applied ? applied.product : input.page;
  const productDetails = toProductDetails(product);
  const categories = {
    primaryCategory: toCategoryText(input.primaryCategory) ?? 'na',
    subCategory1: toCategoryText(input.subCategory) ?? 'na',
  };

  const popup = {
    eventName: Events.POPUP_VIEWED,
    popupName: ctaName,
    segment,
    productDetails,
    ...categories,
  };
  const click = {
    eventName: Events.CTA_CLICK,
    customLinkText: applied ? actionTitle : ctaName,
    customLinkPosition: fromApplyNow ? CTA_POSITION : input.ctaPosition,
    screenName,
    customLinkType: input.ctaType,
    widgetProductName: input.contextPosition,
    ...(product && { productDetails }),
    ...(screenName !== ScreenNames.DISCOVER_LANDING_SCREEN && categories),
    ...(fromApplyNow && product?.title && { popupName: product.title }),
  };
  return {
    entryPoint:
      applied?.['product-category'] &&
      `web_discover_${applied['product-category']}_${applied.product}_applynow`,
    events: actionTitle && !fromApplyNow ? [popup, click] : [click],
  };
}

/** What analytics is told of a page view or a click, in order. */
export function describeForAnalytics(input: DiscoverAnalyticsInput, fromApplyNow = false): DiscoverReport {
  const report = input.ctaName ? describeClick(input, fromApplyNow) : describePageViews(input);
  return { ...report, events: report.events.map(withoutAbsent) };
}
