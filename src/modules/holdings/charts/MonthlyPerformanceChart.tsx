/*
 * Turns one monthly series into a bar chart of percentages, with the same months as lines of text
 * for ChartCanvas to offer to screen readers. Data and options are memoised because ChartCanvas
 * shows the chart again whenever either changes identity.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { buildBarChartData, buildBarChartOptions } from './barChart';
import type { ChartSeries } from './buildPerformanceChartData';
import { ChartCanvas } from './ChartCanvas';
import styles from './PerformanceChartTabs.module.css';
import { describeMonths, roundToTenth } from './tickLabels';

interface MonthlyPerformanceChartProps {
  series: ChartSeries;
  isPrivacyMode: boolean;
}

export function MonthlyPerformanceChart({ series, isPrivacyMode }: MonthlyPerformanceChartProps) {
  const { t } = useTranslation();
  const label = t('pages.product.percentage');
  const data = useMemo(() => buildBarChartData(series, label), [series, label]);
  // Months without a value count as 0 for the options only; the chart data and the text lines get
  // the series with its gaps.
  const options = useMemo(
    () =>
      buildBarChartOptions(
        series.labels,
        isPrivacyMode,
        series.values.map((value) => value ?? 0),
      ),
    [series, isPrivacyMode],
  );
  const lines = describeMonths(series, t, isPrivacyMode, (value) => `${roundToTenth(value)}%`);
  return (
    <ChartCanvas
      type="bar"
      className={styles.chart}
      data={data}
      options={options}
      figures={{ label: t('pages.product.byPercentage'), lines }}
    />
  );
}
