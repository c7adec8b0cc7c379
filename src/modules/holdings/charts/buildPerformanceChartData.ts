/*
 * Turns the two monthly histories of a portfolio into labels and values that a chart can draw.
 * Both go through the same steps: their own figure is renamed to a common field, then the months
 * are sorted and formatted. Labels and values come from the same sorted list, so they match by
 * index.
 */
import type { TFunction } from 'i18next';
import { formatDateByPattern } from '@/services/formatting/formatDateByPattern';
import type { Amount, NetPositionHistory, PortfolioPerformance } from '../api';
import { isEmptyValue } from '../model/formatAmount';

/** How the selected portfolio did. */
export interface PortfolioPerformanceData {
  performance?: PortfolioPerformance | undefined;
  netPosition?: NetPositionHistory | undefined;
  lastUpdate?: string | undefined;
  baseCurrency?: string | undefined;
}

export interface ChartSeries {
  labels: string[];
  /** Null where a month is missing. */
  values: (number | null)[];
}

interface Month {
  year: number;
  month: number;
  value: Amount | null | undefined;
}

/** Both histories, oldest month first. */
export function buildPerformanceChartData(
  { performance, netPosition }: PortfolioPerformanceData,
  t: TFunction,
): { performance: ChartSeries; netPosition: ChartSeries } {
  const toSeries = (months: readonly Month[] = []): ChartSeries => {
    // Sorts a copy, so the caller's history keeps its order. A history that is not there gives
    // empty lists.
    const sorted = months.toSorted((one, other) => one.year - other.year || one.month - other.month);
    // Date counts months from 0, hence the minus one. A figure may be text: "2.5" becomes 2.5, but
    // an empty one becomes null and not the 0 that Number('') would give.
    return {
      labels: sorted.map(
        ({ year, month }) => formatDateByPattern(new Date(year, month - 1), t, 'chartMonthYear') ?? '',
      ),
      values: sorted.map(({ value }) => (isEmptyValue(value) ? null : Number(value))),
    };
  };
  return {
    performance: toSeries(performance?.monthly?.map((entry) => ({ ...entry, value: entry.performance }))),
    netPosition: toSeries(netPosition?.monthly?.map((entry) => ({ ...entry, value: entry.netPosition }))),
  };
}
