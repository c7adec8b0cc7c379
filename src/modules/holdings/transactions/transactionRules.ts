import type { TFunction } from 'i18next';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import { groupInOrder } from '@/services/formatting/groupInOrder';
import { readDay } from '@/services/formatting/readDay';
import type { TransactionRecord } from '../api';

export const TransactionDirection = { INCOMING: 'C', OUTGOING: 'D' } as const;
type TransactionDirection = (typeof TransactionDirection)[keyof typeof TransactionDirection];

export function getDirection({ creditDebit }: TransactionRecord): TransactionDirection {
  return Number(creditDebit) > 0 ? TransactionDirection.INCOMING : TransactionDirection.OUTGOING;
}

/** Looks through every field that the back end sent, shown or not. */
export function searchTransactions(
  transactions: readonly TransactionRecord[],
  text: string,
): readonly TransactionRecord[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted) return transactions;
  return transactions.filter((record) => Object.values(record).join('').toLowerCase().includes(wanted));
}

interface TransactionDay {
  /** Empty for transactions without a date. */
  historyDate: string;
  historyList: TransactionRecord[];
}

/** The days in the order in which they first appear. */
export function groupTransactionsByDate(
  transactions: readonly TransactionRecord[],
  t: TFunction,
): TransactionDay[] {
  const days = groupInOrder(transactions, ({ datePosted }) => readDay(datePosted)?.getTime());
  return days.map(([time, historyList]) => ({
    historyDate: formatDateByPattern(time === undefined ? undefined : new Date(time), t, 'DDMMYYYY') ?? '',
    historyList,
  }));
}
