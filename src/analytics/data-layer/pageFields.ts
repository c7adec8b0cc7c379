/*
 * Describes the page on which an event happened, in three shapes: for the default layout, for the
 * CEDDL layout and for a view told to Adobe Target. The default and the Target shape start from
 * the same description and add to its pageInfo, the one a load time, the other the view's fields.
 * The CEDDL shape composes its own page name, in another order. Values of the event go before
 * those of the context where both are asked.
 */
import { Events, LibDetailsEnum, PAGE_LOAD_TIME_EVENTS } from '../AnalyticsConstants';
import { type Fields, firstFilled, pick, pickFilled, toRecords } from '../fields';
import { host } from '../hostGlobals';
import type { Builder, TrackedEvent } from './TrackedEvent';

/** The tag manager's names of its environments, and ours. */
const LIB_DETAILS: Readonly<Record<string, string>> = {
  development: LibDetailsEnum.DEV,
  staging: LibDetailsEnum.STAGE,
  production: LibDetailsEnum.PRODUCTION,
};

/**
 * For these events the CEDDL layout gives the page type as `form`, whatever the event or the
 * context says.
 */
const FORM_PAGE_EVENTS: readonly string[] = [
  Events.FORM_STEP,
  Events.FORM_SUBMIT,
  Events.FORM_ABANDON,
  Events.FORM_ERROR,
];

const CATEGORY = ['primaryCategory', 'subCategory1', 'subCategory2'];

/**
 * The closing `na` keeps a place in the page name filled, so that the parts after it don't move.
 */
const orNa = (...values: unknown[]) => firstFilled(...values, 'na');

function readLibDetails(context: Fields): unknown {
  // The tag manager's own stage decides when it is one of the three known names. Otherwise, also
  // before the tag manager is there, the context's value is used, and `DEV` last.
  return LIB_DETAILS[host._satellite?.environment?.stage ?? ''] ?? firstFilled(context.libDetails, 'DEV');
}

function describePage({ data, context }: TrackedEvent) {
  // Only the first product names the page. The empty default makes an event without products read
  // as one whose product has no fields.
  const [product = {}] = toRecords(data.productDetails);
  // Nine parts in a fixed order. Country `SG`, language `en` and screen `home`, with nothing else
  // known, give `SG:en:na:na:na:na:na:na:home`. The first two and the last have no `na`: join
  // writes an undefined one as an empty text.
  const pageName = [
    context.country,
    context.language,
    orNa(data.segment, context.segment),
    orNa(data.pageType, context.pageType),
    orNa(data.primaryCategory),
    orNa(data.subCategory1),
    orNa(product.productName),
    orNa(data.formName),
    data.screenName,
  ];
  return {
    pageInfo: {
      pageName: pageName.join(':'),
      buildDetails: host.cordova ? context.appVersion : context.webBuildDetails,
      libDetails: readLibDetails(context),
      pageType: orNa(data.pageType, context.pageType),
    },
    category: pick(data, CATEGORY),
    attributes: {
      country: context.country,
      language: context.language,
      platform: context.webPlatform,
      ...pickFilled(data, ['pfm']),
    },
  };
}

function readLoadTime({ eventName, data, context, startTime }: TrackedEvent): Fields {
  if (context.disablePageLoadTime === 'Y' || !PAGE_LOAD_TIME_EVENTS.includes(eventName)) return {};
  // The event's own time wins. Otherwise it is measured while the record is built, so a delayed
  // push doesn't lengthen it: a start at 1200 and a clock at 3450.5 give the text `2250.50`.
  return { pageLoadTime: data.pageLoadTime || (performance.now() - startTime).toFixed(2) };
}

export const setPageDetails: Builder = (event) => {
  const page = describePage(event);
  return { page: { ...page, pageInfo: { ...page.pageInfo, ...readLoadTime(event) } } };
};

/** What Adobe Target learns of a view. */
export const setAtPageInfo: Builder = (event) => {
  // The Target layout has this one builder, so the event's name, which setEventName writes in the
  // other layouts, has to be written here.
  const page = describePage(event);
  const view = pick(event.data, ['viewName', 'primaryCategory', 'subCategory1']);
  return { event: event.eventName, page: { ...page, pageInfo: { ...page.pageInfo, ...view } } };
};

export const setPageDetailsUsingCEDDL: Builder = ({ eventName, data, context }) => {
  const [product = {}] = toRecords(data.productDetails);
  // Unlike the default name, this one has the platform in third place and no page type, and the
  // first product's categories go before those of the page.
  const pageName = [
    context.country,
    context.language,
    orNa(context.webPlatform),
    orNa(data.segment, context.segment),
    orNa(product.productCategory, data.primaryCategory),
    orNa(product.productSubcategory, data.subCategory1),
    orNa(product.productName),
    orNa(data.formName),
    data.screenName,
  ];
  // In the phone app the build details are two texts joined without a separator: `B7` and `2.1`
  // give `B72.1`, and a missing one counts as empty.
  return {
    page: {
      pageInfo: {
        pageName: pageName.join(':'),
        buildDetails: host.cordova
          ? `${context.appBuildDetails ?? ''}${context.appVersion ?? ''}`
          : context.webBuildDetails,
        libDetails: readLibDetails(context),
        pageType: FORM_PAGE_EVENTS.includes(eventName) ? 'form' : orNa(data.pageType, context.pageType),
      },
      category: pick(data, CATEGORY),
      attributes: {
        country: context.country,
        currency: context.currency,
        language: context.language,
        platform: context.webPlatform,
        ...pickFilled(data, ['pfm']),
      },
    },
  };
};
