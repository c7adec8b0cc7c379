/*
 * Builds the data and the options of the line chart of monthly amounts. Missing months stay null
 * in the data, so the line breaks there, and points mark the ends of each piece. The axis is
 * fitted to the known amounts, and its range also tells the tick texts which tick to leave empty.
 * The horizontal lines are not set here: the grid of both axes is off, and a plugin draws them.
 */
import type { ChartData, ChartOptions, ScriptableContext } from 'chart.js';
import type { ChartSeries } from './buildPerformanceChartData';
import { monthChartLook, PRIVACY_MASK_TEXT, Y_TICK_COLOR } from './chartLook';
import { firstWordTickLabel, formatAmountTick } from './tickLabels';

const LINE_COLOR = '#2772C7';
const FILL_COLOR = '#E0F1FF';

/** The monthly net position. */
export function buildLineChartData({ labels, values }: ChartSeries, label: string): ChartData<'line'> {
  return {
    labels,
    datasets: [
      {
        label,
        data: values,
        fill: 'start',
        backgroundColor: areaGradient,
        borderColor: LINE_COLOR,
        borderWidth: 1.5,
        tension: 0.1,
        pointRadius: values.map((_, index) => getPointRadius(values, index)),
        pointHoverRadius: 3,
        pointHitRadius: 15,
        pointBackgroundColor: '#FFF',
        pointBorderColor: '#FFF',
        pointBorderWidth: 1,
      },
    ],
  };
}

function areaGradient({ chart: { ctx, chartArea } }: ScriptableContext<'line'>) {
  // There is no chart area before the first layout, so the plain fill colour is used.
  if (!chartArea) return FILL_COLOR;
  const gradient = ctx.createLinearGradient(0, chartArea.top, 0, chartArea.bottom);
  gradient.addColorStop(0, FILL_COLOR);
  // The colour stays even down to 55 per cent of the height and only then fades to white.
  gradient.addColorStop(0.55, FILL_COLOR);
  gradient.addColorStop(1, '#fff');
  return gradient;
}

/** Only where the line begins or ends is there a point. */
export function getPointRadius(values: readonly (number | null)[], index: number): number {
  // Places before the first and after the last month read as undefined, so they count as missing
  // and both ends of the list get a point.
  const isMissing = (place: number) => typeof values[place] !== 'number';
  // A single month between two gaps has no line at all and would be invisible without its point.
  return !isMissing(index) && (isMissing(index - 1) || isMissing(index + 1)) ? 1 : 0;
}

/** The line runs through the middle of the chart. */
export function getAmountRange(values: readonly (number | null)[]) {
  const known = values.filter((value) => value !== null);
  // With no minimum and no step, Chart.js finds the rest of the axis itself.
  if (known.length === 0) return { max: 0 };
  const [lowest, highest] = [Math.min(...known), Math.max(...known)];
  // Amounts up to 20 give a top of 40 and a step of 20, so the highest amount lies at half the
  // height.
  if (lowest >= 0) return { max: 2 * highest, stepSize: highest };
  // The mirror image: -5 and -20 give an axis from -40 to 0 in steps of 20.
  if (highest <= 0) return { min: 2 * lowest, max: 0, stepSize: -lowest };
  // The larger size counts: -5 and 20 give a reach of 40, with ticks at -40, 0 and 40, and the
  // line stays between -20 and 20.
  const reach = 2 * Math.max(highest, -lowest);
  return { min: -reach, max: reach, stepSize: reach };
}

/** "USD 1,234.5" */
export function formatNetPosition(value: number | null, currency = ''): string {
  // The space belongs to the currency, so an amount without one does not begin with a blank.
  return `${currency && `${currency} `}${(value ?? 0).toLocaleString('en-US')}`;
}

export function buildLineChartOptions(
  labels: readonly string[],
  isPrivacyMode: boolean,
  values: readonly (number | null)[],
  currency = '',
): ChartOptions<'line'> {
  // The step belongs to the ticks and the rest to the scale. If all amounts are 0 the step is 0
  // too, and it is then left out below.
  const { stepSize, ...range } = getAmountRange(values);
  const { xTicks, tickFont, tooltip, ...look } = monthChartLook;
  return {
    ...look,
    interaction: { mode: 'nearest', intersect: false, includeInvisible: false },
    plugins: {
      legend: { display: false },
      tooltip: {
        ...tooltip,
        mode: 'nearest',
        titleColor: '#000',
        bodyColor: '#000',
        borderColor: 'rgba(0, 0, 0, 0.1)',
        borderWidth: 1,
        padding: { x: 10, y: 6 },
        callbacks: {
          title: () => '',
          label: ({ parsed }) => (isPrivacyMode ? PRIVACY_MASK_TEXT : formatNetPosition(parsed.y, currency)),
        },
      },
    },
    scales: {
      x: {
        offset: labels.length === 1,
        grid: { display: false },
        border: { display: false },
        ticks: { ...xTicks, callback: (_, index) => firstWordTickLabel(labels, index) },
      },
      y: {
        ...range,
        beginAtZero: true,
        position: 'right',
        grid: { display: false },
        border: { display: false },
        ticks: {
          ...(stepSize && { stepSize }),
          maxTicksLimit: 3,
          color: Y_TICK_COLOR,
          font: tickFont(12, 500),
          padding: 8,
          // The lowest tick stays empty: -40 on an axis from -40, or 0 where the range has no
          // minimum.
          callback: (value) => formatAmountTick(value, isPrivacyMode, range.min),
        },
      },
    },
  };
}
