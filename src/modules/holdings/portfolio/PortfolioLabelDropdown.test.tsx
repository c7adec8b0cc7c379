import { render, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { I18nextProvider } from 'react-i18next';
import { beforeEach, expect, it } from 'vitest';
import { useInitI18n } from '@/modules/shared/frame/useInitI18n';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { CifViewResponse } from '../api';
import { holdingsTexts } from '../locales/holdingsTexts';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from '../product-data/buildProductData';
import { choosePortfolio } from '../product-data/choosePortfolio';
import { PortfolioLabelDropdown } from './PortfolioLabelDropdown';

const portfolio = (portfolioNo: string, day: string) => ({
  portfolioNo,
  baseCurrency: 'USD',
  portfolioViewDate: `${day}T00:00:00.000+0800`,
  groupValues: { NET_WORTH: 1000, ASSETS: 1500 },
});
const body: CifViewResponse = {
  cifMap: { 2: { key: 'SN', value: 'SN102319' }, 3: { key: 'HK', value: 'HK111164' }, 4: { key: 'UK' } },
  cifsVOList: [
    {
      cifId: 2,
      investmentCenter: 'SN',
      portfolioVOList: [portfolio('1', '2026-01-31'), portfolio('01', '2026-02-28')],
    },
    {
      cifId: 3,
      investmentCenter: 'HK',
      portfolioVOList: [portfolio('7', '2026-03-31'), portfolio('', '2026-03-31')],
    },
    { cifId: 4, portfolioVOList: [portfolio('1', '2026-03-31')] },
  ],
};

function Header() {
  return (
    <I18nextProvider i18n={useInitI18n(holdingsTexts)}>
      <PortfolioLabelDropdown isLoading={false} />
    </I18nextProvider>
  );
}

beforeEach(() => {
  useProductDataStore.getState().resetProductStore();
  useProductDataStore.getState().setProductData(buildProductData(body, body.cifsVOList ?? [], '2-1'));
});

it('shows the portfolio that the client chooses, with its own date', async () => {
  const user = userEvent.setup();
  useProductDataStore.getState().setGroupExpanded('CASH', true);
  render(<Header />);
  const header = screen.getByRole('heading');
  expect(header.textContent).toBe('PortfolioSN102319-1');
  screen.getByText(/Jan 31, 2026/);

  await user.click(screen.getByRole('button', { name: 'Toggle portfolio selection dropdown' }));
  await user.click(screen.getByTestId('portfolio-card-portfolio-button-2-01'));
  expect(header.textContent).toBe('PortfolioSN102319-01');
  screen.getByText(/Feb 28, 2026/);
  expect(useProductDataStore.getState().groupExpanded.CASH).toBe(false);
  expect(useDxaLoginStore.getState().selectedPortfolioId).toBe('2-01');
});

it('finds CIFs by their code, and selects the first portfolio of the one that is pressed', async () => {
  const user = userEvent.setup();
  render(<Header />);
  await user.click(screen.getByRole('button', { name: 'Toggle portfolio selection dropdown' }));
  const list = within(screen.getByTestId('portfolio-list-content'));
  const field = list.getByLabelText('Search Portfolio');

  await user.type(field, 'none');
  list.getByText('No match found');
  expect(list.queryAllByRole('listitem')).toEqual([]);
  await user.click(list.getByRole('button', { name: 'Clear search' }));
  expect(list.getAllByRole('listitem')).toHaveLength(3);

  await user.type(field, 'hk11');
  expect(list.getAllByRole('listitem')).toHaveLength(1);
  await user.click(list.getByTestId('portfolio-card-cif-button-3-7'));
  expect(screen.getByRole('heading').textContent).toBe('PortfolioHK111164-7');
});

it('names a portfolio without a number by its CIF alone', () => {
  const { portfolioNo, ...unnumbered } = portfolio('', '2026-01-31');
  const [first, ...others] = body.cifsVOList ?? [];
  const answer = {
    ...body,
    cifsVOList: [{ ...first, portfolioVOList: [unnumbered] }, ...others],
  } as CifViewResponse;
  const choice = choosePortfolio(answer);
  const { setProductData } = useProductDataStore.getState();
  setProductData(buildProductData(answer, choice?.selectedCif ?? [], choice?.portfolioKey ?? ''));
  render(<Header />);
  expect(screen.getByRole('heading').textContent).toBe('PortfolioSN102319');
});
