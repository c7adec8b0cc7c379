import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it } from 'vitest';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import type { ProductData } from '../model/ProductData';
import { useProductDataStore } from '../model/useProductDataStore';
import { Banner } from './Banner';
import { TotalNetPositionCard } from './TotalNetPositionCard';

const wrapper = provideModule(holdings);
const getStore = () => useProductDataStore.getState();
const show = (responseBody: ProductData['responseBody']) =>
  act(() => {
    getStore().setProductData({ responseBody });
    getStore().setProductDataLoaded(true);
  });
const readFigures = () =>
  ['total-net-position', 'total-assets', 'total-liabilities'].map(
    (figure) => screen.getByTestId(figure).textContent,
  );

beforeEach(clearHoldingsCache);

it('shows what the client is worth, also when he hides the figures of the home', () => {
  render(<Banner />, { wrapper });
  expect(screen.getByTestId('hero-card-skeleton')).toBeTruthy();
  show({
    baseCurrency: 'USD',
    partyAsOfDt: '2021-04-01T00:00:00.000+0800',
    groupValues: { NET_WORTH: -1234.5, ASSETS: 0 },
  });
  act(() => getStore().setPrivacyMode(true));
  expect(readFigures()).toEqual(['Total Net PositionUSD-1,234.50', 'Total Assets-', 'Total Liabilities-']);
  expect(screen.getByText('Consolidated across all linked CIFs as of April 01, 2021')).toBeTruthy();
});

it('moves only on phones', () => {
  setWindowWidth(768);
  render(<Banner />, { wrapper });
  show({});
  expect(screen.getByRole('img', { name: 'Vorir Logo' })).toBeTruthy();
});

it('hides and shows the totals of the portfolio', async () => {
  render(
    <>
      <TotalNetPositionCard displayBalance={{ amount: -1234.5, currencyCode: 'USD' }} holdingType="assets" />
      <TotalNetPositionCard displayBalance={{ amount: 0, currencyCode: 'USD' }} holdingType="liabilities" />
      <TotalNetPositionCard displayBalance={{}} holdingType="liabilities" />
    </>,
    { wrapper },
  );
  const readTotals = () => screen.getAllByRole('paragraph').map((total) => total.textContent);
  expect(readTotals()).toEqual(['-USD 1,234.50', 'USD 0.00']);
  await userEvent.click(screen.getByRole('button', { name: 'Hide figures' }));
  expect(screen.getAllByRole('img', { name: 'Hidden' })).toHaveLength(2);
  await userEvent.click(screen.getByRole('button', { name: 'Show figures' }));
  expect(readTotals()).toEqual(['-USD 1,234.50', 'USD 0.00']);
});
