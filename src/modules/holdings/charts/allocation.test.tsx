/*
 * Checks the allocation from the raw percentages to the legend, and the tooltip that the charts
 * share. The series, the chart data and the tooltip's position are tested as plain functions; the
 * legend, the placeholder and the clean-up through a rendered card that reads its percentages from
 * the product store.
 */
import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { Chart, TooltipModel } from 'chart.js';
import { MemoryRouter } from 'react-router';
import { beforeEach, expect, it } from 'vitest';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import { useProductDataStore } from '../model/useProductDataStore';
import { AssetAllocationCard } from './AssetAllocationCard';
import { buildAllocationChartData, buildAllocationSeries } from './allocationSeries';
import { buildAllocationColors } from './buildAllocationColors';
import { createPieTooltipHandler, positionPieTooltip } from './pieTooltip';

const product = (productCategory: string, amount: number, productColor = '#123456') => ({
  productCategory,
  productColor,
  investmentValue: { amount, currencyCode: 'USD' },
});
/**
 * Includes a product with a negative value and one without a colour, to show how each affects the
 * allocation.
 */
const list = [
  product('EQUITIES', 5),
  product('BOND', -1),
  product('MUTUAL_FUND', 1, ''),
  product('OTHER_INVESTMENT', 1),
  product('SHORT_TERM_INVESTMENT', 1),
  product('ALTERNATIVE_INVESTMENT', 1),
  product('CRYPTO', 1),
];

/**
 * Fills the store before rendering, because the card takes only colours as props. The key '7-01'
 * is made of the cifId and portfolioNo of the single portfolio.
 */
function showPercentages(groupPercentage: Record<string, number>) {
  const portfolioVOList = [{ portfolioNo: '01', groupPercentage }];
  useProductDataStore.getState().setProductData({
    selectedPortfolioKey: '7-01',
    selectedCif: [{ cifId: 7, portfolioVOList }],
  });
  return render(
    <MemoryRouter>
      <AssetAllocationCard {...buildAllocationColors(list)} />
    </MemoryRouter>,
    { wrapper: provideModule(holdings) },
  );
}
const readLegend = () => screen.getAllByRole('listitem').map((item) => item.textContent);

beforeEach(clearHoldingsCache);

it('shows the classes that are held, cash always, thin slices wider', () => {
  const series = buildAllocationSeries(
    { CRYPTO: 3, EQUITIES: '0.4', BOND: 20, CASH: 12.74, MUTUAL_FUND: 0, GOLD: 5 },
    buildAllocationColors(list).productColor,
  );
  // BOND is left out although it has 20 per cent, as its product is worth -1; MUTUAL_FUND is at 0
  // and GOLD has no product. CASH has no product either, yet it stays and comes first. The string
  // '0.4' becomes a number.
  expect(series.map(({ category, percentage, color }) => [category, percentage, color])).toEqual([
    ['CASH', 12.74, '#38d200'],
    ['EQUITIES', 0.4, '#123456'],
    ['CRYPTO', 3, '#123456'],
  ]);
  // The slice of 0.4 is drawn as 1 to stay visible, while the series above keeps the true figure.
  expect(buildAllocationChartData(series).datasets[0]?.data).toEqual([12.74, 1, 3]);
});

it('lists the first classes until asked for all, and masks the figures in privacy mode', async () => {
  useProductDataStore.getState().setPrivacyMode(true);
  showPercentages({
    EQUITIES: 50,
    CASH: 10,
    MUTUAL_FUND: 10,
    OTHER_INVESTMENT: 10,
    SHORT_TERM_INVESTMENT: 10,
    CRYPTO: 10,
  });
  // Three is the chart's limit from the desktop breakpoint up.
  expect(readLegend()).toHaveLength(3);
  expect(readLegend()[0]).toBe('Cash✱✱✱✱');
  await userEvent.click(screen.getByRole('button', { name: 'More' }));
  expect(readLegend()).toHaveLength(6);
  // CRYPTO has no translated label, so its category is shown as it is. All six classes are listed,
  // including MUTUAL_FUND, whose colour is empty.
  expect(readLegend().at(-1)).toBe('CRYPTO✱✱✱✱');
});

it('says so when there is nothing to show', () => {
  showPercentages({ EQUITIES: 0 });
  expect(screen.getByTestId('allocation-chart-empty-placeholder').textContent).toContain(
    'Allocation is currently unavailable',
  );
  expect(screen.queryByRole('button')).toBeNull();
});

it('takes the shared tooltip away with its chart', () => {
  const page = showPercentages({ EQUITIES: 50 });
  // Calls the handler directly instead of hovering over a drawn chart; the rendered card is there
  // for its clean-up on unmount.
  const show = createPieTooltipHandler([{ label: 'Equities', percentage: 50, color: 'red' }], false);
  show({
    chart: { canvas: document.createElement('canvas') } as unknown as Chart,
    tooltip: {
      opacity: 1,
      caretX: 0,
      caretY: 0,
      dataPoints: [{ dataIndex: 0 }],
    } as TooltipModel<'doughnut'>,
  });
  const tooltip = document.getElementById('pie-chart-tooltip');
  expect([tooltip?.textContent, tooltip?.style.visibility]).toEqual(['Equities50%', 'visible']);
  page.unmount();
  // The element stays in the document and is only hidden, so the next chart can use it again.
  expect(tooltip?.style.visibility).toBe('hidden');
});

// With a tooltip of 100 by 30 in a viewport of 400 by 800, the first case centres it (200 - 50 =
// 150) and leaves a gap of 10 above the anchor (200 - 30 - 10 = 160). At y 20 that would give -20,
// so it goes below, at 20 + 10 = 30. At x 395 centring would give 345, so it is held at 400 - 100
// - 8 = 292.
it.each([
  ['above its anchor', { x: 200, y: 200 }, { left: 150, top: 160 }],
  ['below it at the upper edge', { x: 200, y: 20 }, { left: 150, top: 30 }],
  ['inside the viewport', { x: 395, y: 200 }, { left: 292, top: 160 }],
])('places the tooltip %s', (_, anchor, place) => {
  expect(positionPieTooltip(anchor, { width: 100, height: 30 }, { width: 400, height: 800 })).toEqual(place);
});
