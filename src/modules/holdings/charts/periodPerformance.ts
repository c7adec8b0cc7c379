import type { TFunction } from 'i18next';
import type { PortfolioPerformance } from '../api';
import { isEmptyValue } from '../model/formatAmount';

/** In the order in which the card shows them, beginning with the second. */
export const PerformancePeriod = { YearToDate: 0, ThreeMonths: 1, LastMonth: 2 } as const;
export type PerformancePeriod = (typeof PerformancePeriod)[keyof typeof PerformancePeriod];

const PERIODS = [
  { field: 'ytd', text: 'portfolioPerformanceSubtitleYtd' },
  { field: 'lastThreeMonths', text: 'portfolioPerformanceSubtitleLast3Months' },
  { field: 'lastMonth', text: 'portfolioPerformanceSubtitleLastMonth' },
] as const;

export function getNextPeriod(period: PerformancePeriod): PerformancePeriod {
  return ((period + 1) % PERIODS.length) as PerformancePeriod;
}

/** In per cent; nothing where the back end gives none. */
export function getPeriodPerformance(
  performance: PortfolioPerformance | undefined,
  period: PerformancePeriod,
): number | undefined {
  const value = performance?.[PERIODS[period].field];
  return isEmptyValue(value) ? undefined : Number(value);
}

/** The months that the periods end in, as the texts name them. */
export interface PeriodMonths {
  asOfMonth: string;
  lastMonth: string;
}

export function getPeriodName(
  t: TFunction,
  period: PerformancePeriod,
  { asOfMonth, lastMonth }: PeriodMonths,
): string {
  return t(`pages.product.${PERIODS[period].text}`, { date: asOfMonth, month: lastMonth });
}

/** "5.9", without its sign. */
export function formatPercentMagnitude(value: number): string {
  const size = Math.abs(value);
  return Number.isInteger(size) ? String(size) : (Math.round(size * 10) / 10).toFixed(1);
}
