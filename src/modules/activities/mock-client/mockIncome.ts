/*
 * Invents a client's payments by arithmetic on an index, the CIF and the day, with no randomness,
 * so that pages loaded one after another fit together. `getIncome` works out the period, has
 * `createPayment` build each payment going back from today, filters by category and currency, and
 * only then cuts out the page. Filtering must come before paging, or pages would have gaps and the
 * total would be wrong.
 */
import type { Dayjs } from 'dayjs';
import type { IncomeExpenseRequest, IncomeExpenseResponse, PaymentRecord } from '../api';
import { IncomeCategory } from '../income/incomeCategories';
import { countTo, getToday } from './mockDays';

const PAYMENTS_A_DAY = 4;
const DAYS_KEPT = 366;

const CENTRE_CURRENCIES: Partial<Record<string, readonly string[]>> = {
  HK: ['USD', 'HKD', 'CNY', 'EUR', 'CHF'],
  SN: ['SGD', 'USD', 'AUD'],
};

/**
 * A centre without an entry, an empty one included, gets pounds and dollars.
 */
export const getCurrencies = (centre: string) => CENTRE_CURRENCIES[centre] ?? ['GBP', 'USD'];

const SHARES = [
  'LUMEN BAY SEMICONDUCTORS CLASS A',
  '青嶼新能源控股 QINGYU NEW ENERGY HOLDINGS',
  'THE GREATER SOUTHERN ARCHIPELAGO SHIPPING, STORAGE AND COLD CHAIN COMPANY DEPOSITARY RECEIPTS',
];
const BONDS = ['REPUBLIC OF VELDORA 4.375 % 15/03/2031', 'CITY OF OSTERVALE GREEN BOND 2.75 % 01/06/2033'];
const FUNDS = ['亞洲優質債券基金 ASIA QUALITY BOND FUND', 'MERIDIAN GLOBAL BALANCED FUND CLASS B'];
const COUPONS = [
  'QUARTERLY COUPON OF THE SIGNATURE BALANCED INCOME MANDATE, PAID TO THE SETTLEMENT ACCOUNT OF THE HARBOURLIGHT FAMILY FOUNDATION',
  'MONTHLY COUPON',
];

/** In which order the categories follow one another, over and over. */
const ROUND: readonly IncomeCategory[] = ['ISDD', 'IDA', 'IDA', 'ID', 'ISSCD', 'ISCD', 'IPL', 'ISSN', 'RI'];

const toCents = (amount: number) => Math.round(amount * 100) / 100;

function createPayment(
  index: number,
  cifId: number,
  day: Dayjs,
  currencies: readonly string[],
): PaymentRecord {
  // The category repeats every nine payments: index 20 gives 20 % 9 = 2, the third entry.
  const categoryId = ROUND[index % ROUND.length] ?? IncomeCategory.DIVIDEND;
  // The text moves on once per round, not per payment. With `index % 3` a category that comes once
  // in nine payments would get the same share each time.
  const pick = (texts: readonly string[]) => texts[Math.floor(index / ROUND.length) % texts.length];
  // From 180.00 to 24,179.99. Index 0 and CIF 1 give 896,632, so 8,966.32 + 180 = 9,146.32.
  const gross = toCents(180 + (((index + 1) * 791_903 + cifId * 104_729) % 2_400_000) / 100);
  // The index sets payments of one day apart. CIF 12 with index 7 on 5 March 2025 gives
  // 250305120007.
  const number = `${day.format('YYMMDD')}${cifId}${String(index).padStart(4, '0')}`;
  // Net is taken from the rounded tax, so both add up to the gross: 9,146.32 at 0.3 gives 2,743.90
  // and 6,402.42.
  const taxed = (rate: number) => ({
    taxAmt: toCents(gross * rate),
    netAmt: toCents(gross - toCents(gross * rate)),
  });
  const security = (names: readonly string[], rate: number) => ({
    ...taxed(rate),
    secName: pick(names),
    isin: `XX${number.slice(-10)}`,
  });
  const term = {
    principalAmt: Math.round(gross / 10) * 1000,
    valueDate: day.subtract(3, 'month').format('YYYY-MM-DD'),
  };

  // All categories are filled in and one is picked. It is spread last below, so its own
  // `grossAmount` replaces the common one, as the negative one of IPL does.
  const fields: Record<IncomeCategory, PaymentRecord> = {
    IDA: { grossAmount: toCents(gross / 40) },
    ID: term,
    ISDD: security(SHARES, 0.3),
    ISCD: security(BONDS, 0),
    ISSCD: { paymentDetails: pick(COUPONS) },
    ISSN: {
      netAmt: 0,
      ftReference: `FT${number}`,
      creditTheirRef: 'FIXED COUPON NOTE ON NORTHMERE RAIL AND PORTS',
    },
    RI: security(FUNDS, 0.1),
    IPL: { ...term, grossAmount: -gross },
  };
  return {
    categoryId,
    payCurrency: currencies[Math.floor(index / 2) % currencies.length],
    grossAmount: gross,
    payDate: day.format('YYYY-MM-DD'),
    reference: `TR${number}`,
    ...fields[categoryId],
  };
}

/** One page. With a `rowCount` a CIF has that many payments, whatever the period. */
export function getIncome(request: IncomeExpenseRequest, rowCount?: number): IncomeExpenseResponse {
  const { cifId, investmentCenter, currencies, categories, transactionPeriod, txnRange } = request;
  const today = getToday();
  const from =
    transactionPeriod === 'YTD' ? today.startOf('year') : today.subtract(Number(transactionPeriod), 'month');
  // The extra day counts today itself: on 10 January, YTD gives 9 + 1 = 10 days and so 40
  // payments.
  const days = Math.min(today.diff(from, 'day') + 1, DAYS_KEPT);
  // Null asks for everything; an empty list matches nothing.
  const isAsked = (asked: string[] | null, value: string | null | undefined) =>
    !asked || asked.includes(value ?? '');

  const payments = countTo(rowCount ?? days * PAYMENTS_A_DAY)
    .map((index) => {
      const day = today.subtract(Math.floor(index / PAYMENTS_A_DAY), 'day');
      return createPayment(index, Number(cifId), day, getCurrencies(investmentCenter));
    })
    .filter(
      ({ categoryId, payCurrency }) => isAsked(categories, categoryId) && isAsked(currencies, payCurrency),
    );

  // The range counts from 1 and includes both ends: "21-40" becomes `slice(20, 40)`. Without a
  // second number the page runs to the end.
  const [first = 1, last] = txnRange.split('-').map(Number);
  const page = payments.slice(first - 1, last);
  // The page is split after it is cut, so its size covers both lists together. The total counts
  // the filtered payments of all pages.
  return {
    idaTransactions: page.filter(({ categoryId }) => categoryId === IncomeCategory.DEMAND_ACCOUNT_INTEREST),
    transactionsDetails: page.filter(
      ({ categoryId }) => categoryId !== IncomeCategory.DEMAND_ACCOUNT_INTEREST,
    ),
    fromDate: from.format('YYYY-MM-DD'),
    asOfDate: today.format('YYYY-MM-DD'),
    txnTotalCount: String(payments.length),
  };
}
