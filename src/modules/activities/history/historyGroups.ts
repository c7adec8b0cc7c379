/*
 * Turns flat rows into titled groups for the history store. Statements get a month as title,
 * advices and payments a day, and a date that can't be read is its own title. Payments arrive in
 * pages, so the rows already grouped are flattened, joined with the new page and grouped again.
 */
import { groupInOrder } from '@/services/formatting/groupInOrder';
import type { AdviceRecord, PaymentRecord, StatementRecord } from '../api';
import type { ActivityHistoryGroup } from '../stores/useActivitiesHistoryStore';
import { readActivityDate } from './readActivityDate';

/** Groups and rows keep the order in which they came. Many rows share a date, and each date is read once. */
function groupByDate<Row>(
  rows: readonly Row[],
  getDate: (row: Row) => string | null | undefined,
  toTitle: (date: string) => string,
): ActivityHistoryGroup<Row>[] {
  const titles = new Map<string, string>();
  const getTitle = (row: Row) => {
    const date = getDate(row) ?? '';
    const title = titles.get(date) ?? toTitle(date);
    titles.set(date, title);
    return title;
  };
  return groupInOrder(rows, getTitle).map(([title, historyList]) => ({ title, historyList }));
}

/**
 * "5 Mar 2025" gives "Mar 2025". A text with fewer than three parts, such as "Mar 2025", stays
 * whole.
 */
function toMonth(date: string): string {
  const [, month, year] = date.split(' ');
  return year === undefined ? date : `${month} ${year}`;
}

const toDay = (date: string) => readActivityDate(date)?.format('DD MMM YYYY') ?? date;

export const groupStatementsByMonth = (rows: readonly StatementRecord[]) =>
  groupByDate(rows, (row) => row.stmtGenDate, toMonth);

export const groupAdvicesByDate = (rows: readonly AdviceRecord[]) =>
  groupByDate(rows, (row) => row.adviceGenDate, toDay);

const groupIncomeExpensesByPayDate = (rows: readonly PaymentRecord[]) =>
  groupByDate(rows, (row) => row.payDate, toDay);

/** Adds a page to the payments shown. Of equal rows the first one stays. */
export function addPayments(
  shown: readonly ActivityHistoryGroup<PaymentRecord>[],
  page: readonly PaymentRecord[],
): ActivityHistoryGroup<PaymentRecord>[] {
  // The JSON text is the identity of a row, so the same fields in another order count as a
  // different payment.
  const rows = new Map<string, PaymentRecord>();
  for (const row of [...shown.flatMap(({ historyList }) => historyList), ...page]) {
    const text = JSON.stringify(row);
    // Overwriting would put the new page's object in place of the old one, and IncomeDay compares
    // rows by identity to skip drawing.
    if (!rows.has(text)) rows.set(text, row);
  }
  return groupIncomeExpensesByPayDate([...rows.values()]);
}
