/*
 * Builds the content feed that the offers page serves as its mock answer. Small helpers supply the
 * fields that cards, articles, quiz questions and market tables have in common, and the list then
 * states only what makes each card different. The cards cover the feed's categories and, within
 * them, short and long texts, English and Chinese, light and dark, with and without pictures. The
 * customer needs are derived from a table of names and icons.
 */
import { CaretRight } from '@/icons/CaretRight';
import { HeroGrowth3 } from '@/icons/HeroGrowth3';
import { HeroHome } from '@/icons/HeroHome';
import { HeroInsurance } from '@/icons/HeroInsurance';
import { HeroPortfolio } from '@/icons/HeroPortfolio';
import { HeroSavingsAccount } from '@/icons/HeroSavingsAccount';
import { Share } from '@/icons/Share';
import type {
  ContentFeedData,
  ContentFeedItem,
  FeedArticle,
  QuizGroup,
} from '@/modules/offers/core/contentFeedRecords';
import { file, icon, portrait } from './media';
import { decide } from './placements';

/**
 * Made once and shared by the articles and the client questions.
 */
const arrow = icon(CaretRight);
const contact = { label: 'Talk to your manager', link: '/landing/servicing/contact' };
/**
 * The const assertion keeps the theme as the literal 'DARK'. As a plain string it would not fit
 * the theme of a card when it is spread into one.
 */
const dark = { theme: 'DARK', background: file('night.jpg') } as const;

/**
 * The given fields are spread last and so win over the defaults: a dark card replaces 'LIGHT', and
 * the currency question replaces the source. The id also goes into the feedback record, so each
 * card needs its own.
 */
const card = (id: string, topic: string, fields: ContentFeedItem): ContentFeedItem => ({
  id,
  topic,
  theme: 'LIGHT',
  postedAt: '2026-10-05T08:00:00Z',
  source: 'Investment Office',
  feedback: decide(id, 'Content feed'),
  ...fields,
});

/**
 * The id also ends the link, so "soft-landing" leads to the insights page of that name. Without a
 * description the field is present but undefined.
 */
const article = (id: string, title: string, description?: string): FeedArticle => ({
  id,
  title,
  description,
  link: `https://www.bank.example/insights/${id}`,
  bottomText: 'Read on',
  bottomTextImage: arrow,
});

const single = { category: 'article', articleType: 'single-card' } as const;

/**
 * An answer's id is its position, counted from 0, and correctAnswerId refers to it. In the
 * question on sensitivity to rates, 1 therefore means "One that matures in thirty years".
 * Reordering the answers means changing that number too.
 */
const question = (text: string, answers: string[], correctAnswerId: number, explanation: string) => ({
  question: text,
  answerList: answers.map((content, id) => ({ id, content })),
  result: { correctAnswerId, explanation },
  buttonLabel: 'Continue',
});

/**
 * The score texts are keyed by points, from 0 to 3 for three questions, so a further question
 * needs a further text. The second question has two answers where the others have three.
 */
const quizGroup: QuizGroup = {
  title: 'Three questions, one minute',
  description: 'Choose the answer that you think is right.',
  message: { success: 'That’s right', failure: 'Not quite' },
  questionList: [
    question(
      'What happens to the price of a bond when rates rise?',
      ['It falls', 'It rises', 'Nothing'],
      0,
      'New bonds pay more, so older ones must <b>become cheaper</b> to compete.',
    ),
    question(
      'Which bond is the most sensitive to rates?',
      ['One that matures next year', 'One that matures in thirty years'],
      1,
      'The longer the wait for your money, the more a change of rates weighs.',
    ),
    question(
      'Who is paid first when a company fails?',
      ['Its shareholders', 'Its bondholders', 'Both alike'],
      1,
      'Creditors rank before owners.',
    ),
  ],
  scoreSummary: {
    title: 'Your score',
    points: { 0: 'A fresh start.', 1: 'A beginning.', 2: '<b>Well done.</b>', 3: '<b>Flawless.</b>' },
    note: { title: 'To take away', description: 'Bonds steady a portfolio, but their prices move too.' },
  },
};

/**
 * Each row is a tuple of index, price and an optional change; the row for Singapore leaves the
 * change undefined. The product's name serves as its id as well, so two tables in the feed should
 * not share a name.
 */
const table = (productName: string, ...rows: [index: string, price: string, change?: string][]) => ({
  productId: productName,
  productName,
  productItems: rows.map(([index, price, change]) => ({ index, price, change })),
});

/**
 * The two entries differ in language. Between them the rows have rising, falling, unchanged and
 * missing changes, changes with and without a percent sign, and one name long enough to strain the
 * layout.
 */
const marketMovementList = [
  {
    productGroup: [
      table(
        'Equities',
        ['US large caps', '6,412.30', '+0.84%'],
        ['Euro area', '5,388.12', '-0.31%'],
        ['Hong Kong', '25,904.77', '+1.26%'],
        ['Emerging markets without mainland China', '8,120.05', '0.00%'],
      ),
      table(
        'Government bonds',
        ['US, 10 years', '4.12%', '-0.03'],
        ['Germany, 10 years', '2.61%', '+0.01'],
        ['Japan, 10 years', '1.58%', '+0.02'],
        ['Singapore, 10 years', '1.94%'],
      ),
    ],
  },
  {
    productGroup: [
      table('外匯', ['歐元／美元', '1.1642', '+0.18%'], ['美元／日圓', '148.35', '-0.42%']),
      table('商品', ['黃金', '3,412.60', '+0.57%'], ['原油', '68.14', '-1.09%']),
    ],
  },
];

/**
 * Order matters, since the cards take slices: slice(0, 1) gives the trusts card the one expert
 * with a portrait, and slice(1) gives the currency question the two without.
 */
const experts = [
  { name: 'Mei Lin Tan', designation: 'Head of Wealth Planning', image: portrait },
  { name: '陳志明', designation: '首席策略師' },
  { name: '李嘉欣', designation: '外匯分析師' },
];

/**
 * Single articles come in the sizes small, medium and large, and videos both as a plain file and
 * as a stream playlist. The weekly podcast and the short are the only cards of their categories.
 * The last card has the theme 'OLD' and no article content, unlike the other single cards.
 */
const feedList: ContentFeedItem[] = [
  card('house-view', 'House view', {
    ...single,
    ...dark,
    cardSize: 'medium',
    innerBackground: file('forest.jpg'),
    author: 'Daniel Okafor, Chief Investment Officer',
    articleContent: article(
      'soft-landing',
      'A soft landing, and what comes after it',
      'Inflation is easing and rates are following. We stay invested in equities, and move cash into <b>quality bonds</b> while their yields last.',
    ),
    primaryCta: { label: 'Read more', link: '/landing/invest/house-view' },
    secondaryCta: contact,
  }),
  card('outlook-video', 'Market outlook', {
    category: 'video',
    title: 'The quarter ahead in twenty seconds',
    description:
      'Our strategists on growth, rates and currencies, on why the rally has broadened beyond technology, on what an election year means for the dollar, and on the three risks that they watch most closely.',
    videoContent: { videoUrl: file('wide.mp4'), imageUrl: file('wide-poster.jpg') },
  }),
  card('asia-video', '亞洲市場', {
    category: 'video',
    ...dark,
    title: '亞洲股市第四季展望',
    videoContent: { videoUrl: file('wide.m3u8'), imageUrl: file('wide-poster.jpg') },
  }),
  card('themes', 'Investment themes', {
    category: 'article',
    articleType: 'multiple-card',
    title: 'Three ideas for the long run',
    innerBackground: file('morning.jpg'),
    articleList: [
      article(
        'grids',
        'The grid behind the energy transition',
        'Cables and transformers are the bottleneck.',
      ),
      article('longevity', 'Living to a hundred', 'Longer lives reshape health care, housing and saving.'),
      article('automation', '自動化浪潮', '勞動人口減少，工廠與物流正加快引入機械人。'),
    ],
  }),
  card('markets', 'Markets today', {
    category: 'market-movement',
    marketMovementContent: { marketMovementList },
  }),
  card('bond-quiz', 'Test yourself', { category: 'quiz', quizGroup }),
  card('trusts', 'Clients ask', {
    category: 'questions',
    primaryCta: { link: '/landing/invest/trusts' },
    topClientQuestionsContent: {
      tag: 'Wealth planning',
      question: 'Do I need a trust if I already have a will?',
      shortAnswer:
        'A will takes effect once, and in public. A trust can <b>provide for your family over decades</b>, across borders and in private.',
      authors: experts.slice(0, 1),
      bottomTextQuestion: 'See the answer',
      bottomTextAnswer: 'Read the whole answer',
      bottomTextImage: arrow,
    },
  }),
  card('weekly-podcast', 'Podcast', {
    category: 'podcast',
    title: 'Through the noise: is gold still a haven?',
    author: 'With Priya Raman',
    podcastContent: {
      podcastUrl: 'https://www.bank.example/podcasts/gold.mp3',
      description:
        '<p>Central banks keep buying and <b>prices keep setting records</b>. We ask how much gold a portfolio needs, and in which form to hold it.</p>',
    },
  }),
  card('minute-short', 'In a minute', {
    category: 'shorts',
    ...dark,
    title: 'Why diversify?',
    shortsContent: { videoUrl: file('upright.mp4'), imageUrl: file('upright-poster.jpg') },
    primaryCta: { label: 'Share', link: '/landing/invest/share', iconUrl: icon(Share) },
  }),
  card('daily-brief', 'Daily brief', {
    ...single,
    ...dark,
    cardSize: 'small',
    articleContent: article(
      'earnings',
      'Earnings season opens on a firm note',
      'Banks beat their forecasts.',
    ),
  }),
  card('currency-question', '客戶常問', {
    category: 'questions',
    source: '投資總監辦公室',
    topClientQuestionsContent: {
      tag: '外匯',
      question: '美元轉弱時，應否對沖我的海外資產？',
      shortAnswer: '債券宜對沖；股票則視乎您日後以哪種貨幣支出。',
      authors: experts.slice(1),
      bottomTextQuestion: '查看答案',
      bottomTextImage: arrow,
    },
  }),
  card('long-read', 'Philanthropy, family governance and the next generation of owners', {
    ...single,
    cardSize: 'large',
    innerBackground: file('sand.jpg'),
    articleContent: article(
      'giving',
      'Giving together: how families turn a shared fortune into a shared purpose',
      'A foundation is often the first table at which three generations decide as equals. We spoke to twelve families about what they agreed on, and what they did not.',
    ),
    secondaryCta: contact,
  }),
  card('retired', 'A card that nobody sees', { ...single, theme: 'OLD' }),
];

/**
 * The order of this table is part of the data: the position becomes both the id and the end of the
 * link. "Grow wealth" gets 0 and "Plan my legacy" gets 4, so a need inserted in between shifts the
 * links after it.
 */
const needs = {
  'Grow wealth': HeroGrowth3,
  'Earn an income': HeroSavingsAccount,
  'Protect my family': HeroInsurance,
  'Buy property': HeroHome,
  'Plan my legacy': HeroPortfolio,
};

/**
 * The count of new cards is a fixed number and isn't derived from the list, so adding cards leaves
 * it at 3.
 */
export const feed: ContentFeedData = {
  newFeedCount: 3,
  isNew: true,
  feedList,
  customerNeeds: {
    list: Object.entries(needs).map(([name, Icon], id) => ({
      id,
      name,
      icon: icon(Icon),
      link: `/landing/invest/needs/${id}`,
    })),
  },
};
