/*
 * Holds the demonstration client as plain typed data: exchange rates, then the portfolios, then
 * the CIFs that own them. Accounts and positions are tuples, so the order of their cells carries
 * the meaning, and an optional last cell adds further record fields. Totals and percentages are
 * not stored here but worked out from the rows when an answer is built, so a changed balance or
 * price needs no second edit. The places of CIFs and portfolios in their lists matter too, because
 * their ids are counted from them.
 */
import type { AccountRecord, InvestmentRecord } from '../api';
import type { InvestmentClass } from '../model/investmentClassTable';
import type { AccountGroup } from '../model/ProductGroup';

/** What one unit is worth in US dollars. */
export const USD_RATES = {
  USD: 1,
  AUD: 0.66,
  CHF: 1.13,
  CNY: 0.14,
  EUR: 1.09,
  GBP: 1.27,
  HKD: 0.128,
  JPY: 0.0068,
  SGD: 0.75,
} as const;
/**
 * Taken from the rate table, so a row can name only a currency that has a rate. A new currency
 * needs just its line there. At a rate of 0.128, for example, 1,000 HKD are worth 128 USD.
 */
export type DemoCurrency = keyof typeof USD_RATES;

/** What the row's other cells don't say. */
export type DemoAccount = readonly [
  title: string,
  currency: DemoCurrency,
  balance: number,
  details?: Partial<AccountRecord>,
];

/** Bonds and short-term investments are priced in per cent of their quantity. */
export type DemoPosition = readonly [
  title: string,
  detail: string,
  currency: DemoCurrency,
  quantity: number,
  averagePrice: number,
  marketPrice: number,
  details?: Partial<InvestmentRecord>,
];

/**
 * A portfolio carries no number of its own: its place in the CIF's list gives it one, so moving it
 * changes the number that requests have to use. Both maps of rows are partial, and a group that is
 * left out counts as empty.
 */
export interface DemoPortfolio {
  /**
   * The base currency, in which the portfolio's own totals are given before they are converted for
   * the CIF or the client. The rows may use others: the first Hong Kong portfolio is in USD but
   * holds accounts in HKD, EUR and CHF.
   */
  currency: DemoCurrency;
  /** The last day of the newest month. */
  asOf: string;
  /** Month by month, newest first, in per cent; nothing before the portfolio was opened. */
  performance: readonly (number | null)[];
  /**
   * Set for the London portfolio alone. Its months are filled in all the same, so it is this flag
   * and not a gap in `performance` that marks the restriction.
   */
  isRestricted?: boolean;
  /**
   * Cash and debts side by side. A debt is written as a positive balance, 750_000 and not
   * -750_000, and its group decides that it counts as a liability. A negative number here would
   * turn the debt into its opposite in the totals.
   */
  accounts: Readonly<Partial<Record<AccountGroup, readonly DemoAccount[]>>>;
  /**
   * The value of a position isn't written down but follows from quantity and price. A bond of
   * 600,000 at 101.85 per cent is worth 611,100, whereas 42,000 shares at 74.85 are worth
   * 3,143,700. A market price may be 0, as for the suspended shares, or negative, as for the swap.
   */
  positions: Readonly<Partial<Record<InvestmentClass, readonly DemoPosition[]>>>;
}

/**
 * The place in the client's list, counted from 1, becomes the CIF's numeric id. Inserting or
 * reordering CIFs therefore shifts the ids by which requests find them.
 */
export interface DemoCif {
  /**
   * Joined with the number to form the code of the CIF, such as HK310774, and also reported by
   * itself as the investment centre.
   */
  centre: string;
  /**
   * Text, because it becomes part of longer codes. Account numbers take its last six characters,
   * so 1011004265 contributes 004265, whose leading zeros a numeric type would lose.
   */
  number: string;
  /**
   * A request without a CIF id goes to the first CIF marked so. If none were marked, such a
   * request would find no portfolio and get an answer without lists.
   */
  isPrimary?: boolean;
  /** Numbered from 1. */
  portfolios: readonly DemoPortfolio[];
}

/**
 * A fixed text and not a date reckoned from today, so the answers stay the same from day to day.
 * The first entry of `performance` belongs to this month in the portfolios that use it.
 */
const NOVEMBER = '2026-11-30';
/**
 * For the Jersey portfolio alone, which lags a month behind the others, so readers can't assume
 * one common date for all CIFs.
 */
const OCTOBER = '2026-10-31';
/** Of a mortgage, which also has its limit in `descLine1`, that payment in `descLine3` and its rate in `interestAmt`. */
const NEXT_PAYMENT = '2026-12-31T00:00:00.000+0800';

/**
 * The fullest portfolio, and the one with the unusual rows: an account with a zero balance, very
 * long titles, titles in two scripts, a share without a price and a swap below zero. It has to
 * stay first in the primary CIF, because a request without ids is answered from it and
 * `createLargeClient` copies its accounts.
 */
const hongKongMain: DemoPortfolio = {
  currency: 'USD',
  asOf: NOVEMBER,
  performance: [1.84, -0.62, 2.41, 1.1, -1.93, 0.75, 1.52, -2.8, 1.26, 0.9, 2.13, 0.4],
  accounts: {
    CASH: [
      ['USD CURRENT ACCOUNT', 'USD', 1_284_530.42],
      ['HKD SAVINGS ACCOUNT 港元儲蓄賬戶', 'HKD', 3_915_200.75],
      ['CNY CURRENT ACCOUNT 人民幣往來賬戶', 'CNY', 860_000],
      ['EUR CALL ACCOUNT', 'EUR', 412_908.1],
      [
        'SETTLEMENT ACCOUNT OF THE HARBOURLIGHT FAMILY FOUNDATION FOR EDUCATION AND THE ARTS',
        'SGD',
        248_600.2,
      ],
      ['CHF CURRENT ACCOUNT', 'CHF', 95_400.55],
      ['JPY CURRENT ACCOUNT', 'JPY', 0],
    ],
    LOAN: [
      [
        'LOAN',
        'USD',
        750_000,
        {
          descLine1: '4.85 % TIME LOANS MAT 25/02/27',
          descLine2: 'LD2632100417',
          descLine3: 'Interest 25 NOV 2026 - 25 FEB 2027',
          interestAmt: 505.21,
        },
      ],
      [
        'LOAN',
        'HKD',
        2_400_000,
        {
          descLine1: '4.1 % TIME LOANS MAT 18/12/26',
          descLine2: 'LD2626200833',
          descLine3: 'Interest 18 SEP 2026 - 18 DEC 2026',
          interestAmt: 19_680,
        },
      ],
    ],
    MORTGAGES: [
      [
        'MORTGAGE',
        'HKD',
        9_850_000,
        {
          descLine1: '12000000.00',
          descLine2: 'MG1906100254',
          descLine3: '71036.45',
          interestAmt: 3.25,
          formattedAsOfDate: NEXT_PAYMENT,
        },
      ],
    ],
    LETTER_OF_CREDIT_GUARANTEES: [
      [
        'STANDBY LETTER OF CREDIT',
        'EUR',
        300_000,
        { descLine1: 'LC2603100128', descLine2: 'Maturity Date 31 JAN 2028' },
      ],
    ],
  },
  positions: {
    EQUITIES: [
      ['NORTHMERE RAIL AND PORTS', 'ORDINARY SHARES', 'HKD', 42_000, 61.2, 74.85],
      ['LUMEN BAY SEMICONDUCTORS', 'CLASS A', 'USD', 6_400, 88.4, 131.75],
      ['青嶼新能源控股 QINGYU NEW ENERGY HOLDINGS', 'H SHARES', 'HKD', 120_000, 18.9, 15.34],
      ['ALDERWICK PHARMACEUTICALS', 'REGISTERED SHARES', 'CHF', 2_150, 214, 236.5],
      ['OSTERVALE GREEN POWER', 'ORDINARY SHARES', 'EUR', 18_500, 27.6, 24.12],
      [
        'THE GREATER SOUTHERN ARCHIPELAGO SHIPPING, STORAGE AND COLD CHAIN COMPANY',
        'DEPOSITARY RECEIPTS',
        'USD',
        9_000,
        33.15,
        41.02,
        { purchaseQty: '5000.00', saleQty: '100.00' },
      ],
      ['HOLLOWAY TIN MINES (SUSPENDED)', 'ORDINARY SHARES', 'AUD', 25_000, 1.4, 0],
    ],
    BOND: [
      [
        'REPUBLIC OF VELDORA',
        '4.375 % 15/03/2031',
        'USD',
        600_000,
        99.2,
        101.85,
        { interestAmt: 5_468.75, descLine3: 'Interest 15 SEP 2026 - 15 MAR 2027' },
      ],
      [
        'NORTHMERE RAIL AND PORTS FINANCE',
        '3.9 % 20/08/2029',
        'USD',
        400_000,
        100,
        98.4,
        { interestAmt: 4_376.67, descLine3: 'Interest 20 AUG 2026 - 20 FEB 2027' },
      ],
      [
        'CITY OF OSTERVALE GREEN BOND',
        '2.75 % 01/06/2033',
        'EUR',
        350_000,
        97.5,
        94.62,
        { interestAmt: 4_799.49, descLine3: 'Interest 01 JUN 2026 - 01 JUN 2027', saleQty: '100.00' },
      ],
      ['HARBOURLIGHT ZERO COUPON NOTE', '0 % 30/09/2028', 'GBP', 250_000, 88.1, 91.75],
    ],
    MUTUAL_FUND: [
      ['MERIDIAN GLOBAL BALANCED FUND', 'CLASS B USD ACCUMULATION', 'USD', 24_318.442, 18.42, 22.07],
      ['亞洲優質債券基金 ASIA QUALITY BOND FUND', '人民幣對沖 CNY HEDGED', 'CNY', 185_000, 10.12, 10.86],
      [
        'FAIRWATER SUSTAINABLE INFRASTRUCTURE AND CLEAN WATER OPPORTUNITIES FUND',
        'CLASS I EUR DISTRIBUTION',
        'EUR',
        3_240.5,
        104.6,
        99.18,
      ],
    ],
    ALTERNATIVE_INVESTMENT: [
      ['CEDARHURST PRIVATE EQUITY PARTNERS IV', 'LIMITED PARTNERSHIP INTEREST', 'USD', 500, 1_000, 1_186.4],
      ['FAIRWATER MACRO HEDGE FUND', 'SERIES 12', 'USD', 1_850, 142.3, 150.91],
    ],
    SHORT_TERM_INVESTMENT: [
      [
        'TIME DEPOSIT',
        '4.2 % 3 MONTHS',
        'USD',
        500_000,
        100,
        100,
        { interestAmt: 2_683.33, descLine4: 'Interest 15 OCT 2026 - 15 JAN 2027' },
      ],
      [
        'TIME DEPOSIT 定期存款',
        '3.6 % 6 MONTHS',
        'HKD',
        2_000_000,
        100,
        100,
        { interestAmt: 23_671.23, descLine4: 'Interest 02 AUG 2026 - 02 FEB 2027' },
      ],
    ],
    PORTFOLIO_INVESTMENT: [
      ['DISCRETIONARY MANDATE BALANCED GROWTH', 'MANAGED BY THE BANK', 'USD', 1, 900_000, 1_043_218.66],
    ],
    OTHER_INVESTMENT: [
      ['GOLD, ALLOCATED', 'FINE OUNCES', 'USD', 85, 2_310, 2_744.5],
      ['INTEREST RATE SWAP', 'PAY 3.4 % FIXED UNTIL 2029', 'USD', 1, 0, -18_420],
    ],
  },
};

/** Opened in June, without debts. */
const hongKongSecond: DemoPortfolio = {
  currency: 'HKD',
  asOf: NOVEMBER,
  performance: [0.92, 1.35, -0.48, 0.67, 1.08, 0.31, null, null, null, null, null, null],
  accounts: {
    CASH: [
      ['HKD CURRENT ACCOUNT 港元往來賬戶', 'HKD', 1_520_340.6],
      ['AUD CURRENT ACCOUNT', 'AUD', 64_215.9],
    ],
  },
  positions: {
    EQUITIES: [['NORTHMERE RAIL AND PORTS', 'ORDINARY SHARES', 'HKD', 15_000, 70.1, 74.85]],
    MUTUAL_FUND: [['MERIDIAN GREATER BAY FUND 大灣區基金', 'CLASS A HKD', 'HKD', 90_000, 12.4, 13.02]],
  },
};

/**
 * First in the client's list though not primary, so code that takes the first CIF for the primary
 * one shows the wrong data. Its date also becomes the date of the whole client. LUMEN BAY
 * SEMICONDUCTORS occurs in the first Hong Kong portfolio as well, with another quantity and
 * average price but the same market price of 131.75; a change of that price belongs in both
 * places.
 */
const singapore: DemoPortfolio = {
  currency: 'SGD',
  asOf: NOVEMBER,
  performance: [0.55, 0.12, 1.94, -0.71, 0.48, 1.22, -0.35, -1.64, 0.83, 1.41, 0.26, 0],
  accounts: {
    CASH: [
      ['SGD CURRENT ACCOUNT', 'SGD', 905_112.38],
      ['USD CURRENT ACCOUNT', 'USD', 322_480],
    ],
    LETTER_OF_CREDIT_GUARANTEES: [
      [
        'BANK GUARANTEE',
        'SGD',
        150_000,
        { descLine1: 'BG2536500042', descLine2: 'Maturity Date 31 DEC 2027' },
      ],
    ],
  },
  positions: {
    EQUITIES: [
      ['STRAITS LANTERN HOSPITALITY TRUST', 'STAPLED UNITS', 'SGD', 160_000, 1.22, 1.31],
      ['LUMEN BAY SEMICONDUCTORS', 'CLASS A', 'USD', 1_200, 97.1, 131.75],
    ],
    BOND: [
      [
        'STRAITS LANTERN TREASURY',
        '3.15 % 10/10/2030',
        'SGD',
        500_000,
        100,
        100.9,
        { interestAmt: 2_200.68, descLine3: 'Interest 10 OCT 2026 - 10 APR 2027' },
      ],
    ],
    SHORT_TERM_INVESTMENT: [
      [
        'TIME DEPOSIT',
        '2.9 % 1 MONTH',
        'SGD',
        300_000,
        100,
        100,
        { interestAmt: 357.53, descLine4: 'Interest 15 NOV 2026 - 15 DEC 2026' },
      ],
    ],
  },
};

/** A year that went badly. */
const jersey: DemoPortfolio = {
  currency: 'GBP',
  asOf: OCTOBER,
  performance: [-1.12, 0.94, -2.35, 0.41, 1.18, -0.86, -3.07, 1.52, 0.33, 0.47, 1.06, -0.29],
  accounts: {
    CASH: [
      ['GBP CURRENT ACCOUNT', 'GBP', 211_904.17],
      ['EUR CURRENT ACCOUNT', 'EUR', 38_250.66],
    ],
    MORTGAGES: [
      [
        'MORTGAGE',
        'GBP',
        640_000,
        {
          descLine1: '850000.00',
          descLine2: 'MG2108300071',
          descLine3: '6602.18',
          interestAmt: 4.05,
          formattedAsOfDate: NEXT_PAYMENT,
        },
      ],
    ],
  },
  positions: {
    EQUITIES: [['ALDERWICK PHARMACEUTICALS', 'REGISTERED SHARES', 'CHF', 1_900, 251.8, 236.5]],
    MUTUAL_FUND: [['FAIRWATER GILT AND INCOME FUND', 'CLASS A GBP', 'GBP', 410_000, 1.64, 1.52]],
    ALTERNATIVE_INVESTMENT: [['CEDARHURST REAL ESTATE DEBT FUND', 'SERIES 3', 'GBP', 2_600, 100, 92.15]],
  },
};

/** The bank may not show how it performs. */
const london: DemoPortfolio = {
  currency: 'USD',
  asOf: NOVEMBER,
  performance: [0.4, 0.7, -0.2, 0.1, 0.6, 0.3, -0.5, 0.2, 0.8, -0.1, 0.4, 0.2],
  isRestricted: true,
  accounts: {
    CASH: [['USD CURRENT ACCOUNT', 'USD', 148_730.05]],
    LOAN: [
      [
        'LOAN',
        'USD',
        60_000,
        {
          descLine1: '5.2 % TIME LOANS MAT 12/03/27',
          descLine2: 'LD2634600190',
          descLine3: 'Interest 12 SEP 2026 - 12 MAR 2027',
          interestAmt: 684.67,
        },
      ],
    ],
  },
  positions: {
    BOND: [
      [
        'REPUBLIC OF VELDORA',
        '4.375 % 15/03/2031',
        'USD',
        200_000,
        101.85,
        101.85,
        { interestAmt: 1_822.92, descLine3: 'Interest 15 SEP 2026 - 15 MAR 2027' },
      ],
    ],
  },
};

/** What the client of the mock environment owns and owes. Every name in it is invented. */
export const demoClient: readonly DemoCif[] = [
  { centre: 'SN', number: '204518', portfolios: [singapore] },
  { centre: 'HK', number: '310774', isPrimary: true, portfolios: [hongKongMain, hongKongSecond] },
  { centre: 'JE', number: '1011004265', portfolios: [jersey] },
  { centre: 'UK', number: '500931', portfolios: [london] },
];
