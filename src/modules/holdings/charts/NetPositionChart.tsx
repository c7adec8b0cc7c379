/*
 * Turns the monthly net position into a line chart, with the same months as lines of text in the
 * portfolio's currency. Data and options are memoised because ChartCanvas shows the chart again
 * whenever either changes identity.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import type { ChartSeries } from './buildPerformanceChartData';
import { ChartCanvas } from './ChartCanvas';
import { buildLineChartData, buildLineChartOptions, formatNetPosition } from './lineChart';
import styles from './PerformanceChartTabs.module.css';
import { describeMonths } from './tickLabels';

interface NetPositionChartProps {
  series: ChartSeries;
  isPrivacyMode: boolean;
  currency: string | undefined;
}

export function NetPositionChart({ series, isPrivacyMode, currency }: NetPositionChartProps) {
  const { t } = useTranslation();
  const label = t('pages.product.netPosition');
  const data = useMemo(() => buildLineChartData(series, label), [series, label]);
  // The values go in as they are, gaps included, and the currency is a dependency because the
  // options are built with it.
  const options = useMemo(
    () => buildLineChartOptions(series.labels, isPrivacyMode, series.values, currency),
    [series, isPrivacyMode, currency],
  );
  const lines = describeMonths(series, t, isPrivacyMode, (value) => formatNetPosition(value, currency));
  return (
    <ChartCanvas
      type="line"
      className={styles.chart}
      data={data}
      options={options}
      figures={{ label, lines }}
    />
  );
}
