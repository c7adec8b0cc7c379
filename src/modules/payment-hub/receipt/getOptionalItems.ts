/*
 * Gathers the facts that only some payments have into one list of titles and texts. The payment's
 * own fields get translated titles and are dropped when empty. The fields that the back end
 * describes itself keep their given names, are kept even when empty, and stand between the
 * recurrence and charges and the closing reason and remark.
 */
import { formatAmount, formatDay } from '../history/historyRules';
import type { PaymentHistoryItem, TransactionField } from '../records/historyRecords';

export interface OptionalFact {
  title: string;
  content: string;
}

type Value = string | number | null | undefined;

/** Zero is a value. */
const isNil = (value: Value) => value === undefined || value === null || value === '';

/**
 * Leaves out missing words together with their space: an amount without a currency becomes "8814",
 * not " 8814".
 */
const join = (...words: Value[]) => words.filter((word) => !isNil(word)).join(' ');

/**
 * A currency field with TWD and 1200 becomes "TWD 1,200"; any other shows its fieldValue, or empty
 * text without one.
 */
const describeField = ({
  fieldName = '',
  fieldValue,
  isCurrency,
  currencyCode,
  amount,
}: TransactionField) => ({
  title: fieldName,
  content: isCurrency ? join(currencyCode, formatAmount(amount, currencyCode)) : join(fieldValue),
});

/** The further facts of a payment, in the order of the receipt. */
export function getOptionalItems(
  payment: PaymentHistoryItem,
  translate: (key: string) => string,
): OptionalFact[] {
  // Object.entries keeps the order in which the keys were written, so the order of the literals
  // below is the order on the receipt.
  const listPresent = (facts: Record<string, Value>) =>
    Object.entries(facts)
      .filter(([, value]) => !isNil(value))
      .map(([key, value]) => ({ title: translate(key), content: String(value) }));

  const { fromAccountCurrencyCode: debited, toAccountCurrencyCode: credited } = payment;
  // Both texts are built for each payment, and "1 =" keeps the rate from ever being empty. The
  // filter would therefore let it through, and only the crossCurrency flag below holds it back. A
  // USD payment from an AED account at 3.67 reads "USD 1 = AED 3.67".
  const conversion = {
    convertedFrom: join(debited, payment.fromAccountAmount),
    exchangeRate: join(credited, '1 =', debited, payment.exchangeRate),
  };

  // Spreading a false or undefined crossCurrency adds no keys, so the conversion simply drops out.
  return [
    ...listPresent({
      ...(payment.crossCurrency && conversion),
      recurrenceInterval: payment.recurrenceInterval,
      occurrence: payment.recurrenceOccurrence,
      nextTransfer: formatDay(payment.recurrenceNextTransferDate),
      startDate: formatDay(payment.recurrenceStartDate),
      endDate: formatDay(payment.recurrenceEndDate),
      debitCharges: payment.chargesToDebit,
    }),
    ...(payment.configList ?? []).map(describeField),
    ...listPresent({ reason: payment.reason, remark: payment.remark }),
  ];
}
