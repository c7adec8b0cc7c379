/*
 * Checks the rules that the charts follow for axis ranges, tick texts, points, tooltips and the
 * order of months. The cases call the building functions directly with small values, so no canvas
 * is needed.
 */
import type { TooltipItem } from 'chart.js';
import { expect, it } from 'vitest';
import { createI18n } from '@/modules/shared/frame/createI18n';
import { Market } from '@/services/environment/environment';
import { holdingsTexts } from '../locales/holdingsTexts';
import { buildBarChartOptions, getPercentRange } from './barChart';
import { buildPerformanceChartData } from './buildPerformanceChartData';
import { formatNetPosition, getAmountRange, getPointRadius } from './lineChart';
import { formatPercentMagnitude } from './periodPerformance';
import { formatAmountTick, formatPercentTick } from './tickLabels';
import { findNewYear } from './xAxisYearLabel';

// The rows cover each way through the function: the fixed range, a top without gains, a top cut to
// half and a top left whole.
it.each([
  ['no values', [], { min: -1, max: 1, stepSize: 1 }],
  ['only losses', [-4, -2], { min: -4, max: 4, stepSize: 2 }],
  ['small gains', [6.42, -13.4], { min: -13.4, max: 6.7, stepSize: 6.7 }],
  ['large gains', [7, -10], { min: -10, max: 10, stepSize: 5 }],
])('fits the axis of per cent to %s', (_, values, range) => {
  expect(getPercentRange(values)).toEqual(range);
});

// Missing months must not count as 0, which would change the lowest value.
it.each([
  ['none', [null], { max: 0 }],
  ['assets', [null, 3_754_272.73, 10], { max: 7_508_545.46, stepSize: 3_754_272.73 }],
  ['debts', [-5, -20], { min: -40, max: 0, stepSize: 20 }],
  ['both', [-5, 20], { min: -40, max: 40, stepSize: 40 }],
])('fits the axis of amounts to %s', (_, values, range) => {
  expect(getAmountRange(values)).toEqual(range);
});

it('writes ticks short, and none where the axis begins', () => {
  // -0.25 must become -0.3, although Math.round alone would take -2.5 to -2. Ticks may also come
  // as text.
  const percents = [2.96, 2.44, -0.25, 0, '-13.4'].map((value) => formatPercentTick(value, false));
  expect(percents).toEqual(['3%', '2.4%', '-0.3%', '', '-13.4%']);
  // Here halves go up: 2.5 thousand gives 3k but -2.5 thousand gives -2k. 999.5 is below the limit
  // for "k" and is rounded only afterwards, to 1,000. -0.4 must not become "-0".
  const amounts = [5_289_740, 2500, -2500, 999.5, -0.4, 0, 'x'].map((value) =>
    formatAmountTick(value, false),
  );
  expect(amounts).toEqual(['5,290k', '3k', '-2k', '1,000', '0', '', undefined]);
  // The tick is empty because it equals the given axis minimum, not because of its size.
  expect(formatAmountTick(-40, false, -40)).toBe('');
  expect([formatPercentTick(1, true), formatAmountTick(1, true)]).toEqual(['✱✱✱✱', '✱✱✱✱']);
});

it('writes figures with their usual decimals', () => {
  // Whole numbers stay without decimals, whereas 1.97 is rounded to 2 and still written as "2.0".
  expect([5, 5.93, 1.97, -13.4, 0].map(formatPercentMagnitude)).toEqual(['5', '5.9', '2.0', '13.4', '0']);
  // The en-US format keeps three decimals at most, so the fourth is rounded away.
  expect(formatNetPosition(1234.5678, 'USD')).toBe('USD 1,234.568');
  expect(formatNetPosition(null, undefined)).toBe('0');
});

it('puts points where the line begins, ends or is broken', () => {
  // The gap at index 3 makes two lines, from 0 to 2 and from 4 to 6, and their four ends get a
  // point.
  const values = [1, 2, 3, null, 5, 6, 7];
  expect(values.map((_, index) => getPointRadius(values, index))).toEqual([1, 0, 1, 0, 1, 0, 1]);
});

// Where two Januaries are on the axis, the first one is expected.
it.each([
  [['Dec 2024', 'Jan 2025', 'Jan 2026'], { index: 1, year: '2025' }],
  [['11月 2024', '12月 2024', '1月 2025'], { index: 2, year: '2025' }],
  [['Feb 2025'], undefined],
])('finds the new year in %s', (labels, newYear) => {
  expect(findNewYear(labels)).toEqual(newYear);
});

it('tells no percentage of a month that has none', () => {
  // Empty labels and values are enough here, as only the filter is taken from the options.
  const { filter } = buildBarChartOptions([], false, []).plugins?.tooltip ?? {};
  // The filter reads nothing but the parsed value, so the rest of the item can be left out.
  const isTold = (y: number | null) =>
    filter?.({ parsed: { y } } as TooltipItem<'bar'>, 0, [], { datasets: [] });
  expect([0, null].map(isTold)).toEqual([true, false]);
});

it('draws the months from the oldest on', () => {
  // The labels are formatted with this function, so the expected month names depend on these
  // texts.
  const { t } = createI18n(holdingsTexts, Market.SG).i18n;
  const monthly = [
    { year: 2025, month: 1, performance: '2.5' },
    { year: 2024, month: 12, performance: null },
    { year: 2024, month: 11, performance: '' },
    { year: 2024, month: 2, performance: 1 },
  ];
  expect(buildPerformanceChartData({ performance: { monthly } }, t)).toEqual({
    performance: { labels: ['Feb 2024', 'Nov 2024', 'Dec 2024', 'Jan 2025'], values: [1, null, null, 2.5] },
    netPosition: { labels: [], values: [] },
  });
});
