/*
 * Builds the data and the options of the bar chart that shows monthly percentages. The data holds
 * values rounded to a tenth and leaves colour and corners to functions that Chart.js calls for
 * each bar, while the options take their axis from the unrounded values. Both halves must get the
 * same labels, because the ticks look theirs up by index. The values for the options must be
 * numbers, so missing months have to be taken out before.
 */
import type { ChartData, ChartOptions, ScriptableContext } from 'chart.js';
import type { ChartSeries } from './buildPerformanceChartData';
import { GRID_DASH, GRID_LINE_COLOR, monthChartLook, PRIVACY_MASK_TEXT, Y_TICK_COLOR } from './chartLook';
import { firstWordTickLabel, formatPercentTick, roundToTenth } from './tickLabels';

const THICKNESS = 10.85;
const RISEN = ['#0051A9', '#1C83F2'] as const;
const FALLEN = ['#C2C2C2', '#857F7F'] as const;

/** The monthly performance in per cent. */
export function buildBarChartData({ labels, values }: ChartSeries, label: string): ChartData<'bar'> {
  return {
    labels,
    datasets: [
      {
        label,
        data: values.map((value) => value && roundToTenth(value)),
        backgroundColor: barGradient,
        barThickness: THICKNESS,
        borderRadius: barBorderRadius,
        borderSkipped: false,
      },
    ],
  };
}

function barGradient({ chart: { ctx, chartArea }, raw }: ScriptableContext<'bar'>) {
  // Chart.js has no chart area before its first layout, so a plain colour stands in until then.
  if (!chartArea) return RISEN[1];
  // The gradient spans the whole chart area and not the single bar, so a short bar shows only a
  // part of it.
  const gradient = ctx.createLinearGradient(0, chartArea.top, 0, chartArea.bottom);
  // A missing value is no number and takes the grey pair; zero counts as risen.
  const [top, bottom] = typeof raw === 'number' && raw >= 0 ? RISEN : FALLEN;
  gradient.addColorStop(0, top);
  gradient.addColorStop(1, bottom);
  return gradient;
}

/** Round at the end that is away from zero. */
function barBorderRadius({ raw }: ScriptableContext<'bar'>) {
  // Half the thickness makes the end a full semicircle.
  const radius = THICKNESS / 2;
  return Number(raw) < 0
    ? { topLeft: 0, topRight: 0, bottomLeft: radius, bottomRight: radius }
    : { topLeft: radius, topRight: radius, bottomLeft: 0, bottomRight: 0 };
}

/** The upper half takes less room when little is up there. */
export function getPercentRange(values: readonly number[]) {
  // The leading 0 keeps an empty list from giving -Infinity, which then falls into the fixed range
  // below.
  const largest = Math.max(0, ...values.map(Math.abs));
  if (largest === 0) return { min: -1, max: 1, stepSize: 1 };
  const highest = Math.max(...values);
  // For 6.42 and -13.4 the largest size is 13.4 and 6.42 is at most 6.7, so the axis runs from
  // -13.4 to 6.7 in steps of 6.7. For 7 and -10, 7 is above 5 and the top stays at 10. With losses
  // only, the upper half also keeps its full height.
  const isLow = highest > 0 && highest <= largest / 2;
  return { min: -largest, max: isLow ? largest / 2 : largest, stepSize: largest / 2 };
}

export function buildBarChartOptions(
  labels: readonly string[],
  isPrivacyMode: boolean,
  values: readonly number[],
): ChartOptions<'bar'> {
  const { min, max, stepSize } = getPercentRange(values);
  // These three are building blocks and no chart options, so they are kept out of the spread and
  // used further down.
  const { xTicks, tickFont, tooltip, ...look } = monthChartLook;
  return {
    ...look,
    interaction: { mode: 'index', intersect: false, includeInvisible: true },
    plugins: {
      legend: { display: false },
      tooltip: {
        ...tooltip,
        mode: 'index',
        position: 'nearest',
        bodyColor: '#000',
        borderColor: 'rgba(255, 255, 255, 0.18)',
        borderWidth: 0.8,
        padding: { x: 8, y: 6 },
        // Without this a missing month would be told as "0%", since Number(null) is 0.
        filter: ({ parsed }) => parsed.y !== null,
        callbacks: {
          title: () => '',
          label: ({ parsed }) => (isPrivacyMode ? PRIVACY_MASK_TEXT : `${roundToTenth(Number(parsed.y))}%`),
        },
      },
    },
    scales: {
      x: {
        grid: { display: false },
        border: { display: false },
        ticks: { ...xTicks, callback: (_, index) => firstWordTickLabel(labels, index) },
      },
      y: {
        min,
        max,
        beginAtZero: true,
        grid: { color: GRID_LINE_COLOR, drawTicks: false },
        border: { display: false, dash: GRID_DASH },
        ticks: {
          stepSize,
          maxTicksLimit: 5,
          color: Y_TICK_COLOR,
          font: tickFont(13, 500),
          padding: 6,
          callback: (value) => formatPercentTick(value, isPrivacyMode),
        },
      },
    },
    datasets: { bar: { categoryPercentage: 1, barPercentage: 1 } },
  };
}
