/*
 * Runs the whole page against a faked back end, from the skeleton through an answer, a failure or
 * an empty list to the opened record. Each test first queues the answers with `fakeBackEnd` and
 * then calls `openBonds`, which sets the window width and fills the store. The width decides which
 * panel is tested: 390 gives the sheet, 1280 the column.
 */
import { accepted, fakeBackEnd, lateAnswer, refused } from '@kit/fakeBackEnd';
import { holdings } from '@kit/renderHoldingsHook';
import { press, renderInModule } from '@kit/renderInModule';
import { setWindowWidth } from '@kit/setWindowWidth';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Profiler } from 'react';
import { expect, it } from 'vitest';
import { useProductDataStore } from '../model/useProductDataStore';
import { InvestDetailPage } from './InvestDetailPage';

const bonds = accepted({ bondList: [{ accountTitle: 'VELDORA', asOfDt: '2020-10-29T00:00:00.000+0800' }] });

/** After an earlier visit to the bonds, and one to the equities since. Gives the text of every picture. */
function openBonds(width = 390, baseCurrency?: string) {
  setWindowWidth(width);
  const portfolio = { portfolioNo: 2, baseCurrency, groupValues: { BOND: 1500 } };
  // The state contradicts itself on purpose: `BOND` is marked as loaded while the list still holds
  // an equity. A page that trusted the mark would show the wrong instruments.
  const prepare = () =>
    useProductDataStore.setState({
      selectProduct: { productCategory: 'BOND' },
      groupDetailStatus: { BOND: 'loaded' },
      investProductGroupDetail: { investList: [{ accountTitle: 'SOME EQUITY' }] },
      productData: {
        selectedPortfolioKey: '3-2',
        selectedCif: [
          { cifId: 3, investmentCenter: 'JE', baseCurrency: 'USD', portfolioVOList: [portfolio] },
        ],
        portfolioMap: { 3: [{ key: '2', value: 'JE1011065971-2' }] },
      },
    });
  // The Profiler reports each commit, so a text that stood for a single render is caught too.
  const pictures: string[] = [];
  renderInModule(
    holdings,
    <Profiler id="page" onRender={() => pictures.push(document.body.textContent)}>
      <InvestDetailPage />
    </Profiler>,
    { prepare },
  );
  // The array goes on filling after the return, so a test reads it at its end.
  return pictures;
}

it("stands as a skeleton until the class's own answer, and never shows another's instruments", async () => {
  const { step, arrive } = lateAnswer();
  fakeBackEnd(step);
  const pictures = openBonds();
  // The answer is still held back here; `arrive` lets it through.
  expect(screen.getByTestId('invest-item-skeleton')).toBeTruthy();
  await act(async () => arrive(bonds));
  await screen.findByText('VELDORA');
  expect(pictures.join()).not.toContain('SOME EQUITY');
});

it('tells of a failure and asks again', async () => {
  // The answers are used in turn: the refusal for the first request, the bonds for the retry,
  // which is therefore `sent[1]`.
  const sent = fakeBackEnd(refused(), bonds);
  openBonds();
  await press('Try again');
  await screen.findByText('VELDORA');
  expect(JSON.parse(sent[1]?.body ?? '').requestBody).toEqual({
    cifId: 3,
    portfolioNo: '2',
    classification: 'BOND',
    investmentCenter: 'JE',
  });
});

it('says so when the class holds nothing, but not before its answer', async () => {
  fakeBackEnd(accepted({ bondList: [] }));
  openBonds();
  // Looked up before anything is awaited, while the list is still loading.
  expect(screen.queryByText(/no investments/)).toBeNull();
  await screen.findByText('There are no investments to show.');
});

// Without a currency of its own, the portfolio is shown in the CIF's, here USD.
it.each([
  ['HKD', 'HKD 1,500.00'],
  [undefined, 'USD 1,500.00'],
])('values a portfolio kept in %s at %s', async (currency, text) => {
  fakeBackEnd(bonds);
  openBonds(390, currency);
  await screen.findByText('VELDORA');
  expect(screen.getByText('Valuation').nextSibling?.textContent).toBe(text);
  expect(screen.getByRole('heading', { level: 1 }).textContent).toBe('1011065971-2 (JE)');
});

it('closes the sheet by a swipe down of more than 60 px', async () => {
  fakeBackEnd(bonds);
  openBonds();
  await press(/VELDORA/);
  const date = await screen.findByText('29 Oct 2020');
  const swipe = (distance: number) => {
    fireEvent.touchStart(date, { touches: [{ clientY: 200 }] });
    fireEvent.touchEnd(date, { changedTouches: [{ clientY: 200 + distance }] });
  };
  // Neither may close the sheet: 60 is not more than 60, and -100 is a swipe up. Then 61 does.
  swipe(60);
  swipe(-100);
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
  swipe(61);
  // The sheet slides out first, so its removal has to be awaited.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

it('takes the keyboard into the column beside the list, and back to the row', async () => {
  fakeBackEnd(bonds);
  openBonds(1280);
  await press(/VELDORA/);
  expect(document.activeElement).toBe(screen.getByRole('complementary', { name: 'Investment Details' }));
  await userEvent.keyboard('{Escape}');
  expect(screen.queryByRole('complementary')).toBeNull();
  expect(document.activeElement).toBe(screen.getByRole('button', { name: /VELDORA/ }));
});
