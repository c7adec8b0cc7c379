/*
 * Turns payments as the back end sends them into the titled groups that the history lists draw,
 * and answers small questions about a single payment. Grouping formats the day first, gathers the
 * payments under it and then puts their account numbers into plain form. Nothing here changes its
 * input: items are copied.
 */
import { PasswordTableUtils } from '@/services/crypto/PasswordTableUtils';
import { DatePattern, DateUtils } from '@/services/formatting/DateUtils';
import { groupInOrder } from '@/services/formatting/groupInOrder';
import { NumberUtils } from '@/services/formatting/NumberUtils';
import {
  type PaymentHistoryGroup,
  type PaymentHistoryItem,
  TransactionStatus,
  TransactionType,
} from '../records/historyRecords';

/**
 * Also serves as the group title, so payments whose dates format alike fall into one group. A
 * missing date gives an empty title.
 */
export const formatDay = (date: string | undefined) =>
  DateUtils.getInstance().formatDate(date, DatePattern.DDMMMYYYY);

/** The figure alone; the currency decides on its decimals. */
export const formatAmount = (amount: number | undefined, currencyCode: string | undefined) =>
  NumberUtils.formatAmountWithCurrency({ amount, currencyCode });

/**
 * True for these two statuses alone; any other status, or none, gives false.
 */
export const showTransactionStatusTag = ({ status }: PaymentHistoryItem) =>
  status === TransactionStatus.SCHEDULED || status === TransactionStatus.RECURRING;

/**
 * Decided by the type code alone, not by the amount or the accounts.
 */
export const isIncomingTransaction = ({ transactionTypeCode }: PaymentHistoryItem) =>
  transactionTypeCode === TransactionType.OWN_ACCOUNT;

/** The item with its account numbers in plain form, as far as the client's password table gives that. */
export function formatHistoryItem(item: PaymentHistoryItem, securityConfig: string): PaymentHistoryItem {
  // The test is || and not ??, so an empty result also falls back to the number as received.
  const toPlain = (number: string | undefined) =>
    PasswordTableUtils.decrypt(number, securityConfig) || number;
  return {
    ...item,
    fromAccountNumber: toPlain(item.fromAccountNumber),
    toAccountNumber: toPlain(item.toAccountNumber),
  };
}

/** What is pending, then one group for each day, in the back end's order. */
export function getGroupedPaymentHistory(
  translate: (key: string) => string,
  transactions: readonly PaymentHistoryItem[],
  pendingTransactions: readonly PaymentHistoryItem[] = [],
  securityConfig = '',
): PaymentHistoryGroup[] {
  // Shared by the pending group and the day groups, so account numbers are treated alike in both.
  const toGroup = (title: string, items: readonly PaymentHistoryItem[]) => ({
    title,
    historyList: items.map((item) => formatHistoryItem(item, securityConfig)),
  });
  // Each day is a pair of title and items, spread into the two parameters. Days stand in order of
  // first appearance: 1 March, 2 March, 1 March gives two groups, with the first and third
  // payments together.
  const days = groupInOrder(transactions, ({ transferDate }) => formatDay(transferDate)).map((day) =>
    toGroup(...day),
  );
  // Without this, an empty pending group would stand as a bare heading above the days.
  if (pendingTransactions.length === 0) return days;
  return [
    toGroup(translate('pages.landing.tab.transactions.pendingExecution'), pendingTransactions),
    ...days,
  ];
}
