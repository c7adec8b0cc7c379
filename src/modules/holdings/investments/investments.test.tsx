/*
 * Renders the investment sections inside the holdings module and checks what they show and what
 * they write to the two stores they share, the product data store and the login store. Each test
 * builds its product group from the small factories below, draws one section and reads the result
 * back by role, by text or from a store. The stores outlive a render, so the hook before each test
 * clears the holdings cache and puts the flags of the one-time password back.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { type ReactNode, StrictMode } from 'react';
import { MemoryRouter } from 'react-router';
import { beforeEach, expect, it } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import type { GroupProduct, ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { InvestmentsSubdivisionSection } from './InvestmentsSubdivisionSection';
import { InvestmentsWqm } from './InvestmentsWqm';
import { InvestSsoSection } from './InvestSsoSection';
import { InvestStructuredAllocation } from './InvestStructuredAllocation';
import { InvestStructuredSection } from './InvestStructuredSection';

const usd = (amount: number) => ({ amount, currencyCode: 'USD' });
/**
 * The loss is negative so that the expected button name shows the minus sign standing before the
 * currency: -USD 12.50.
 */
const bonds = {
  productCategory: ProductGroup.BOND,
  displayAccountName: 'Bonds',
  investmentValue: usd(500),
  marketValue: usd(500),
  unrealizedPLValue: usd(-12.5),
  productColor: '#C39EDB',
};
/**
 * The spread comes last, so a test can replace either default as well as add products or
 * portfolios.
 */
const createGroup = (more: Partial<ProductGroupItem>): ProductGroupItem => ({
  productGroup: ProductGroup.INVEST,
  totalDisplayBalance: usd(500),
  ...more,
});
/**
 * Only the total varies. With 0 the bonds stay in the list, so the empty state is shown to depend
 * on the total and not on a missing product.
 */
const createPortfolio = (total: number) => ({
  portfolios: [{ productList: [bonds], totalPortfolioValueWithOutCash: usd(total) }],
});

const Application = provideModule(holdings);
const draw = (section: ReactNode) =>
  render(<MemoryRouter>{section}</MemoryRouter>, { wrapper: Application }).container;

beforeEach(() => {
  clearHoldingsCache();
  // The first test expects `showOtpScreen` to become true, which proves something only if it
  // starts as false.
  useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated: false, showOtpScreen: false });
});

it('chooses an investment class and asks for the one-time password in one step', async () => {
  draw(<InvestmentsSubdivisionSection productGroupItem={createGroup(createPortfolio(500))} />);
  await userEvent.click(
    screen.getByRole('button', { name: 'Bonds Market Value USD 500.00 Unrealised P&L -USD 12.50' }),
  );
  expect(useProductDataStore.getState()).toMatchObject({
    l2Page: L2Page.INVEST_DETAIL,
    selectProduct: { productCategory: 'BOND' },
  });
  expect(useDxaLoginStore.getState().commonJourneyContext.showOtpScreen).toBe(true);
});

it('says what could be had where nothing is invested', () => {
  draw(<InvestmentsSubdivisionSection productGroupItem={createGroup(createPortfolio(0))} />);
  expect(screen.getByText(/^Exclusive opportunities await/)).toBeTruthy();
  // `queryByRole` returns null where `getByRole` would throw, so it is the one that can prove an
  // absence.
  expect(screen.queryByRole('button')).toBeNull();
});

it('asks for the risk profile once, however many boxes show it', async () => {
  const rating = { wqmRatingText: 'Balanced', deeplink: '/landing/invest' };
  const sent = fakeBackEnd({ body: { status: '1', data: rating } });
  // In development, strict mode runs effects twice on mounting. With two boxes, a request per
  // effect would be sent up to four times.
  draw(
    <StrictMode>
      <InvestmentsWqm />
      <InvestmentsWqm />
    </StrictMode>,
  );
  // Waiting for both buttons first lets the answer arrive, so the count below is taken after the
  // boxes have asked.
  expect(await screen.findAllByRole('button', { name: 'Balanced' })).toHaveLength(2);
  expect(sent).toHaveLength(1);
});

it('lists the investment accounts that hold something, with their trend', () => {
  const create = (name: string, amount: number, productPercentage = {}): GroupProduct => ({
    accountType: 'Funds',
    displayAccountName: name,
    investmentValue: usd(amount),
    productPercentage,
  });
  // The amounts lie on both sides of the limit: 0 drops the account, while 0.01 is enough to keep
  // it.
  const productList = [
    create('Empty', 0),
    create('Rising', 0.01, { value: '2.5', state: 'POSITIVE' }),
    create('Flat', 7, { value: '0', state: 'NEUTRAL' }),
  ];
  draw(<InvestSsoSection productGroupItem={createGroup({ productList })} />);
  // Name, amount and percentage follow each other without a separator, so 'Flat', 'USD 7.00' and
  // '0' read as one text.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual([
    'RisingUSD 0.012.5',
    'FlatUSD 7.000',
  ]);
  expect(screen.getAllByRole('img').map((trend) => trend.getAttribute('aria-label'))).toEqual(['+', '-']);
});

it('orders structured products by currency, then by their share', () => {
  const shares: [string, number][] = [
    ['USD', 10],
    ['SGD', 50],
    ['USD', 35],
    ['USD', 0],
  ];
  const productList = shares.map(([currencyCode, value]) => ({
    accountNumber: `${value}`,
    displayBalance: { amount: 1, currencyCode },
    productPercentage: { value },
  }));
  // This component takes no props, so its products have to be in the store before it is drawn.
  useProductDataStore.getState().setProductData({ productGroupList: [createGroup({ productList })] });
  const { textContent } = draw(<InvestStructuredAllocation />);
  // The pattern keeps only the bracketed currencies and the percentages. USD leads because it
  // occurs first, although SGD has the largest share.
  expect(textContent?.match(/\([A-Z]+\)|\d+%/g)).toEqual(['(USD)', '35%', '10%', '0%', '(SGD)', '50%']);
});

it('shows the three tabs of structured products and a closing line, also without any product', () => {
  draw(<InvestStructuredSection productGroupItem={createGroup({})} />);
  expect(screen.getAllByRole('tab')).toHaveLength(3);
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Overview');
  expect(screen.getByRole('separator')).toBeTruthy();
});
