/*
 * Turns the demo portfolio's compact tuples into records shaped like the back end's, and derives
 * the sums, shares, returns and past net worth from them. `addUp` runs each account and position
 * through the record builders, sums the amounts already converted into the portfolio's currency,
 * and adds the totals of `getTotals`. `getPercentages` needs that result, because it divides by
 * its `ASSETS` entry. The performance functions read one list of monthly percentages, newest
 * first. Nothing is kept between calls.
 */
import type { AccountRecord, GroupValues, InvestmentRecord, PortfolioPerformance } from '../api';
import { type InvestmentClass, investmentClassTable } from '../model/investmentClassTable';
import { ACCOUNT_GROUPS, type AccountGroup, ProductGroup } from '../model/ProductGroup';
import {
  type DemoAccount,
  type DemoCurrency,
  type DemoPortfolio,
  type DemoPosition,
  USD_RATES,
} from './demoClient';

export type Figures = Record<string, number>;

/**
 * The price of these classes is for 100 of the quantity, so the quantity is divided by 100 before
 * it is multiplied.
 */
const PRICED_IN_PER_CENT: readonly InvestmentClass[] = [
  ProductGroup.BOND,
  ProductGroup.SHORT_TERM_INVESTMENT,
];

/**
 * Halves go up, towards the positive side: 0.125 becomes 0.13, but -0.125 becomes -0.12.
 */
export const toCents = (amount: number) => Math.round(amount * 100) / 100;
/**
 * Rounds once, after adding, which removes binary residue such as that of 0.1 + 0.2. An empty list
 * gives 0.
 */
const sum = (amounts: readonly number[]) => toCents(amounts.reduce((total, amount) => total + amount, 0));

export function convert(amount: number, from: DemoCurrency, to: DemoCurrency): number {
  // Goes through US dollars: a rate is the dollars for one unit of a currency. With rates of 0.125
  // and 1, 800 becomes 100. Only the end result is rounded.
  return toCents((amount * USD_RATES[from]) / USD_RATES[to]);
}

/** One account as the back end lists it, also in the portfolio's currency. */
export function toAccountRecord(
  [accountTitle, currency, balance, details]: DemoAccount,
  index: number,
  { currency: referCurrency, asOf }: DemoPortfolio,
): AccountRecord & { referBalanceAmt: number } {
  // Interest that is absent or zero leaves both interest fields out below, since spreading 0 adds
  // nothing.
  const interest = Number(details?.interestAmt ?? 0);
  // The order matters: `details` may replace the date above it, but not the computed fields after
  // it.
  return {
    ...(details && { formattedAsOfDate: `${asOf}T00:00:00.000+0800` }),
    ...details,
    index,
    accountTitle,
    balanceAmt: balance,
    balanceCurrencyId: currency,
    referBalanceAmt: convert(balance, currency, referCurrency),
    referCurrencyId: referCurrency,
    ...(interest && {
      interestCurrencyId: currency,
      referInterestAmt: convert(interest, currency, referCurrency),
    }),
  };
}

/** One instrument as the back end lists it, valued at its market price. */
export function toInvestmentRecord(
  [accountTitle, descLine1, currency, quantity, averagePrice, marketPrice, details]: DemoPosition,
  index: number,
  investmentClass: InvestmentClass,
  { currency: referCurrency, asOf }: DemoPortfolio,
): InvestmentRecord & { referValuationAmt: number; unrealisedReferenceAmt: number } {
  // A bond quantity of 200,000 at a price of 98.5 is 2,000 units, worth 197,000.
  const units = PRICED_IN_PER_CENT.includes(investmentClass) ? quantity / 100 : quantity;
  const valuation = toCents(units * marketPrice);
  // 100 units bought at 12 and now priced at 15 are worth 1,500, with 300 unrealised and a
  // percentage of "25.00".
  const unrealised = toCents(units * (marketPrice - averagePrice));
  const interest = Number(details?.interestAmt ?? 0);
  // `details` comes first, so that computed fields win over its own. An average price of 0 gives
  // "0.00" instead of a division by zero.
  return {
    ...details,
    index,
    accountTitle,
    descLine1,
    ...{ [getQuantityField(investmentClass)]: String(quantity) },
    averagePrice,
    marketPriceAmt: marketPrice,
    valuationAmt: valuation,
    valuationCurrencyId: currency,
    referValuationAmt: convert(valuation, currency, referCurrency),
    referCurrencyId: referCurrency,
    unrealisedValuationAmt: unrealised.toFixed(2),
    unrealisedReferenceAmt: convert(unrealised, currency, referCurrency),
    unrealisedPercentage: averagePrice ? ((marketPrice / averagePrice - 1) * 100).toFixed(2) : '0.00',
    interestCurrencyId: interest ? currency : ' ',
    ...(interest && { referInterestAmt: convert(interest, currency, referCurrency) }),
    asOfDt: `${asOf}T00:00:00.000+0800`,
  };
}

/**
 * The quantity has no field of its own across the classes: it travels as text in whichever field
 * this picks, and replaces what `details` had there.
 */
function getQuantityField(investmentClass: InvestmentClass): keyof InvestmentRecord {
  if (investmentClass === ProductGroup.OTHER_INVESTMENT) return 'quantityOrBalance';
  return investmentClass === ProductGroup.SHORT_TERM_INVESTMENT ? 'descLine3' : 'descLine2';
}

/** What the portfolio holds by group and class, the totals, and the profits not yet taken. */
export function addUp(portfolio: DemoPortfolio): { groupValues: Figures; unrealised: Figures } {
  // A group that the portfolio lacks gets no entry, while an empty list gets 0. `getPercentages`
  // tells the two apart by the key's presence.
  const groupValues: Figures = {};
  const unrealised: Figures = {};
  for (const group of ACCOUNT_GROUPS) {
    const accounts = portfolio.accounts[group];
    if (accounts) {
      const records = accounts.map((account, index) => toAccountRecord(account, index, portfolio));
      groupValues[group] = sum(records.map(({ referBalanceAmt }) => referBalanceAmt));
    }
  }
  for (const { key } of investmentClassTable) {
    const positions = portfolio.positions[key];
    if (positions) {
      const records = positions.map((position, index) => toInvestmentRecord(position, index, key, portfolio));
      groupValues[key] = sum(records.map(({ referValuationAmt }) => referValuationAmt));
      unrealised[key] = sum(records.map(({ unrealisedReferenceAmt }) => unrealisedReferenceAmt));
    }
  }
  return { groupValues: { ...groupValues, ...getTotals(groupValues) }, unrealised };
}

const LIABILITIES: readonly AccountGroup[] = [
  ProductGroup.LOAN,
  ProductGroup.MORTGAGES,
  ProductGroup.LETTER_OF_CREDIT_GUARANTEES,
];
/**
 * Both the total and the shares are taken over this list, so a class missing here would be missing
 * from both.
 */
const ASSETS = [ProductGroup.CASH, ...investmentClassTable.map(({ key }) => key)] as const;

export function getTotals(groupValues: Figures) {
  // An absent group counts as 0, so a portfolio without loans still has a `LIABILITIES` figure.
  const total = (groups: readonly string[]) => sum(groups.map((group) => groupValues[group] ?? 0));
  const assets = total(ASSETS);
  const liabilities = total(LIABILITIES);
  return { ASSETS: assets, LIABILITIES: liabilities, NET_WORTH: toCents(assets - liabilities) };
}

/** Each class's share of the assets with two decimals; together they are exactly 100. */
export function getPercentages(groupValues: Figures): GroupValues {
  // The divisor 1 stands in when the assets are zero, which would otherwise give NaN.
  const shares = ASSETS.filter((group) => group in groupValues).map((group) => ({
    group,
    percentage: toCents(((groupValues[group] ?? 0) / (groupValues.ASSETS || 1)) * 100),
  }));
  const [largest, ...others] = shares.toSorted((one, other) => other.percentage - one.percentage);
  // The largest share takes up the rounding difference: three equal classes get 33.33 each, and
  // one of them becomes 33.34. Sorting copied the list but not its items, so the change shows in
  // `shares`, which keeps the order of the classes.
  if (largest) largest.percentage = toCents(100 - sum(others.map(({ percentage }) => percentage)));
  return Object.fromEntries(shares.map(({ group, percentage }) => [group, percentage]));
}

/** The months back from the given day, newest first. */
function listMonths(asOf: string, count: number): { month: number; year: number }[] {
  const [year = 0, month = 1] = asOf.split('-').map(Number);
  return Array.from({ length: count }, (_, age) => {
    // Counts months from year 0 with January as 0, so that steps cross the year's end: two months
    // back from 2024-02 is 24,287, which is month 12 of 2023.
    const months = year * 12 + month - 1 - age;
    return { month: (months % 12) + 1, year: Math.floor(months / 12) };
  });
}

/**
 * Multiplies growth factors instead of adding percentages: 10 and -10 give 1.1 × 0.9, so -1. A
 * null month counts as no change, and an empty list gives 0.
 */
const compound = (percentages: readonly (number | null)[]) =>
  toCents((percentages.reduce<number>((growth, value) => growth * (1 + (value ?? 0) / 100), 1) - 1) * 100);

export function getPerformance({
  asOf,
  performance,
  isRestricted = false,
}: DemoPortfolio): PortfolioPerformance {
  const months = listMonths(asOf, performance.length);
  // As the months run newest first, those of the current year are the first ones, and their number
  // can serve as the end of the slice.
  const monthsOfYear = months.filter(({ year }) => year === months[0]?.year).length;
  return {
    monthly: months.map((month, age) => ({ ...month, performance: performance[age] ?? null })),
    ytd: isRestricted ? null : compound(performance.slice(0, monthsOfYear)),
    lastMonth: performance[0],
    lastThreeMonths: compound(performance.slice(0, 3)),
    isRestricted,
  };
}

/** Back from today's net worth, as the portfolio performed. */
export function getNetPositions({ asOf, performance }: DemoPortfolio, netWorth: number) {
  let value = netWorth;
  const monthly = listMonths(asOf, performance.length).map((month, age) => {
    const percentage = performance[age] ?? null;
    const netPosition = percentage === null ? null : value.toFixed(2);
    // Undoes the month's growth to reach the value one month earlier: 1,100 after a month of 10%
    // was 1,000 before. This has to follow the formatting of the month's own value. A null month
    // shows no value and leaves the running one as it is.
    value /= 1 + (percentage ?? 0) / 100;
    return { ...month, netPosition };
  });
  return { monthly };
}
