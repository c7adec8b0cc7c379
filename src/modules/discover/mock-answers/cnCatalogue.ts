/*
 * Builds the mock catalogue of the Chinese market from small tables. Each table is expanded into
 * items, and the exported object sorts these into product categories, offers and links. Many
 * optional fields depend on an item's position, so the answer mixes items with and without them,
 * and reordering a table changes which items have them.
 */
import { OFFER_LINK_MODULE, ProductModule } from '../records/preLoginRecords';
import { applicationPage, inExternalBrowser, inWebView, productPage, webPage } from './links';
import { type Glyph, tilePicture } from './pictures';
import { category, linkGroup, noteBenefit, tabs } from './preLoginParts';

/**
 * Only the application link goes through toLink; the detail link stays as productPage gives it.
 * The default, String, returns the address unchanged.
 */
const ctas = (slug: string, toLink: (address: string) => string = String) => ({
  cardLevelCta: { title: '查看详情', link: productPage('cn', slug) },
  pageLevelCta: { title: '立即申请', link: toLink(applicationPage('cn', slug)) },
});

/**
 * Keys are months. Object.entries yields integer keys in ascending order, so step runs from 0 for
 * one month to 4 for 24.
 */
const TERMS = { 1: '1个月', 3: '3个月', 6: '6个月', 12: '1年', 24: '2年' };
/**
 * firstRate belongs to the shortest term, and each longer term adds 0.15.
 */
const CURRENCIES = [
  { key: 'rmb', name: '人民币', firstRate: 1.1, minimum: '10,000元' },
  { key: 'foreign', name: '美元', firstRate: 3.2, minimum: '2,000美元' },
];

/**
 * Two currencies by five terms make ten deposits; rmb at 6 months is step 2, so 1.1 + 0.30 gives
 * 1.40%. The second map counts across both currencies: the first seven get a tag and the first
 * nine an offer and codes 301 to 309, leaving the 24-month foreign deposit with none of these.
 */
const deposits = CURRENCIES.flatMap(({ key, name, firstRate, minimum }) =>
  Object.entries(TERMS).map(([months, term], step) => ({
    title: `${name}定期存款（${term}）`,
    subTitle: '到期还本付息',
    subCategory: key,
    module: ProductModule.Default,
    ...ctas(`${key}-deposit-${months}-months`),
    benefits: [
      {
        topText: '年利率',
        middleItem: { primary: `${(firstRate + step * 0.15).toFixed(2)}%` },
        bottomText: `币种：${name}`,
      },
      {
        topText: '存期',
        middleItem: step === 4 ? { suffix: '年', primary: '2' } : { primary: term },
        bottomText: `起存金额：${minimum}`,
      },
    ],
  })),
).map((deposit, index) => ({
  ...deposit,
  ...(index < 7 && { tags: [{ label: '新客专享', type: 'high' }] }),
  ...(index < 9 && {
    offer: { image: tilePicture('gift', 1), message: '新资金存入可获赠精美礼品。' },
    productCode: String(301 + index),
  }),
}));

const MORTGAGES = {
  'first-home-loan': '首套住房贷款',
  'second-home-loan': '二套住房贷款',
  'offset-home-loan': '存抵贷',
  'home-equity-loan': '房产抵押贷款',
};

/**
 * Each row adds 0.2 to the rate and takes five years off the term: 3.05% and 30 years for the
 * first, 3.65% and 15 years for the fourth.
 */
const mortgages = Object.entries(MORTGAGES).map(([slug, title], index) => {
  // Taken apart so the page action can carry two forms of one address: wrapped for an external
  // browser in link, plain in deeplink.
  const { cardLevelCta, pageLevelCta } = ctas(slug, inExternalBrowser);
  return {
    title,
    subCategory: 'home',
    module: ProductModule.Mortgage,
    cardLevelCta,
    pageLevelCta: { ...pageLevelCta, deeplink: applicationPage('cn', slug) },
    benefits: [
      noteBenefit('年利率低至', `${(3.05 + index * 0.2).toFixed(2)}%`),
      noteBenefit('最长期限', `${30 - index * 5}年`),
    ],
    ...(index < 3 && { tags: [{ label: '专人服务', type: 'medium' }], productCode: slug }),
    ...(index === 0 && {
      offer: { title: '限时礼遇', message: '<p>即日起申请，<strong>免收评估费</strong>。</p>' },
    }),
  };
});

const INVESTMENTS = {
  funds: '境内基金',
  'overseas-funds': '代客境外理财',
  'structured-deposits': '结构性存款',
  'insurance-plans': '保险计划',
};

/**
 * These carry no benefits, tags or codes, and their category is given no tabs.
 */
const investments = Object.entries(INVESTMENTS).map(([slug, title]) => ({
  title,
  subCategory: '投资理财',
  module: ProductModule.Default,
  ...ctas(slug, inWebView),
}));

/**
 * Dealt out by row index modulo three, so index 4 gets the second ribbon.
 */
const RIBBONS = [
  { text: '热门', color: '#b3372b' },
  { text: '新客', color: '#256cbd' },
  { text: '限时', color: '#0f7f5f' },
];

/**
 * The slug builds the links. A row without a category also gets no ribbon, and a missing
 * description leaves the field out.
 */
const PROMOTIONS: [
  slug: string,
  category: string | undefined,
  glyph: Glyph,
  title: string,
  description?: string,
][] = [
  ['welcome-gift', 'new-client', 'gift', '新客开户礼', '开立账户并存入新资金\n即可获赠迎新礼品'],
  ['salary-rewards', 'new-client', 'account', '代发薪资礼遇', '连续三个月代发，尊享加息券'],
  ['regular-investing', 'wealth', 'invest', '基金定投费率优惠', '线上定投，申购费低至一折'],
  ['currency-exchange', 'wealth', 'loan', '换汇点差优惠', '主要币种均可参与\n每日不限次数'],
  ['airport-lounges', 'life-style', 'card', '机场贵宾厅', '每年六次，可携一位同行人'],
  ['health-check', 'life-style', 'insurance', '年度健康体检', '优先理财客户专享'],
  ['study-abroad', 'life-style', 'business', '留学金融服务', '留学汇款免手续费'],
  ['refer-a-friend', undefined, 'gift', '推荐好友有礼'],
];

/**
 * The first row gets every optional field; the last has just a picture, a title and a card link.
 */
const promotions = PROMOTIONS.map(([slug, key, glyph, title, description], index) => ({
  image: tilePicture(glyph, index),
  ...(key && { category: key, tag: RIBBONS[index % RIBBONS.length] }),
  title,
  ...(description && { description }),
  ...(index < 5 && { activityTime: '活动时间：即日起至12月31日' }),
  cardLevelCta: { title, link: productPage('cn', slug) },
  ...(index < 3 && { pageLevelCta: { title: '立即参加', link: applicationPage('cn', slug) } }),
}));

/**
 * Tab keys repeat those on the items, such as rmb and foreign on the deposits, so a key changed in
 * one place must change in the other.
 */
export const cnCatalogue = {
  products: [
    category('存款', 'deposit', 'account', {
      subCategories: tabs({ rmb: '人民币存款', foreign: '外币存款' }),
      items: deposits,
    }),
    category('房贷', 'mtge', 'home', { subCategories: tabs({ home: '个人住房贷款' }), items: mortgages }),
    category('投资理财', 'inv', 'invest', { categoryRedirectRoute: 'duradaze://invest', items: investments }),
  ],
  offers: [
    {
      title: '尊享礼遇',
      module: OFFER_LINK_MODULE.PRIVILEGE_CARD,
      displayCount: 3,
      categories: tabs({
        '*': '全部',
        'new-client': '新客专区',
        wealth: '财富管理',
        'life-style': '品质生活',
      }),
      items: promotions,
    },
  ],
  links: [
    linkGroup('更多服务', {
      网点查询: webPage('services/find-a-branch'),
      市场观点: webPage('services/market-outlook'),
      服务收费: webPage('services/fees'),
      敬请期待: '#',
    }),
  ],
};
