import type { TFunction } from 'i18next';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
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
  const days = new Map<number | undefined, TransactionDay>();
  for (const transaction of transactions) {
    const date = readDay(transaction.datePosted);
    const day = days.get(date?.getTime()) ?? {
      historyDate: formatDateByPattern(date, t, 'DDMMYYYY') ?? '',
      historyList: [],
    };
    day.historyList.push(transaction);
    days.set(date?.getTime(), day);
  }
  return [...days.values()];
}
