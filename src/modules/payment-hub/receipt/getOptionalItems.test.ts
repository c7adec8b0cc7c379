/*
 * Checks which facts a payment yields and in what order, as a table of payments with the lines
 * expected from each.
 */
import { expect, it } from 'vitest';
import type { PaymentHistoryItem } from '../records/historyRecords';
import { getOptionalItems } from './getOptionalItems';

/**
 * The flag for a currency conversion is missing on purpose: the second case shows that a rate
 * without it yields nothing.
 */
const CONVERSION = {
  fromAccountCurrencyCode: 'AED',
  fromAccountAmount: 8814,
  toAccountCurrencyCode: 'USD',
  exchangeRate: 3.67,
};

it.each<[string, PaymentHistoryItem, string[]]>([
  [
    'a conversion',
    { ...CONVERSION, crossCurrency: true },
    ['convertedFrom: AED 8814', 'exchangeRate: USD 1 = AED 3.67'],
  ],
  ['no conversion for a rate alone', CONVERSION, []],
  ['zero, but no empty text', { chargesToDebit: 0, reason: '' }, ['debitCharges: 0']],
  [
    "the back end's fields, even empty, between recurrence and remark",
    {
      remark: 'Thanks',
      configList: [
        { fieldName: 'Fee', isCurrency: true, currencyCode: 'TWD', amount: 1200 },
        { fieldName: 'Code' },
      ],
      recurrenceEndDate: '2026-03-01',
    },
    ['endDate: 01 Mar 2026', 'Fee: TWD 1,200', 'Code: ', 'remark: Thanks'],
  ],
])('lists %s', (_, payment, lines) => {
  // The translation returns its key, so own facts appear under their key and the back end's fields
  // under their given name. One joined line per fact checks title, content and order at once.
  expect(getOptionalItems(payment, (key) => key).map(({ title, content }) => `${title}: ${content}`)).toEqual(
    lines,
  );
});
