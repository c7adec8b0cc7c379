/*
 * Makes up statements and advices from today's date, so the same request on the same day gives the
 * same answer. `getStatements` builds a centre's full list, newest first, then narrows it to the
 * type and period asked for before numbering the rows. `getAdvices` numbers its days first and
 * drops those outside the period afterwards.
 */
import type { Dayjs } from 'dayjs';
import {
  type AdviceRecord,
  type EAdviceRequest,
  type EStatementRequest,
  type StatementRecord,
  StatementType,
} from '../api';
import { JERSEY } from '../filters/accountOptions';
import { MONTHS_KEPT } from '../filters/dateRules';
import { countTo, getToday, isWithin } from './mockDays';

/**
 * How far back advices go, in days, when no row count is given.
 */
const DAYS_KEPT = 1095;

const NAMES = {
  [StatementType.CONSOLIDATED]: 'Consolidated Statement',
  [StatementType.MARGIN]: 'Collateralised Trading Account Statement',
  [StatementType.DISCRETIONARY]: 'Discretionary Portfolio Statement',
  [StatementType.RND]: 'RND Statement',
  [StatementType.INTERIM]: 'Interim Statement',
};

interface Statement {
  type: keyof typeof NAMES;
  day: Dayjs;
  status?: string;
}

function listStatements(centre: string, isRequestedToday: boolean): Statement[] {
  const today = getToday();
  const interim = (day: Dayjs, status?: string) => ({ type: StatementType.INTERIM, day, status });
  const monthly = countTo(MONTHS_KEPT).flatMap((monthsAgo): Statement[] => {
    // Day 0 is the last day of the month before: on 15 March, `monthsAgo` 1 leads to 15 February
    // and then to 31 January.
    const day = today.subtract(monthsAgo, 'month').date(0);
    return [
      { type: StatementType.CONSOLIDATED, day },
      { type: StatementType.MARGIN, day },
      { type: centre === JERSEY ? StatementType.RND : StatementType.DISCRETIONARY, day },
      ...(monthsAgo % 3 === 1 ? [interim(day.date(12))] : []),
    ];
  });
  // Sorted by day, newest first; the sort is stable, so statements of one day keep the order in
  // which they are listed here.
  return [
    ...(isRequestedToday ? [interim(today, 'S')] : []),
    interim(today.subtract(1, 'day'), 'S'),
    interim(today.subtract(9, 'day'), 'F'),
    ...monthly,
  ].sort((one, other) => other.day.diff(one.day));
}

/** Hong Kong's consolidated statements come in traditional Chinese too, Singapore's in simplified. */
export function getStatements(
  request: EStatementRequest,
  centre: string,
  isRequestedToday: boolean,
): StatementRecord[] {
  const { statementType, portfolioNo } = request;
  // A row's index is its place in the filtered list, so the same statement can have another index
  // under another filter. The third row gets 2, and 1002 for its Chinese version.
  return listStatements(centre, isRequestedToday)
    .filter(
      ({ type, day }) =>
        [StatementType.ALL, type].some((asked) => asked === statementType) && isWithin(day, request),
    )
    .map(({ type, day, status = 'A' }, index) => ({
      fromSource: type,
      fromSourceIndex: index,
      fromSourceDisplay: NAMES[type],
      stmtGenDate: day.format('DD MMM YYYY'),
      status,
      portfolioNo,
      investmentCenterCd: centre,
      hasChineseStmt: type === StatementType.CONSOLIDATED && ['HK', 'SN'].includes(centre),
      hasSimplifiedChineseStmt: centre === 'SN',
      chineseStmtIndex: 1000 + index,
    }));
}

/**
 * Laid over the first advices by index; the empty entry leaves the third one as an ordinary
 * completed advice.
 */
const NEWEST_ADVICES = [
  { fromSourceDisplay: 'Interim Advice, 02:45 PM', adviceStatus: 'SUBMITTED' },
  { fromSourceDisplay: 'Interim Advice, 10:30 AM' },
  {},
  { fromSourceDisplay: 'Interim Advice, 04:10 PM', adviceStatus: 'REJECTED' },
];

/** With a `rowCount` there are that many, whatever the period. */
export function getAdvices(request: EAdviceRequest, centre: string, rowCount?: number): AdviceRecord[] {
  const today = getToday();
  // Between 3 and 6 days, depending on the client: CIF 10 gives 3 + 2 = 5, and so 1095 / 5 = 219
  // steps back.
  const daysApart = 3 + (Number(request.cifId) % 4);
  const days = rowCount
    ? countTo(rowCount).map((index) => Math.floor(index / 4))
    : [0, ...countTo(Math.floor(DAYS_KEPT / daysApart)).map((index) => index * daysApart)];

  return days.flatMap((daysAgo, index) => {
    const day = today.subtract(daysAgo, 'day');
    // Dropping a day here leaves the indexes of the others alone, so `NEWEST_ADVICES` stays with
    // the same advices whatever the period.
    if (!rowCount && !isWithin(day, request)) return [];
    return {
      fromSource: 'ADVICES',
      fromSourceIndex: index,
      fromSourceDisplay: 'eAdvices',
      adviceGenDate: day.format('YYYY-MM-DD[T]HH:mm:ss.SSSZ'),
      adviceStatus: 'COMPLETED',
      portfolioNo: '1',
      investmentCenterCd: centre,
      ...NEWEST_ADVICES[index],
    };
  });
}
