/*
 * Builds the pre-login answer for Singapore: product categories, one group of banners, and links.
 * Product titles are listed by sub-category and flattened into one row per product. The row's
 * index then decides its benefits, tag, offer, picture and code, so adding or moving a title
 * changes those of the products after it. Everything is computed once, when the module loads.
 */
import { OFFER_LINK_MODULE, ProductModule } from '../records/preLoginRecords';
import { applicationPage, inExternalBrowser, inWebView, productPage, toSlug, webPage } from './links';
import { bannerPicture, cardPicture, tilePicture } from './pictures';
import { category, linkGroup, noteBenefit, tabs } from './preLoginParts';

/**
 * Two decimals are kept, so 1.5 reads 1.50.
 */
const rate = (topText: string, figure: number, bottomText?: string) => ({
  topText,
  middleItem: { suffix: '%', primary: figure.toFixed(2) },
  ...(bottomText && { bottomText }),
});

/**
 * The second benefit of an account, in bands that follow the order of the titles: savings are 0 to
 * 4, current accounts 5 to 7, deposits 8 to 11.
 */
function accountTerm(index: number) {
  if (index === 0) return { topText: 'Monthly fee', middleItem: { secondary: 'Waived for life' } };
  // Places 1 and 2 give S$100 and S$200.
  if (index < 3) return { topText: 'Open with', middleItem: { prefix: 'S$', primary: String(100 * index) } };
  // Places 3 to 7 give 15 to 35 transfers.
  if (index < 8) {
    return {
      topText: 'Free transfers',
      middleItem: { suffix: 'a month', primary: String(5 * index) },
      bottomText: 'to any bank',
    };
  }
  // Counting restarts at the first deposit: places 8 to 11 give 3, 6, 9 and 12 months.
  return { topText: 'Term', middleItem: { suffix: 'months', primary: String(3 * (index - 7)) } };
}

/**
 * The amount falls by 25 with each place, from S$300 at 0 to S$125 at 7. Place 8, the last travel
 * card, gets miles instead.
 */
const welcomeGift = (index: number) => ({
  topText: 'Welcome gift',
  middleItem:
    index === 8
      ? { suffix: 'miles', primary: '5,000' }
      : { prefix: 'S$', suffix: 'back', primary: String(300 - index * 25) },
});

/** The two benefits of a category's products, by their place in it. */
const BENEFITS = {
  // The rate falls from 3.85 to 1.65 over the twelve accounts. A much longer list would take it
  // below zero.
  casa: (index: number) => [rate('Interest of up to', 3.85 - index * 0.2, 'a year'), accountTerm(index)],
  // Places from 9 on are the debit cards, which earn nothing. Before them the rate falls from 6.00
  // to 2.00.
  card: (index: number) =>
    index >= 9
      ? [{ topText: 'Free withdrawals at ATMs worldwide' }, { topText: 'No annual fee, ever' }]
      : [rate('Earn up to', 6 - index * 0.5, 'on what you spend'), welcomeGift(index)],
  loan: (index: number) => [
    rate('Rates from', 2.88 + index, 'a year'),
    { topText: 'Repay over', middleItem: { suffix: 'years', primary: '1–5' } },
  ],
  // Four loans give 2.45 to 2.75 per cent, and lock-in periods that alternate between 2 and 3
  // years.
  mtge: (index: number) => [
    noteBenefit('First two years', `${(2.45 + index * 0.1).toFixed(2)}% a year`),
    noteBenefit('Lock-in period', `${(index % 2) + 2} years`),
  ],
  sme: () => [
    rate('Interest of up to', 1.5, 'a year'),
    { topText: 'Local transfers', middleItem: { suffix: 'free of charge' } },
  ],
};

const HIGH = { label: 'Popular', type: 'high' };
const MEDIUM = { label: 'New', type: 'medium' };

/** By a product's place in its category. */
const TAGS = [
  HIGH,
  undefined,
  MEDIUM,
  HIGH,
  undefined,
  HIGH,
  undefined,
  MEDIUM,
  undefined,
  undefined,
  undefined,
  { label: 'Online only', type: 'low' },
];

/**
 * Shared by the products that carry an offer. The first card gets a copy with an image, so this
 * object stays unchanged.
 */
const OFFER = {
  title: 'Limited offer',
  message: '<p>Apply by 30 June and receive <strong>S$150</strong> in cash.</p>',
};

/**
 * Turns a title and its place into a product. The slug of the title leads to both its page and its
 * application, so two equal titles would share them.
 */
function toItem(key: keyof typeof BENEFITS, subCategory: string, title: string, index: number) {
  const slug = toSlug(title);
  const application = `${applicationPage('sg', slug)}?channel=app`;
  // Loans are tagged whatever their place. A place without an entry in the table gives undefined,
  // and the product then has no tags key.
  const tag = key === 'loan' ? HIGH : TAGS[index];
  // The business account and the fourth mortgage go without a product code.
  const hasCode = key !== 'sme' && !(key === 'mtge' && index === 3);
  // The application address is encoded inside the link, so the preLogin parameter added after it
  // belongs to the app link and not to the page. Codes are numbered by the order of the keys in
  // BENEFITS: the third account gets 100 + 2 = 102 and the first card 200. Reordering those keys
  // would renumber the products. Mortgages use their slug instead.
  return {
    title,
    subCategory,
    module: key === 'mtge' ? ProductModule.Mortgage : ProductModule.Default,
    ...(key === 'card' && { titleImage: cardPicture(index) }),
    cardLevelCta: { title: 'Details', link: productPage('sg', slug) },
    pageLevelCta: {
      title: 'Apply Now',
      link: key === 'sme' ? application : `${inExternalBrowser(application)}&preLogin=1`,
      deeplink: key === 'loan' ? inWebView(application) : application,
    },
    ...(tag && { tags: [tag] }),
    benefits: BENEFITS[key](index),
    ...((index % 4 === 0 || key === 'loan') && {
      offer: key === 'card' && index === 0 ? { ...OFFER, image: tilePicture('gift', 1) } : OFFER,
    }),
    ...(hasCode && {
      productCode: key === 'mtge' ? slug : String((Object.keys(BENEFITS).indexOf(key) + 1) * 100 + index),
    }),
  };
}

/** `titles` lists the products under the name of each sub-category. */
function content(key: keyof typeof BENEFITS, titles: Record<string, string[]>) {
  // Flattening comes before numbering, so the index runs on across sub-categories: with five
  // savings accounts, the first current account is 5.
  const rows = Object.entries(titles).flatMap(([name, list]) => list.map((title) => ({ name, title })));
  // The tab keys and the sub-category of an item both come from toSlug on the same name, which is
  // what lets them be matched. The tab for all products comes first.
  return {
    subCategories: tabs({
      '*': 'All',
      ...Object.fromEntries(Object.keys(titles).map((name) => [toSlug(name), name])),
    }),
    items: rows.map(({ name, title }, index) => toItem(key, toSlug(name), title, index)),
  };
}

/**
 * Investments has no items, and replaces the usual route with a page in the external browser.
 */
const products = [
  category(
    'Accounts',
    'casa',
    'account',
    content('casa', {
      Savings: ['Bonus Saver', 'Everyday Saver', 'Young Saver', 'Wealth Saver', 'Online Saver'],
      Current: ['Salary Account', 'Cheque Account', 'Multi-Currency Account'],
      Deposits: ['Time Deposit', 'Green Deposit', 'US Dollar Deposit', 'Step-Up Deposit'],
    }),
  ),
  category(
    'Credit &\nDebit Cards',
    'card',
    'card',
    content('card', {
      Cashback: [
        'Everyday Cashback Card',
        'Online Cashback Card',
        'Dining Card',
        'Family Card',
        'Commuter Card',
      ],
      Travel: ['Voyager Infinite Card', 'Voyager Card', 'Horizon Card', 'Weekender Card'],
      Debit: ['Private Debit Card', 'Multi-Currency Debit Card'],
    }),
  ),
  category(
    'Loans',
    'loan',
    'loan',
    content('loan', { Personal: ['Personal Loan'], Consolidation: ['Debt Consolidation Plan'] }),
  ),
  category('Investments', 'inv', 'invest', {
    categoryRedirectRoute: inExternalBrowser(webPage('services/investing')),
  }),
  category(
    'Mortgages',
    'mtge',
    'home',
    content('mtge', {
      'Home Loans': [
        'Fixed-Rate Home Loan',
        'Floating-Rate Home Loan',
        'Green Home Loan',
        'Offset Home Loan',
      ],
    }),
  ),
  category('Business', 'sme', 'business', content('sme', { Accounts: ['Business Account'] })),
];

/**
 * URLSearchParams encodes the values, so whole addresses, even app links with parameters of their
 * own, fit in one parameter.
 */
const productDetails = (slug: string, pdpTitle: string, more: Record<string, string>) =>
  `duradaze://product-details?${new URLSearchParams({ pdpUrl: productPage('sg', slug), pdpTitle, ...more })}`;

/**
 * The order matters: rank, campaign name and interaction id are all taken from it below. The links
 * differ in kind, between product details, an external page and a pre-login route.
 */
const BANNERS = [
  {
    image: bannerPicture('Savings that do good', 'The Green Deposit funds clean energy', 'insurance', 1),
    link: productDetails('green-deposit', 'Green Deposit', {
      ssoUrl: applicationPage('sg', 'green-deposit'),
      ctaLabel: 'Open a deposit',
    }),
  },
  {
    image: bannerPicture('Go further', 'Up to 30,000 miles with the Voyager Card', 'card', 0),
    link: productDetails('voyager-card', 'Voyager Card', {
      ssoUrl: inExternalBrowser(applicationPage('sg', 'voyager-card')),
    }),
  },
  {
    image: bannerPicture('Bring a friend', 'A reward for each of you', 'gift', 2),
    link: inExternalBrowser(webPage('services/refer-a-friend')),
  },
  {
    image: bannerPicture('A home of your own', 'Fixed rates from 2.45% a year', 'home', 4),
    link: `duradaze://pre-login/product-detail?${new URLSearchParams({
      url: productPage('sg', 'fixed-rate-home-loan'),
      ctaLink: applicationPage('sg', 'fixed-rate-home-loan'),
    })}`,
  },
];

/**
 * Ranks start at 1. The first three banners get SGDISC01 to SGDISC03, and the fourth has no
 * interaction id.
 */
const banners = BANNERS.map((banner, index) => ({
  ...banner,
  feedback: {
    name: `Campaigns${index + 1}`,
    group: 'Campaigns',
    ...(index < 3 && { interactionId: `SGDISC0${index + 1}` }),
    issue: 'Acquisition',
    placement: 'PreLoginDiscover',
    rank: index + 1,
  },
}));

/**
 * The names become the keys of an object, so a repeated name within a group would collapse into
 * one link.
 */
const services = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, inExternalBrowser(webPage(`services/${toSlug(name)}`))]));

export const sgCatalogue = {
  products,
  offers: [{ title: 'Featured', module: OFFER_LINK_MODULE.BENEFIT_CARD, items: banners }],
  links: [
    linkGroup('Privileges', services('Dining and travel offers', 'Rewards catalogue', 'Refer a friend')),
    linkGroup('Insights', services('Market outlook', 'Planning for retirement')),
  ],
};
