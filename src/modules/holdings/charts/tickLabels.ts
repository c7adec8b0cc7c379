import type { TFunction } from 'i18next';
import type { ChartSeries } from './buildPerformanceChartData';
import { PRIVACY_MASK_TEXT } from './chartLook';

/** To one decimal, halves away from zero. */
export function roundToTenth(value: number): number {
  return (Math.sign(value) * Math.round(Math.abs(value) * 10)) / 10;
}

/** The month of a label such as "Jan 2025". */
export function firstWordTickLabel(labels: readonly string[], index: number): string {
  return labels[index]?.split(' ', 1)[0] ?? '';
}

/** "2.4%"; nothing at zero, where the bars stand. */
export function formatPercentTick(value: number | string, isPrivacyMode: boolean): string {
  if (isPrivacyMode) return PRIVACY_MASK_TEXT;
  return Number(value) === 0 ? '' : `${roundToTenth(Number(value))}%`;
}

/** "5,290k"; nothing where the axis begins. */
export function formatAmountTick(
  value: number | string,
  isPrivacyMode: boolean,
  axisMinimum = 0,
): string | undefined {
  if (isPrivacyMode) return PRIVACY_MASK_TEXT;
  const amount = Number(value);
  if (Number.isNaN(amount)) return undefined;
  return amount === axisMinimum ? '' : formatCompactAmount(amount);
}

function formatCompactAmount(amount: number): string {
  const isLarge = Math.abs(amount) >= 1000;
  // Adding zero takes the sign from a negative zero.
  const whole = Math.round(isLarge ? amount / 1000 : amount) + 0;
  return `${whole.toLocaleString('en-US')}${isLarge ? 'k' : ''}`;
}

/** The figures of a chart in words, such as "Jan 2025: 2.4%". */
export function describeMonths(
  { labels, values }: ChartSeries,
  t: TFunction,
  isPrivacyMode: boolean,
  format: (value: number) => string,
): string[] {
  return labels.map((label, index) => {
    const value = values[index] ?? null;
    if (isPrivacyMode) return `${label}: ${t('pages.common.hidden')}`;
    return `${label}: ${value === null ? t('pages.common.notAvailable') : format(value)}`;
  });
}
