/*
 * Reads single facts out of an investment record: its heading, quantity, dates, currency, and
 * whether it has a gain or a pending settlement. The same description lines mean different things
 * from class to class, so several helpers take the category, which must be in capitals to match.
 * All are pure functions, and the list and the full record share them so that both agree.
 */
import type { Amount, InvestmentRecord } from '../api';
import { formatNumberText } from '../model/formatAmount';
import { ProductGroup } from '../model/ProductGroup';

type Value = Amount | null | undefined;

const { BOND, EQUITIES, OTHER_INVESTMENT, PORTFOLIO_INVESTMENT, SHORT_TERM_INVESTMENT } = ProductGroup;

/** What is absent or no number counts as 0. */
export const readNumber = (value: Value) => Number(value) || 0;

/**
 * The shared formatter answers `-` where it has no number; here that reads `0.00`.
 */
export function formatInstrumentNumber(value: Value): string {
  const text = formatNumberText(typeof value === 'string' ? value.trim() : value);
  return text === '-' ? '0.00' : text;
}

/** The back end writes a blank where there is no currency. */
export function formatCurrencyAmount(currency: string | null | undefined, amount: Value): string {
  // The outer trim removes the gap that a missing currency leaves: null and 5 give the number
  // alone.
  return `${currency ?? ''} ${formatInstrumentNumber(amount)}`.trim();
}

export function getInstrumentCurrency({ valuationCurrencyId, interestCurrencyId }: InvestmentRecord): string {
  return (valuationCurrencyId || interestCurrencyId || '').trim();
}

/** Equities carry their kind of share in the title; the other classes have it on a line of its own. */
export function getInstrumentHeading(
  category: string,
  { accountTitle, descLine1 }: InvestmentRecord,
): { title: string; subtitle?: string } {
  // Elsewhere `descLine1` becomes the subtitle. For an equity, blank parts are dropped before
  // joining, so no stray space is left.
  if (category !== EQUITIES) return { title: accountTitle ?? '', subtitle: descLine1 };
  return { title: [accountTitle, descLine1].filter((part) => part?.trim()).join(' ') };
}

export function getInstrumentQuantity(category: string, record: InvestmentRecord): string {
  // The quantity has a field of its own only here; short-term investments have it in `descLine3`,
  // the rest in `descLine2`.
  if (category === OTHER_INVESTMENT) return formatInstrumentNumber(record.quantityOrBalance);
  return formatInstrumentNumber(category === SHORT_TERM_INVESTMENT ? record.descLine3 : record.descLine2);
}

export function getInstrumentAsOfDate(
  type: string,
  { formattedAsOfDate, asOfDt }: InvestmentRecord,
  formatDate: (date: string) => string,
): string {
  // An empty `formattedAsOfDate` is passed over too, and `asOfDt` is formatted instead.
  return (type.toUpperCase() === 'LIABILITY' && formattedAsOfDate) || formatDate(asOfDt ?? '');
}

export function getAccruedPeriod(category: string, { descLine3, descLine4 }: InvestmentRecord): string {
  return (category === BOND || category === PORTFOLIO_INVESTMENT ? descLine3 : descLine4) ?? '';
}

export function hasUnrealisedPL(record: InvestmentRecord): boolean {
  // Both figures must differ from 0: an amount of 50 without a percentage counts as none.
  return readNumber(record.unrealisedValuationAmt) !== 0 && readNumber(record.unrealisedPercentage) !== 0;
}

export function hasPendingSettlement({ purchaseQty, saleQty }: InvestmentRecord): boolean {
  // One side is enough, and a negative quantity does not count.
  return readNumber(purchaseQty) > 0 || readNumber(saleQty) > 0;
}

/** "FUND 2" before "fund 10". */
const titleOrder = new Intl.Collator('en', { numeric: true, sensitivity: 'base' });

export function sortInstruments(records: readonly InvestmentRecord[]): InvestmentRecord[] {
  // Sorts a copy, so the caller's array keeps its order. Records without a title compare as empty
  // and come first; equal titles stay in the order they came.
  return records.toSorted((one, other) =>
    titleOrder.compare(one.accountTitle ?? '', other.accountTitle ?? ''),
  );
}
