/*
 * Draws the selected portfolio's percentages as a doughnut with a legend. Percentages and privacy
 * mode come from the product store, colours and loading state from the caller. Both are merged
 * into one list of labelled entries, which feeds the chart data, the tooltip and the legend, so
 * the three agree on order and naming. A skeleton or an empty placeholder takes the chart's place
 * while loading or when there is nothing to draw.
 */
import type { ChartOptions } from 'chart.js';
import { useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { breakpoints } from '@/design-system/responsive/breakpoints';
import { useMediaQuery } from '@/design-system/responsive/useMediaQuery';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import { useProductDataStore } from '../model/useProductDataStore';
import './AssetAllocationChart.css';
import { AllocationChartEmptyPlaceholder } from './AllocationChartEmptyPlaceholder';
import { AllocationChartSkeleton } from './AllocationChartSkeleton';
import { AllocationLegend } from './AllocationLegend';
import { AllocationTitle } from './AllocationTitle';
import { allocationChartOptions, buildAllocationChartData, buildAllocationSeries } from './allocationSeries';
import type { AllocationColors } from './buildAllocationColors';
import { ChartCanvas } from './ChartCanvas';
import { createPieTooltipHandler, hidePieTooltip } from './pieTooltip';

interface AssetAllocationChartProps {
  data: AllocationColors & { isLoading?: boolean };
  title?: string;
  subtitle?: string;
  webLayout?: boolean;
}

/** How the selected portfolio is spread over the investment classes. */
export function AssetAllocationChart({
  data,
  title,
  subtitle,
  webLayout = false,
}: AssetAllocationChartProps) {
  const { t } = useTranslation();
  // Three legend entries from the desktop breakpoint up, five below it. The skeleton gets the same
  // limit as the legend.
  const legendLimit = useMediaQuery({ minWidth: breakpoints.desktop }) ? 3 : 5;
  const { productColor, isLoading } = data;
  const isPrivacyMode = useProductDataStore((state) => state.isPrivacyMode);
  const percentages = useProductDataStore(
    ({ productData }) => getSelectedPortfolio(productData)?.groupPercentage,
  );

  // Adds the display label: a translation where the series has a labelKey, else the raw category.
  // The empty fallback object is made inside the memo, so missing percentages don't give a new
  // dependency on each render.
  const entries = useMemo(
    () =>
      buildAllocationSeries(percentages ?? {}, productColor).map(({ labelKey, ...entry }) => ({
        ...entry,
        label: labelKey ? t(`pages.product.investmentAllocationLabels.${labelKey}`) : entry.category,
      })),
    [percentages, productColor, t],
  );
  const chartData = useMemo(() => buildAllocationChartData(entries), [entries]);
  // The built-in tooltip stays off in both layouts; only the web layout adds an external handler.
  // That handler is created with the entries and the privacy flag, so the options must be rebuilt
  // when either changes.
  const options = useMemo(
    (): ChartOptions<'doughnut'> => ({
      ...allocationChartOptions,
      plugins: {
        ...allocationChartOptions.plugins,
        tooltip: {
          enabled: false,
          ...(webLayout && { external: createPieTooltipHandler(entries, isPrivacyMode) }),
        },
      },
    }),
    [entries, isPrivacyMode, webLayout],
  );
  // All charts share the tooltip: it must not stay when this one goes.
  useEffect(() => hidePieTooltip, []);

  // The early returns stay below all hooks, since React needs the same hooks in the same order on
  // each render.
  if (isLoading) {
    return (
      <AllocationChartSkeleton
        webLayout={webLayout}
        title={title}
        subtitle={subtitle}
        legendLimit={legendLimit}
      />
    );
  }
  // `every` is also true for an empty list, so no entries and only zero entries both end here.
  if (entries.every(({ percentage }) => percentage === 0)) {
    return (
      <div className="pie-chart-content pie-chart-content--empty">
        <AllocationChartEmptyPlaceholder />
      </div>
    );
  }

  const doughnut = (
    <ChartCanvas type="doughnut" className="pie-chart-content__chart" data={chartData} options={options} />
  );
  return (
    <div className={joinClasses('pie-chart-content', webLayout && 'pie-chart-content--web')}>
      {webLayout && (
        <div className="pie-chart-content__web-header">
          {doughnut}
          <AllocationTitle title={title} subtitle={subtitle} />
        </div>
      )}
      <div className="pie-chart-content__right">
        {!webLayout && doughnut}
        <AllocationLegend entries={entries} limit={legendLimit} isPrivacyMode={isPrivacyMode} />
      </div>
    </div>
  );
}
