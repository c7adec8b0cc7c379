/*
 * Invents the history of a demo cash account by repeating one pattern of a month backwards from
 * today, then picks the rows that a request asks for. `getTransactionHistory` finds the account by
 * its one-based numbers, `listTransactions` builds rows newest first, and `getDays` turns the
 * request into a range of days. Dates hang on the device's clock, so the same request gives other
 * dates tomorrow, with the same amounts.
 */
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { TransactionHistoryRequest, TransactionHistoryResponse, TransactionRecord } from '../api';
import { DEFAULT_PERIOD, REQUEST_DAY_PATTERN } from '../transactions/historyRequest';
import type { DemoAccount, DemoCif } from './demoClient';
import { toCents } from './portfolioFigures';

// Without this plugin, dayjs doesn't read the request's days by the pattern given to it.
dayjs.extend(customParseFormat);

/** Days since the deposit of a month was placed. */
const DEPOSIT_AGE = 21;

/**
 * What happens on an account in about a month, newest first: shares of its balance, which add up to nothing. Securities
 * have a price, and are traded in whole units.
 */
const MONTH: readonly (readonly [
  daysAgo: number,
  share: number,
  what: string,
  detail: string,
  price?: number,
])[] = [
  [0, 0.0012, 'CREDIT INTEREST', ''],
  [0, -0.031, 'OUTWARD REMITTANCE', 'ST ALDHELM COLLEGE, FEES FOR THE TERM'],
  [2, 0.24, 'MATURED TIME DEPOSIT', '{deposit}'],
  [2, 0.0026, 'TIME DEPOSIT INTEREST', '{deposit}'],
  [5, -0.118, 'SECURITIES PURCHASE', 'CASH-001 - {units}/131.75 LUMEN BAY SEMICONDUCTORS', 131.75],
  [9, 0.0094, 'DIVIDEND 股息', '青嶼新能源控股 QINGYU NEW ENERGY HOLDINGS'],
  [13, -0.0007, 'CUSTODY FEE', ''],
  [
    16,
    0.0865,
    'INWARD REMITTANCE',
    'HARBOURLIGHT FAMILY FOUNDATION FOR EDUCATION AND THE ARTS, DISTRIBUTION',
  ],
  [DEPOSIT_AGE, -0.24, 'TIME DEPOSIT PLACEMENT', '{deposit}'],
  [26, 0.05, 'SECURITIES SALE', 'CASH-002 - {units}/236.50 ALDERWICK PHARMACEUTICALS', 236.5],
];
/**
 * Each age in `MONTH` has to stay below this, or the rows of neighbouring months would no longer
 * run newest first.
 */
const DAYS_OF_MONTH = 30;
const USUAL_COUNT = 24 * MONTH.length;

/** Its movements are larger than its balance, so it was overdrawn at times. */
const OVERDRAWN_ACCOUNT = 'CHF CURRENT ACCOUNT';

/** Back from today's balance. An account with nothing on it was never used. */
function listTransactions([title, currency, balance]: DemoAccount, count: number): TransactionRecord[] {
  if (balance === 0) return [];
  // Six times the turnover makes the matured deposit 1.44 times the balance, so the account stood
  // below zero before it came in.
  const turnover = title === OVERDRAWN_ACCOUNT ? 6 * balance : balance;
  let balanceAmt = balance;
  // Builds whole months and cuts the surplus: 25 rows need three months, of which 30 rows are
  // made.
  return Array.from({ length: Math.ceil(count / MONTH.length) })
    .flatMap((_, month) =>
      MONTH.map(([daysAgo, share, what, detail, price], place) => {
        // Varies the months between two thirds and four thirds of the usual size, the same way on
        // each call. One factor for the whole month keeps its shares cancelling out, apart from
        // rounding and whole units.
        const amount = share * turnover * (1 + Math.sin(month) / 3);
        // With a turnover of 100,000 the first month's purchase of 11,800 at 131.75 becomes 90
        // units, so 11,857.50 is booked. At least one unit is traded.
        const units = price ? Math.max(1, Math.round(Math.abs(amount) / price)) : 0;
        const creditDebit = toCents(price ? Math.sign(amount) * units * price : amount);
        const getDay = (age: number) => dayjs().subtract(month * DAYS_OF_MONTH + age, 'day');
        const record = {
          index: month * MONTH.length + place + 1,
          creditDebit,
          transactionDescription1: what,
          datePosted: `${getDay(daysAgo).format('YYYY-MM-DD')}T00:00:00.000Z`,
          balanceCurrencyId: currency,
          transactionDescription2: detail
            .replace('{units}', String(units))
            .replace('{deposit}', `TD${getDay(DEPOSIT_AGE).format('YYMMDD')}01`),
          balanceAmt,
        };
        // Going back in time, a movement is taken off to get the balance of the next, older row.
        // It must come after the record has taken the current balance.
        balanceAmt = toCents(balanceAmt - creditDebit);
        return record;
      }),
    )
    .slice(0, count);
}

function getDays({ transactionPeriod, fromDate, toDate }: TransactionHistoryRequest) {
  // A complete range wins over the period; a single day of it is ignored.
  if (fromDate && toDate) return [dayjs(fromDate, REQUEST_DAY_PATTERN), dayjs(toDate, REQUEST_DAY_PATTERN)];
  // No days means that the rows are limited by number instead of by date.
  if (transactionPeriod === DEFAULT_PERIOD) return [];
  // Today counts as one of the days, so "7" starts six days ago.
  return [dayjs().subtract(Number(transactionPeriod) - 1, 'day'), dayjs()];
}

/** With a `rowCount` the answer has that many rows, whatever the period. */
export function getTransactionHistory(
  client: readonly DemoCif[],
  request: TransactionHistoryRequest,
  rowCount?: number,
): TransactionHistoryResponse {
  const { cifNo, portfolioNo, productAccountNo, transactionPeriod } = request;
  const portfolio = client[Number(cifNo) - 1]?.portfolios[Number(portfolioNo) - 1];
  const account = portfolio?.accounts.CASH?.[Number(productAccountNo) - 1];
  const all = account ? listTransactions(account, rowCount ?? USUAL_COUNT) : [];
  const [from, to] = getDays(request);
  // Keeps only the calendar day, as midnight UTC would fall on the day before on devices west of
  // Greenwich. Without a record it gives today, which becomes the start of an empty answer.
  const getDay = (record: TransactionRecord | undefined) => dayjs(record?.datePosted?.slice(0, 10));
  const asked = from
    ? all.filter((record) => !getDay(record).isBefore(from, 'day') && !getDay(record).isAfter(to, 'day'))
    : all.slice(0, Number(DEFAULT_PERIOD));

  return {
    index: Number(productAccountNo),
    transactionPeriod,
    cashAcctTxnList: rowCount ? all : asked,
    fromDate: (from ?? getDay(asked.at(-1))).format(REQUEST_DAY_PATTERN),
    toDate: (to ?? dayjs()).format(REQUEST_DAY_PATTERN),
    portfolioIndex: Number(portfolioNo),
    cifNo,
  };
}
