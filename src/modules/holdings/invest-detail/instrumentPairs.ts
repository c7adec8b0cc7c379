/*
 * Turns one investment record into label and value pairs for a list row, the full detail and the
 * pending trades. The class decides which pairs exist, through flags that the row and the detail
 * share, while the record's own figures decide whether profit and interest appear. Labels leave
 * here as keys, values as formatted text.
 */
import type { InvestmentRecord } from '../api';
import { formatNumberText } from '../model/formatAmount';
import { ProductGroup } from '../model/ProductGroup';
import {
  formatCurrencyAmount,
  formatInstrumentNumber,
  getAccruedPeriod,
  getInstrumentAsOfDate,
  getInstrumentCurrency,
  getInstrumentQuantity,
  hasUnrealisedPL,
  readNumber,
} from './instrumentFields';

/** A key under "pages.investDetail" and its value; the profit or loss has none, since it is drawn. */
export type Pair = readonly [label: string, value?: string];
type Columns = readonly [left: Pair[], right: Pair[]];

/**
 * Lets a pair be written as "condition && pair": a condition that fails leaves false, which is
 * dropped here. The order of the arguments is therefore the order on the screen.
 */
const only = (...pairs: (Pair | false)[]) => pairs.filter((pair) => pair !== false);

/**
 * A category that matches none of these comparisons, such as EQUITIES, is priced, accrues nothing
 * and is labelled marketValuation.
 */
function describeClass(category: string) {
  const isShortTerm = category === ProductGroup.SHORT_TERM_INVESTMENT;
  const isOther = category === ProductGroup.OTHER_INVESTMENT;
  return {
    isShortTerm,
    isOther,
    isPriced: !isShortTerm && category !== ProductGroup.PORTFOLIO_INVESTMENT,
    accrues: isShortTerm || isOther || category === ProductGroup.BOND,
    valuationLabel: isShortTerm ? 'amountValuationCcy' : 'marketValuation',
  };
}

/** What a row of the list tells of an instrument. */
export function getRowFigures(category: string, item: InvestmentRecord) {
  const { isShortTerm, isOther, isPriced, valuationLabel } = describeClass(category);
  const currency = getInstrumentCurrency(item);
  // A row leaves the profit or loss out for short-term investments, though their detail blocks can
  // still show it.
  return {
    valuationLabel,
    valuation: formatCurrencyAmount(currency, item.valuationAmt),
    showsUnrealised: !isShortTerm && hasUnrealisedPL(item),
    pairs: only(
      isPriced && ['mktPrice', formatInstrumentNumber(item.marketPriceAmt)],
      !isShortTerm && [isOther ? 'QtyorBal' : 'quantity', getInstrumentQuantity(category, item)],
      isPriced && ['avgPrice', formatCurrencyAmount(currency, item.averagePrice)],
    ),
  };
}

/** The full record, as blocks of two columns. */
export function getDetailBlocks(
  category: string,
  item: InvestmentRecord,
  formatDate: (date: string) => string,
): Columns[] {
  const { isShortTerm, isOther, isPriced, accrues, valuationLabel } = describeClass(category);
  // The two interest amounts are tested apart, so one column may show interest without the other.
  const hasInterest = accrues && readNumber(item.interestAmt) !== 0;
  const hasReferInterest = accrues && readNumber(item.referInterestAmt) !== 0;
  // Blank for other investments, which drops the period pair below even where interest is shown.
  const period = isOther ? '' : getAccruedPeriod(category, item);
  const marketPrice: Pair = ['marketPrice', formatInstrumentNumber(item.marketPriceAmt)];
  const averagePrice: Pair = ['avgPurchasePrice', formatInstrumentNumber(item.averagePrice)];
  const quantity: Pair = [isOther ? 'quantityOrBalance' : 'quantity', getInstrumentQuantity(category, item)];
  const date: Pair = ['date', getInstrumentAsOfDate(category, item, formatDate)];

  // The date stands here for classes without interest and closes the right column for those with
  // it, so it appears once either way.
  const left = only(
    [valuationLabel, formatCurrencyAmount(item.valuationCurrencyId, item.valuationAmt)],
    isPriced && marketPrice,
    !isShortTerm && quantity,
    !accrues && date,
    hasInterest && ['valuationccy', formatCurrencyAmount(item.interestCurrencyId, item.interestAmt)],
    hasInterest && period !== '' && ['period', period],
  );
  const right = only(
    [
      isShortTerm ? 'amountRefCcy' : 'ref',
      formatCurrencyAmount(item.referCurrencyId, item.referValuationAmt),
    ],
    isPriced && averagePrice,
    hasUnrealisedPL(item) && ['unrealisedPL'],
    hasReferInterest && ['refccy', formatCurrencyAmount(item.referCurrencyId, item.referInterestAmt)],
    accrues && date,
  );
  // Short-term investments have no quantity or prices in the first block and get them in a second:
  // quantity and average price on the left, market price on the right.
  const prices: Columns[] = isShortTerm ? [[[quantity, averagePrice], [marketPrice]]] : [];
  return [[left, right], ...prices];
}

/**
 * A quantity of zero or less gives no pair, so the result may be empty. A purchase of '1500.50'
 * with a sale of '0.00' gives the one pair pendingPurchase, '1,500'.
 */
export function getPendingPairs({ purchaseQty, saleQty }: InvestmentRecord): Pair[] {
  return only(
    readNumber(purchaseQty) > 0 && ['pendingPurchase', formatNumberText(purchaseQty, { integerOnly: true })],
    readNumber(saleQty) > 0 && ['pendingSale', formatNumberText(saleQty, { integerOnly: true })],
  );
}
