import { accepted, fakeBackEnd, getPaths, lateAnswer, refused } from '@kit/fakeBackEnd';
import { logOut, press } from '@kit/renderInModule';
import { renderInServicing } from '@kit/renderInServicing';
import { act, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useProductDataStore } from '@/modules/holdings/model/useProductDataStore';
import { FXRate } from './FXRate';

it('asks for the rates of the holdings when nobody has, and shows them as they came', async () => {
  const late = lateAnswer();
  const holdings = {
    cifsVOList: [{ cifId: 1, portfolioVOList: [{ portfolioNo: '1' }] }],
    baseCurrency: 'USD',
    partyAsOfDt: '2021-04-01',
    exchangeRateMap: { XAU: '1718.5936', MYR: '0.2400' },
  };
  const sent = fakeBackEnd(late.step, accepted(holdings));
  renderInServicing(<FXRate />);
  expect(screen.queryByRole('heading', { name: /^Exchange Rates/ })).toBeNull();

  await act(async () => late.arrive(refused()));
  await press('Try again');
  expect(await screen.findByRole('heading', { name: 'Exchange Rates as of April 01, 2021' })).toBeTruthy();
  expect(screen.getAllByRole('listitem').map(({ textContent }) => textContent)).toEqual([
    'XAUUSD1718.5936',
    'MYRUSD0.2400',
  ]);

  logOut();
  await act(async () => useProductDataStore.getState().resetProductStore());
  expect(getPaths(sent)).toEqual(['/exp/see/cifView', '/exp/see/cifView']);
});
