/*
 * Builds a complete article catalogue for the mock back end from two compact tables. Each row
 * becomes an article, and the filter options are gathered from the same rows, so no option is
 * without an article. Ids on both sides come from one function, which is what lets a chosen option
 * match its articles. The two libraries share the conversion and differ only in where the first
 * column ends up: as categories for the market views and as needs for the wealth library.
 */
import { toStandInAddress } from '@/services/mock/standInAddress';
import type { Article, ArticleCatalogue, ArticleFilterOption } from './api';

/**
 * Exported because the mock offers use the same pictures.
 */
export const locatePicture = (name: string) =>
  toStandInAddress(`https://static.bank.example/pictures/${name}.svg`);

/**
 * URLSearchParams encodes the texts, so the commas, colons and spaces of a title or lead cannot
 * break the address.
 */
const locateArticle = (title: string, lead: string, picture: string) =>
  `https://www.bank.example/insights/?${new URLSearchParams({ title, lead, picture })}`;

/**
 * "Fixed income" becomes "fixed-income". Only spaces are replaced, so other punctuation stays in
 * the id, as the colon does in "outlook-2027:-a-steadier-climb".
 */
const toId = (name: string) => name.toLowerCase().replaceAll(' ', '-');
/**
 * The Set drops repeats and keeps the order of first appearance: the eleven market views yield
 * five categories, beginning with Mirrowen and Equities.
 */
const toOptions = (names: readonly string[]): ArticleFilterOption[] =>
  [...new Set(names)].map((name) => ({ id: toId(name), name }));

/** Category, type, picture, title, description, and tags separated by commas. */
type Row = readonly [string, 'Article' | 'Video' | 'Report', string, string, string, string];

// biome-ignore format: a table
const MARKET_VIEWS: readonly Row[] = [
  ['Mirrowen', 'Report', 'peaks', 'Outlook 2027: a steadier climb', 'Growth slows but holds, and income is back at the heart of a portfolio.', 'Equities,Bonds,Interest rates,Inflation,United States,Europe,Asia,Asset allocation,Emerging markets,Currencies,Commodities,Private markets'],
  ['Equities', 'Video', 'chart', 'Earnings season in five minutes', 'Margins surprised again. We look at where that can last.', 'Equities,United States,Technology'],
  ['Fixed income', 'Article', 'waves', 'Lengthening duration as rates settle', 'Why we prefer five to seven years in high-grade bonds.', 'Bonds,Interest rates'],
  ['Mirrowen', 'Article', 'globe', 'The week ahead: central banks take the stage', 'Three meetings, and what markets have already priced in.', 'Interest rates,Inflation,Europe'],
  ['Currencies', 'Article', 'coins', 'A softer dollar, not a weak one', 'Narrowing rate gaps argue for a wider basket of currencies.', 'Currencies,United States'],
  ['Equities', 'Report', 'skyline', 'Asia: dividends come of age', 'Reforms in governance are turning cash piles into payouts.', 'Equities,Asia,Emerging markets,Dividends'],
  ['Mirrowen', 'Video', 'sail', 'Our chief investment officer on staying the course', 'What past corrections teach about the cost of waiting.', 'Asset allocation'],
  ['Commodities', 'Article', 'coins', 'Gold after the rally', 'Central banks keep buying. How much belongs in a portfolio?', 'Commodities,Inflation'],
  ['Fixed income', 'Report', 'skyline', 'Private credit: reading the small print', 'Yields are generous, and the choice of manager matters more than ever.', 'Private markets,Bonds'],
  ['Equities', 'Article', 'tree', 'Powering the data centres', 'Grids and utilities are the quiet winners of the boom in computing.', 'Equities,Technology,Sustainability'],
  ['Mirrowen', 'Article', 'waves', 'Rebalancing at the turn of the year', 'A short list for portfolios that have drifted from their plan.', 'Asset allocation,Equities,Bonds'],
];

// biome-ignore format: a table
const WEALTH_NEEDS: readonly Row[] = [
  ['Grow', 'Article', 'chart', 'The quiet power of compounding', 'Time in the market does more than timing it.', 'Investing,Long term'],
  ['Protect', 'Video', 'sail', 'Weathering a volatile year', 'How a reserve of cash keeps a plan on course.', 'Risk,Liquidity'],
  ['Pass on', 'Report', 'tree', 'A family guide to succession', 'Wills, trusts, and the conversations to have first.', 'Family,Trusts,Estate planning,Next generation,Governance,Philanthropy,Tax,Family business,Insurance,Living abroad,Long term,Property'],
  ['Retire', 'Article', 'peaks', 'Turning capital into income', 'Drawing on your wealth without outliving it.', 'Income,Long term'],
  ['Grow', 'Video', 'globe', 'Diversifying beyond your home market', 'Familiar is not the same as safe.', 'Investing,Risk,Living abroad'],
  ['Protect', 'Article', 'skyline', 'Property across borders', 'Financing, currency and tax before you sign.', 'Property,Tax,Living abroad'],
  ['Pass on', 'Article', 'waves', 'Giving with purpose', 'From a first donation to a family foundation.', 'Philanthropy,Family'],
  ['Retire', 'Report', 'coins', 'Life after selling the business', 'The first hundred days with liquid wealth.', 'Family business,Liquidity,Income'],
  ['Protect', 'Article', 'tree', 'Life cover as part of an estate', 'Liquidity for heirs, when they need it.', 'Insurance,Estate planning'],
  ['Grow', 'Article', 'sail', 'Funding an education abroad', 'Matching savings to fees in another currency.', 'Next generation,Investing'],
];

/**
 * Date.UTC counts months from zero, so 10 is November. It returns milliseconds, and the division
 * turns them into the seconds that "published" is kept in here.
 */
const NEWEST = Date.UTC(2026, 10, 30, 4) / 1000;
/**
 * In seconds as well, 345,600 of them, since it is subtracted from NEWEST.
 */
const FOUR_DAYS = 4 * 24 * 60 * 60;

/**
 * Covers an article with two buttons, with one and with none. Rows take these in rotation, so the
 * first and fourth have two buttons and the third has none.
 */
const CALLS_TO_ACTION: readonly Article['cta'][] = [
  {
    'primary-cta-label': 'Review my portfolio',
    'primary-cta-url': 'duradaze://landing/holdings',
    'secondary-cta-label': 'Invest',
    'secondary-cta-url': 'duradaze://landing/invest',
  },
  { 'primary-cta-label': 'Trade equities', 'primary-cta-url': 'duradaze://landing/invest' },
  undefined,
];

/**
 * Expects every row to have its columns in the order of Row, as they are read by position.
 */
function createLibrary(rows: readonly Row[]) {
  // The order of the rows sets the dates: the first is the newest and the third is eight days
  // older. Tags are split at the bare comma without trimming, so a space after a comma would end
  // up in the id, " Bonds" becoming "-bonds". Titles must differ within a table, because the
  // article's id is made from its title alone.
  const articles = rows.map(
    ([category, type, picture, title, description, tags], index): Article => ({
      article: toId(title),
      title,
      description,
      'banner-image': locatePicture(picture),
      type: toId(type),
      categories: [toId(category)],
      tags: tags.split(',').map(toId),
      published: NEWEST - index * FOUR_DAYS,
      'article-url': locateArticle(title, description, picture),
      cta: CALLS_TO_ACTION[index % CALLS_TO_ACTION.length],
    }),
  );
  // Options are made from the names in the rows rather than from the finished articles, which hold
  // only ids. Index 5 is the column of tags.
  return {
    articles,
    categories: toOptions(rows.map(([category]) => category)),
    types: toOptions(rows.map(([, type]) => type)),
    tags: toOptions(rows.flatMap((row) => row[5].split(','))),
  };
}

export function createMockCatalogue(): ArticleCatalogue {
  // What remains beside the articles, namely categories, types and tags, is passed on unchanged as
  // the filter of the market views.
  const { articles: views, ...viewOptions } = createLibrary(MARKET_VIEWS);
  // The first column of this table holds needs, so its options are renamed and go under
  // "wealth-needs". The articles still carry those ids in "categories".
  const { articles, categories: needs, types, tags } = createLibrary(WEALTH_NEEDS);
  // Used both as the description and inside the address, so that the two agree.
  const houseView = 'Where we stand on equities, bonds, currencies and gold this month.';
  return {
    wealthNeeds: {
      articles,
      filter: { 'wealth-needs': needs, types, tags },
      'welcome-section': {
        image: locatePicture('tree'),
        description: 'Ideas from our specialists on growing, protecting and passing on your wealth.',
      },
    },
    tarsel: {
      'market-view': {
        image: locatePicture('chart'),
        name: 'Market Views',
        description: 'What moves the markets, and what it means for your portfolio.',
        articles: views,
        filter: viewOptions,
      },
      'house-view': {
        image: locatePicture('skyline'),
        name: 'House Views',
        description: houseView,
        url: locateArticle('Our house view', houseView, 'skyline'),
      },
    },
  };
}
