/*
 * Builds the mock answers of the Indian market: products with their categories, offer links and
 * widgets. Each compact row is expanded into a full product, with helpers working out its
 * benefits, application address and code. Much of this depends on the row's index, so inserting or
 * moving a row changes the codes, addresses and pictures of others. The offer links and widgets
 * are written out directly and do not use the rows.
 */
import { applicationPage, INVEST_TAB, inWebView, productPage, toSlug } from './links';
import { cardPicture, stripPicture, widgetPicture } from './pictures';
import { bannerFields, category, offerLinks, singleActionFields } from './postLoginParts';

/** Benefits are written "label:value|label:value". */
type Row = [category: string, subCategory: string, title: string, benefits: string, tag?: string];

/**
 * Append new rows with care, as position decides much of the result. The last row has no group, so
 * it gets no description, benefits or picture.
 */
const ROWS: Row[] = [
  ['CASA', 'SAV', 'Premier Savings (sample)', 'Interest:4.00%|Monthly fee:None', 'high:Most chosen'],
  ['CASA', 'SAV', 'Premier Savings', 'Interest:4.00%|Fee:None|Limit:₹5 lakh|Cheques:Free'],
  ['CASA', 'SAV', 'Family Savings', 'Interest:3.75%|Members:Up to 6|Fee:None|Cards:'],
  ['CASA', 'SAV', 'Everyday Savings', 'Earn up to:3.5%', 'low:New'],
  ['CASA', 'SAL', 'Salary Account', 'Interest:3.50%|Minimum:₹0|ATM:Free'],
  ['CASA', 'SAL', 'Executive Salary Account', 'Interest:3.75%|Minimum:₹0|Lounge:4 visits'],
  ['CASA', 'CUR', 'Business Current Account', 'Transfers:Free|Overdraft:₹25 lakh|Cheques:Free'],
  ['CASA', 'CUR', 'Professional Current Account', 'Transfers:Free|Overdraft:₹10 lakh'],
  ['CASA', 'DEP', 'Green Deposit', 'Earn up to:7.1%', 'medium:Sustainable'],
  ['CASA', 'DEP', 'Fixed Deposit', 'Interest:7.25%|Term:1 to 5 years', 'high:Best rate'],
  ['CASA', 'DEP', 'Recurring Deposit', 'Interest:6.80%|From:₹1,000 a month'],
  ['CASA', 'DEP', 'Foreign Currency Deposit', ':Eight currencies'],
  ['CARD', 'TRV', 'Voyager Infinite Card', ':5× miles|:Lounges|:No FX fee', 'high:Welcome gift'],
  ['CARD', 'TRV', 'Voyager Card', ':3× miles|:Lounges|:Insured'],
  ['CARD', 'TRV', 'Horizon Travel Card', ':2× miles|:Insured'],
  ['CARD', 'REW', 'Signature Rewards Card', ':5× points|:Dining|:Golf'],
  ['CARD', 'REW', 'Platinum Rewards Card', ':3× points|:Dining|:Cinema', 'low:First year free'],
  ['CARD', 'REW', 'Classic Rewards Card', ':2× points|:No annual fee'],
  ['CARD', 'CSH', 'Everyday Cashback Card', ':2% back|:Fuel|:Groceries'],
  ['CARD', 'CSH', 'Online Cashback Card', ':5% back|:Shopping|:Streaming'],
  ['CARD', 'CSH', 'Fuel Cashback Card', ':4% back|:No surcharge'],
  ['CARD', 'DBT', 'Private Debit Card', ':Free ATMs|:Lounges|:Insured'],
  ['CARD', 'DBT', 'Platinum Debit Card', ':Free ATMs|:1% back|:Insured'],
  ['CARD', 'DBT', 'Multi-Currency Debit Card', ':12 currencies|:No FX fee'],
  ['LOAN', 'PER', 'Personal Loan', 'Rates from:9.9%', 'low:Decision in a day'],
  ['LOAN', 'SEC', 'Loan against Securities', ':From 9%|:No EMI|:Flexible'],
  ['MTGE', 'HOM', 'Home Loan', 'From:8.40%|Term:30 years|Up to:90%'],
  ['MTGE', 'HOM', 'Offset Home Loan', 'From:8.65%|Term:25 years'],
  ['MTGE', 'HOM', 'Loan against Property', 'Rates from:9.2%'],
  ['INV', 'FND', 'Mutual Funds', 'Funds:2,000|From:₹500'],
  ['INV', 'BND', 'Bonds', 'Yield:7.4%|From:₹1 lakh'],
  ['INV', 'EQT', 'Equities', 'Markets:12|Brokerage:0.2%'],
  ['INV', 'PMS', 'Managed Portfolios', 'Strategies:6'],
  ['', '', 'Safe Deposit Locker', ''],
];

/**
 * Keyed by a row's group; a group without an entry gets an empty description.
 */
const DESCRIPTIONS: Record<string, string> = {
  CASA: 'Keep your money within reach while it earns for you.',
  CARD: 'Rewards on everything you spend, at home and abroad.',
  LOAN: 'Borrow for your plans and repay at your own pace.',
  MTGE: 'Finance the home you want, with an adviser at your side.',
  INV: 'Grow your wealth with the guidance of our specialists.',
};

/** Of every five products, one's first benefit is described in markup, and one's not at all. */
function toBenefits(benefits: string, productIndex: number) {
  // Remainder 0 picks the markup, 1 the empty string, and 2 to 4 fall outside the array and give
  // undefined. The ?? below replaces only undefined, so the empty description survives.
  const firstDescription = ['Rates may change.<sup>1</sup>', ''][productIndex % 5];
  return benefits.split('|').map((benefit, index) => {
    // ':Lounges' gives an empty label and 'Cards:' an empty value. Text after a second colon would
    // be dropped, so a value cannot contain one.
    const [label, value] = benefit.split(':');
    // Only the first benefit can differ; later ones take the standard sentence.
    const description =
      (index === 0 ? firstDescription : undefined) ?? 'Subject to the terms of the product.';
    return { label, value, description };
  });
}

/** Most applications are a journey on the same host; some are on the web site, some in a web view. */
function toApplyAddress(group: string, slug: string, index: number): string {
  // Tested before the index, because the investment rows also lie past 24 and would otherwise
  // become web view links.
  if (group === 'INV') return applicationPage('in', slug);
  // Catches the loans, the mortgages and the locker, which follow the accounts and cards in the
  // table.
  if (index >= 24) return inWebView(applicationPage('in', slug));
  return `/apply/journey?product=${slug}&campaign=discover&aggregator=app`;
}

/**
 * Three positions have fixed codes and the rest get 100 plus the index. Index 4 gives 104, the
 * same as the fixed code of index 5.
 */
function toCode(group: string, index: number): string {
  // Comes first so that mortgages and investments stay without a code instead of getting one from
  // their index.
  if (group === 'MTGE' || group === 'INV') return '';
  // The two salary accounts share theirs.
  return { 0: 'SAMPLE', 5: '104', 12: '11012' }[index] ?? String(100 + index);
}

/**
 * Expands a row into the full record. The index passed to the helpers is the row's place in the
 * whole table, not within its group.
 */
const products = ROWS.map(([group, subCategory, title, benefits, tag], index) => {
  // With the suffix removed, the first two rows share a slug and so a product page, yet their
  // codes differ: SAMPLE and 101.
  const slug = toSlug(title.replace(' (sample)', ''));
  // 'high:Most chosen' gives the type high and the label Most chosen. Without a tag both are
  // undefined, and the tags list is left empty.
  const [type, label] = tag?.split(':') ?? [];
  // Deposits belong to the CASA group, so they are excluded by sub-category. This is separate from
  // the banner, which depends on the index alone: Fixed Deposit, at 9, has a banner but no product
  // picture, and Fuel Cashback Card, at 20, the reverse.
  const hasPicture = group !== '' && group !== 'INV' && subCategory !== 'DEP';
  return {
    product: slug,
    title,
    description: DESCRIPTIONS[group] ?? '',
    benefits: benefits ? toBenefits(benefits, index) : [],
    tags: tag ? [{ label, type }] : [],
    cta: { title: 'Apply Now', url: toApplyAddress(group, slug, index) },
    'product-category': group,
    'product-sub-category': subCategory,
    'product-code': toCode(group, index),
    'product-url': productPage('in', slug),
    'product-image': hasPicture ? cardPicture(index) : '',
    'product-image-orientation': 'landscape',
    'banner-image': index < 20 ? cardPicture(index) : '',
  };
});

/**
 * The sub-category keys repeat those in the rows and must stay in step with them. No row belongs
 * to INS, so Insurance is a category without products here.
 */
export const inProducts = {
  products,
  categories: [
    category('Accounts & Deposits', 'casa', 'CASA', 'account', {
      SAV: 'Savings',
      SAL: 'Salary',
      CUR: 'Current',
      DEP: 'Deposits',
    }),
    category('Cards', 'card', 'CARD', 'card', {
      TRV: 'Travel',
      REW: 'Rewards',
      CSH: 'Cashback',
      DBT: 'Debit',
    }),
    category('Loans', 'loan', 'LOAN', 'loan', { PER: 'Personal', SEC: 'Secured' }),
    category('Investments', 'inv', INVEST_TAB, 'invest', {
      FND: 'Funds',
      BND: 'Bonds',
      EQT: 'Equities',
      PMS: 'Portfolios',
    }),
    category('Insurance', 'ins', 'INS', 'insurance', {}),
    category('Mortgages', 'mtge', 'MTGE', 'home', { HOM: 'Home Loans' }),
  ],
};

/**
 * The middle strings are keys of offerLinkIconMap, so a changed spelling there would turn the icon
 * into a picture's address.
 */
export const inOfferLinks = offerLinks('More from your bank', [
  ['Find a branch', 'Discover_StaticLink_Branch', 'Find a branch'],
  ['Banking abroad', 'Discover_StaticLink_InternationalTravel', 'Banking abroad'],
  ['Update your documents', 'Discover_StaticLink_IDCard', 'Update your documents'],
]);

/**
 * The first text carries the markers that formatDesc splits on, so ₹500 comes out highlighted. The
 * second widget's link holds a product page and an application page as query parameters, both for
 * the same deposit.
 */
export const inWidgets = {
  placeholder: 'discover',
  offers: [
    {
      title: 'Put idle cash to work',
      imageURL: widgetPicture,
      fields: singleActionFields(
        'Invest every month, from {boldClassOpen}₹500{boldClassclose}, in funds chosen by our specialists.',
      ),
      clickThroughURL: INVEST_TAB,
      clickThroughURL2: '',
    },
    {
      title: 'Green Deposit',
      imageURL: stripPicture('Savings that do some good', 'The Green Deposit funds clean energy'),
      fields: bannerFields('Savings that do some good'),
      clickThroughURL: `duradaze://landing/discover?pdpUrl=${productPage('in', 'green-deposit')}&ssoUrl=${applicationPage('in', 'green-deposit')}`,
      clickThroughURL2: '',
    },
  ],
};
