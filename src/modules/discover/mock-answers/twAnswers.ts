/*
 * Holds the post-login answers for Taiwan: products with their categories, service links and
 * widgets. Products are written as compact strings, grouped in families that share a category and
 * a description. They are flattened into one list and split into fields there. The place in that
 * list settles tag, picture and code, so the order of the families matters.
 */
import { applicationPage, INVEST_TAB, productPage, webPage } from './links';
import { cardPicture, stripPicture, widgetPicture } from './pictures';
import { bannerFields, category, offerLinks, singleActionFields } from './postLoginParts';

/** A sub-category with its products, each written "slug:title" or, with a rate, "slug:title:rate". */
type Family = [category: string, subCategory: string, description: string, products: string[]];

/**
 * The order sets the rates below, from the highest to the lowest.
 */
const CURRENCIES = { usd: '美元', eur: '歐元', aud: '澳幣', jpy: '日圓', cny: '人民幣', gbp: '英鎊' };

/**
 * Writes one row per currency, each 0.4 lower than the one before. With a best rate of 4.2 the
 * first is usd-deposit:美元定存:4.2 and the last ends in 2.2. Without a rate the third part is left
 * out.
 */
const inEachCurrency = (slug: string, title: string, bestRate?: number) =>
  Object.entries(CURRENCIES).map(
    ([code, name], index) =>
      `${code}-${slug}:${name}${title}${bestRate ? `:${(bestRate - index * 0.4).toFixed(1)}` : ''}`,
  );

/**
 * A colon separates the parts of a row, so no slug or title may contain one. The codes have to
 * agree with those of the categories further down.
 */
const FAMILIES: Family[] = [
  [
    'CASA',
    'SAV',
    '資金靈活運用，天天計息。',
    ['digital-savings:數位活存帳戶:1.8', 'premier-savings:優先理財帳戶:1.5', 'salary-account:薪資帳戶'],
  ],
  [
    'CASA',
    'DEP',
    '鎖定利率，穩健累積。',
    ['time-deposit:新臺幣定存:1.7', 'green-deposit:永續定存:1.9', 'time-deposit:零存整付定存:1.6'],
  ],
  ['CASA', 'FXS', '一個帳戶，輕鬆換匯。', inEachCurrency('savings', '活存')],
  ['CASA', 'FXD', '多元幣別，優惠利率。', inEachCurrency('deposit', '定存', 4.2)],
  [
    'CARD',
    'CRD',
    '國內外消費皆享回饋。',
    [
      'cashback-card:現金回饋卡:2.5',
      'voyager-card:環旅無限卡:3',
      'rewards-card:紅利御璽卡',
      'debit-card:簽帳金融卡',
    ],
  ],
  [
    'LOAN',
    'PER',
    '線上申請，快速核貸。',
    ['personal-loan:個人信用貸款:2.3', 'professional-loan:專業人士貸款:2.1'],
  ],
  ['LOAN', 'REV', '隨借隨還，按日計息。', ['credit-line:循環型信貸:3.2', 'securities-loan:金融商品質借']],
  ['MTGE', 'BUY', '專人陪您完成成家計畫。', ['home-loan:購屋貸款:2.2']],
  ['MTGE', 'OFF', '存款越多，利息越少。', ['offset-home-loan:抵利型房貸:2.4']],
  ['MTGE', 'EQU', '活化房產，靈活調度。', ['home-equity-line:理財型房貸:2.6']],
  ['MTGE', 'REF', '整合房貸，減輕負擔。', ['refinancing:房貸轉貸']],
];

/**
 * Deposits and cards advertise their highest rate. Loans and mortgages have no entry, and fall
 * back on the label for the lowest.
 */
const RATE_LABELS: Record<string, string> = { CASA: '年利率最高', CARD: '回饋最高' };

/**
 * The families are flattened first, so that the index in the second step counts through all of
 * them.
 */
const products = FAMILIES.flatMap(([group, subCategory, description, rows]) =>
  rows.map((row) => ({ group, subCategory, description, row })),
).map(({ group, subCategory, description, row }, index) => {
  // A row of two parts leaves the rate undefined, and the product then gets no benefits key.
  const [slug = '', title, rate] = row.split(':');
  // The slug time-deposit occurs twice, so the place is added to make codes unique: time-deposit-4
  // and time-deposit-6. Every fourth product has a tags key, filled below 20 and an empty list
  // from there on, so all three shapes occur: tags, no tags and no key.
  return {
    product: slug,
    title,
    description,
    ...(rate && { benefits: [{ label: RATE_LABELS[group] ?? '年利率最低', value: `${rate}%` }] }),
    ...(index % 4 === 0 && { tags: index < 20 ? [{ label: '熱門推薦', type: 'high' }] : [] }),
    cta: { title: '立即申請', url: applicationPage('tw', slug) },
    'product-category': group,
    'product-sub-category': subCategory,
    'product-code': `${slug}-${index + 1}`,
    'product-url': productPage('tw', slug),
    'product-image': cardPicture(index),
    'product-image-orientation': 'landscape',
    'banner-image': group === 'CARD' ? '' : cardPicture(index),
  };
});

/**
 * The investment category carries an app link where the others have a code, and has no
 * sub-categories.
 */
export const twProducts = {
  products,
  categories: [
    category('存款', 'casa', 'CASA', 'account', {
      SAV: '臺幣活存',
      DEP: '臺幣定存',
      FXS: '外幣活存',
      FXD: '外幣定存',
    }),
    category('投資', 'inv', INVEST_TAB, 'invest'),
    category('信用卡', 'card', 'CARD', 'card', { CRD: '精選卡片' }),
    category('貸款', 'loan', 'LOAN', 'loan', { PER: '信用貸款', REV: '循環額度' }),
    category('房貸', 'mtge', 'MTGE', 'home', { BUY: '購屋', OFF: '抵利', EQU: '理財', REF: '轉貸' }),
  ],
};

export const twOfferLinks = offerLinks('更多服務', [
  ['分行據點', '', 'find-a-branch'],
  ['海外金融服務', '', 'banking-abroad'],
  ['最新優惠', '', 'latest-offers'],
]);

/**
 * One widget for each of the two templates.
 */
export const twWidgets = {
  placeholder: 'discover',
  offers: [
    {
      title: '讓閒置資金動起來',
      index: 0,
      fields: singleActionFields('每月 3,000 元起，定期定額投資專家精選基金。'),
      imageURL: widgetPicture,
      clickThroughURL: webPage('services/regular-investing'),
    },
    {
      title: '永續定存',
      index: 0,
      fields: bannerFields('存款也能守護地球'),
      imageURL: stripPicture('存款也能守護地球', '永續定存，支持潔淨能源'),
      clickThroughURL: productPage('tw', 'green-deposit'),
    },
  ],
};
