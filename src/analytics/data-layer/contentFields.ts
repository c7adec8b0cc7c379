/*
 * Turns the event's data on products, links, filters, errors, searches, banners and the like into
 * parts of the record. The builders don't call each other: the layout lists them, and the caller
 * merges their results in order, so undefined adds nothing. Where a builder has a twin for the
 * CEDDL layout, both read the same data but write it under other names or at another depth. The
 * event's name decides in some of them which fields are added.
 */
import { DEFAULT_CTA_TYPE, Events } from '../AnalyticsConstants';
import { type Fields, firstFilled, isRecord, pick, pickFilled, toRecords } from '../fields';
import type { Builder } from './TrackedEvent';

const FUND = ['fundName', 'fundCode'];
const BANNER = [
  'bannerType',
  'bannerID',
  'bannerRank',
  'bannerInteractionID',
  'bannerSource',
  'bannerCategory',
  'bannerPlacement',
  'destinationURL',
];
/**
 * The events whose products also carry their productFields in the CEDDL layout.
 */
const PRODUCT_FIELD_EVENTS: readonly string[] = [Events.CTA_CLICK, Events.FORM_START, Events.FORM_STEP];

const isFilledList = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

/** A list in the record for a list in the event; an empty one is left out. */
const mapList = (list: unknown, convert: (element: Fields) => Fields): Fields[] | undefined =>
  isFilledList(list) ? toRecords(list).map(convert) : undefined;

export const setEventName: Builder = ({ eventName }) => ({ event: eventName });

/**
 * A product's name, id and categories lie under productInfo here, while the CEDDL twin writes them
 * flat. The fund fields are added only when they are filled.
 */
export const setProducts: Builder = ({ data }) => {
  const product = mapList(data.productDetails, (element) => ({
    productInfo: {
      ...pick(element, ['productName', 'productID', 'productCategory', 'productSubcategory']),
      ...pickFilled(element, FUND),
    },
  }));
  return product && { product };
};

/**
 * What a product carries depends on the event: a submit adds the reference number and the status
 * of the application, and the events of PRODUCT_FIELD_EVENTS add the filled product fields. A
 * productCategory goes before a subProduct1 of the same element, and productSubcategory before
 * subProduct2.
 */
export const setProductsUsingCEDDL: Builder = ({ eventName, data }) => {
  const products = mapList(data.productDetails, (element) => ({
    productName: element.productName,
    ...pickFilled(element, FUND),
    subProduct1: firstFilled(element.productCategory, element.subProduct1),
    subProduct2: firstFilled(element.productSubcategory, element.subProduct2),
    ...(eventName === Events.FORM_SUBMIT &&
      pick(element, ['applicationReferenceNo', 'applicationSubmissionStatus'])),
    ...(PRODUCT_FIELD_EVENTS.includes(eventName) &&
      isFilledList(element.productFields) && { productFields: readProductFields(element.productFields) }),
  }));
  return products && { products };
};

/** Here a zero is a value. */
const readProductFields = (fields: unknown[]): Fields[] =>
  toRecords(fields)
    .map(({ formFieldName, formFieldValue }) => ({
      formFieldName,
      formFieldValue: String(formFieldValue ?? ''),
    }))
    .filter(({ formFieldValue }) => formFieldValue);

/**
 * The text of the link decides: without it no link is recorded, even if a position or type is
 * given. A missing type becomes DEFAULT_CTA_TYPE.
 */
export const setCustomLink: Builder = ({ data }) =>
  data.customLinkText
    ? {
        customLinkClick: {
          ...pick(data, ['customLinkText', 'customLinkPosition']),
          customLinkType: data.customLinkType || DEFAULT_CTA_TYPE,
          ...pickFilled(data, ['widgetProductName']),
        },
      }
    : undefined;

/**
 * These fields have no object of their own: they are merged into the top level of the record, so a
 * later builder of the layout that writes ctaName, ctaPosition or ctaType would replace them.
 */
export const setCustomLinkUsingCEDDL: Builder = ({ data }) =>
  data.customLinkText
    ? {
        ctaName: data.customLinkText,
        ctaPosition: data.customLinkPosition,
        ctaType: data.customLinkType || DEFAULT_CTA_TYPE,
        ...pickFilled(data, ['widgetProductName']),
      }
    : undefined;

/**
 * The list is tested before its entries are filtered. If it has entries but none with a
 * filterValue, the record gets an empty customFilter, not a missing one.
 */
export const setFilters: Builder = ({ data }) =>
  isFilledList(data.filterFields)
    ? {
        customFilter: toRecords(data.filterFields)
          .filter(({ filterValue }) => filterValue)
          .map((field) => pick(field, ['filterTitle', 'filterValue'])),
      }
    : undefined;

/**
 * Entries without a description are dropped, and the code alone doesn't save them. The errorField
 * is told only for FORM_ERROR, though other events may carry errorDetails as well.
 */
export const setError: Builder = ({ eventName, data }) =>
  isFilledList(data.errorDetails)
    ? {
        error: toRecords(data.errorDetails)
          .filter(({ errorDescription }) => errorDescription)
          .map((error) => ({
            errorCode: error.errorCode,
            ...(eventName === Events.FORM_ERROR && pick(error, ['errorField'])),
            errorDescription: error.errorDescription,
            ...pickFilled(error, ['errorType']),
          })),
      }
    : undefined;

export const setCalculator: Builder = ({ data }) => {
  // Fields without the calculator's name are not recorded. With a name but no fields, only the
  // name is written.
  if (!data.calculatorName) return undefined;
  const fields = mapList(data.calculatorFields, (field) => pick(field, ['formFieldValue', 'formFieldName']));
  return { calculator: { name: data.calculatorName, ...(fields && { fields }) } };
};

export const setPayee: Builder = ({ data }) =>
  data.payeeAction ? { payee: { action: data.payeeAction } } : undefined;

export const setFundInfo: Builder = ({ data, context }) => {
  // Both the market's switch, which must be exactly `Y`, and a currency are needed, since amounts
  // mean nothing without one.
  if (context.enablePurchaseEvent !== 'Y' || !data.currencyCode) return undefined;
  const names = ['fundsSold', 'fundsBought', 'sellingAmount', 'purchaseAmount'];
  // Amounts that arrive as texts become numbers, and a missing one becomes null, so the record has
  // all four keys. A sale of `250.50` alone gives sellingAmount 250.5 and null for the other
  // three.
  const amounts = names.map((name) => [name, data[name] ? Number(data[name]) : null]);
  return { fundInfo: { ...Object.fromEntries(amounts), currencyCode: data.currencyCode } };
};

/**
 * A search and a click on one of its results share the keyword and the number of results; the
 * click adds the title and the rank. Other events get no search, even if their data has a keyword.
 */
export const setSearch: Builder = ({ eventName, data }) => {
  const found = pick(data, ['keyword', 'numberOfResults']);
  if (eventName === Events.SITE_SEARCH) return { search: found };
  if (eventName !== Events.SEARCH_RESULT_CLICK_THROUGH) return undefined;
  return { search: { ...found, ...pick(data, ['clickedTitle', 'searchRank']) } };
};

/**
 * An element whose bannerInfo isn't a record still gives an entry, so the list keeps its length
 * and order.
 */
export const setBanner: Builder = ({ data }) =>
  data.banner
    ? {
        banner: toRecords(data.banner).map(({ bannerInfo }) => ({
          bannerInfo: pick(isRecord(bannerInfo) ? bannerInfo : {}, BANNER),
        })),
      }
    : undefined;

/**
 * The keys of customData land at the top level of the record. The default layout runs this builder
 * after those of the page and the event name, so a key such as `page` in customData replaces
 * theirs whole.
 */
export const setCustomData: Builder = ({ data }) => (isRecord(data.customData) ? data.customData : undefined);

export const setMediaInfo: Builder = ({ data }) => pickFilled(data, ['mediaInfo']);

export const setArticle: Builder = ({ data }) =>
  data.articleInfo ? { article: { articleInfo: data.articleInfo } } : undefined;
