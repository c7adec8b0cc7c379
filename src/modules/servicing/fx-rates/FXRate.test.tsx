import { renderInServicing } from '@kit/renderInServicing';
import { act, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useProductDataStore } from '@/modules/holdings/model/useProductDataStore';
import { FXRate } from './FXRate';

it('shows the rates of the holdings as they came, once they are there', () => {
  renderInServicing(<FXRate />);
  expect(screen.getByRole('heading', { name: 'Exchange Rates as of' })).toBeTruthy();

  const responseBody = {
    baseCurrency: 'USD',
    partyAsOfDt: '2021-04-01',
    exchangeRateMap: { XAU: '1718.5936', MYR: '0.2400' },
  };
  act(() => useProductDataStore.getState().setProductData({ responseBody }));
  expect(screen.getByRole('heading', { name: 'Exchange Rates as of April 01, 2021' })).toBeTruthy();
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual([
    'XAUUSD1718.5936',
    'MYRUSD0.2400',
  ]);
});
