/*
 * Turns the percentages of the investment classes and their colours into one ordered list of
 * entries, and that list into the data of a doughnut chart. The entries keep the true percentage
 * while the chart data may hold a widened one, so a figure that is to be read must come from the
 * entries. Slices keep the order of the entries, so an index into the chart is also an index into
 * the list.
 */
import type { ChartData, ChartOptions } from 'chart.js';
import type { GroupValues } from '../api';
import { ProductGroup } from '../model/ProductGroup';
import type { AllocationColors } from './buildAllocationColors';

/** The classes in the order of the legend, and where their names are. */
const ALLOCATION_CATEGORIES: ReadonlyMap<string, string> = new Map([
  [ProductGroup.CASH, 'cash'],
  [ProductGroup.SHORT_TERM_INVESTMENT, 'shortTermInvestments'],
  [ProductGroup.BOND, 'bonds'],
  [ProductGroup.EQUITIES, 'equities'],
  [ProductGroup.MUTUAL_FUND, 'mutualFunds'],
  [ProductGroup.PORTFOLIO_INVESTMENT, 'portfolioInvestments'],
  [ProductGroup.ALTERNATIVE_INVESTMENT, 'alternativeInvestments'],
  [ProductGroup.OTHER_INVESTMENT, 'otherInvestments'],
]);
const ALLOCATION_CASH_COLOR = '#38d200';
/**
 * A class with 0.2 per cent is drawn as 1, while zero and negative values stay as they are.
 */
const MIN_SLICE_PERCENT = 1;

export interface AllocationEntry {
  category: string;
  /** Below `pages.product.investmentAllocationLabels`; classes without one show their code. */
  labelKey?: string | undefined;
  percentage: number;
  color: string;
}

/** The classes that have a colour, the known ones first and only when there is something in them. */
export function buildAllocationSeries(
  percentages: GroupValues,
  colors: AllocationColors['productColor'],
): AllocationEntry[] {
  // The last entry for a key wins, so cash has this colour even where the list gives it another or
  // leaves it out.
  const colorOf = new Map(
    [...colors, { [ProductGroup.CASH]: ALLOCATION_CASH_COLOR }].flatMap((entry) => Object.entries(entry)),
  );
  // Classes without a known name follow in the order of the object's own keys.
  const others = Object.keys(percentages).filter((category) => !ALLOCATION_CATEGORIES.has(category));
  return [...ALLOCATION_CATEGORIES.keys(), ...others].flatMap((category) => {
    const labelKey = ALLOCATION_CATEGORIES.get(category);
    const percentage = Number(percentages[category] ?? 0);
    const color = colorOf.get(category);
    // A known class at 0 is dropped, but an unknown one at 0 stays as long as it has a colour.
    // Without a colour a class is left out, whatever its percentage.
    return color && (percentage !== 0 || !labelKey) ? [{ category, labelKey, percentage, color }] : [];
  });
}

/** Slices too thin to be seen are drawn wider. */
export function buildAllocationChartData(series: readonly AllocationEntry[]): ChartData<'doughnut'> {
  return {
    labels: series.map(({ category }) => category),
    datasets: [
      {
        data: series.map(({ percentage }) =>
          percentage > 0 ? Math.max(percentage, MIN_SLICE_PERCENT) : percentage,
        ),
        backgroundColor: series.map(({ color }) => color),
        borderColor: '#fff',
        borderWidth: 1,
        spacing: 0,
      },
    ],
  };
}

export const allocationChartOptions = {
  responsive: true,
  maintainAspectRatio: true,
  aspectRatio: 0.97,
  cutout: '55%',
  circumference: 360,
  layout: { padding: 0 },
  plugins: { legend: { display: false }, tooltip: { enabled: false } },
} satisfies ChartOptions<'doughnut'>;
