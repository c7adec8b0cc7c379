import { expect, test } from 'vitest';
import { productSchema } from '../records/postLoginRecords';
import { describeForAnalytics } from './discoverEvents';
import { createProductCtaPayload } from './payloads';

const saver = productSchema.parse({
  product: 'saver',
  title: 'Saver',
  cta: { title: 'Open it' },
  'product-code': '101',
  'product-category': 'CASA',
});
const productDetails = [
  { productName: 'saver', productID: '101', productCategory: 'CASA', productSubcategory: '' },
];
const LIST = 'category-list-screen';
const categories = { primaryCategory: 'credit--card', subCategory1: 'na' };
const click = {
  eventName: 'ctaClick',
  customLinkText: 'Saver',
  screenName: LIST,
  productDetails,
  ...categories,
};
const tap = { ...click, customLinkType: 'link', customLinkPosition: 'left top' };
const applied = {
  ...click,
  customLinkType: 'button',
  customLinkPosition: 'middle bottom',
  popupName: 'Saver',
};

test.each([
  [
    'a tap is a view of the pop-up, then a click',
    saver,
    false,
    {
      events: [
        { eventName: 'popupViewed', popupName: 'Saver', segment: 'retail', productDetails, ...categories },
        tap,
      ],
    },
  ],
  ['a product without a button has no pop-up', { ...saver, cta: undefined }, false, { events: [tap] }],
  [
    'a product without a title counts as page views',
    { ...saver, title: '' },
    false,
    {
      events: [
        { eventName: 'pageView', screenName: LIST, primaryCategory: 'credit--card' },
        { eventName: 'pageView', screenName: LIST, segment: 'retail', productDetails },
      ],
    },
  ],
  [
    'an application names its entry point and is a click on the product’s own screen',
    saver,
    true,
    {
      entryPoint: 'web_discover_CASA_saver_applynow',
      events: [{ ...applied, customLinkText: 'Open it', screenName: 'saver' }],
    },
  ],
  [
    'an application without a button stays on the list',
    { ...saver, cta: undefined },
    true,
    { events: [applied] },
  ],
])('%s', (_, item, fromApplyNow, expected) => {
  const input = createProductCtaPayload({
    item,
    fromApplyNow,
    productPosition: 'left top',
    primaryCategory: 'Credit  Card',
  });
  expect(describeForAnalytics(input, fromApplyNow)).toEqual(expected);
});

test('a click on the landing carries no categories, and no field without a value', () => {
  const page = 'discover-landing-screen';
  expect(describeForAnalytics({ page, ctaName: 'Cards', primaryCategory: 'Cards' }).events).toStrictEqual([
    { eventName: 'ctaClick', customLinkText: 'Cards', screenName: page },
  ]);
});
