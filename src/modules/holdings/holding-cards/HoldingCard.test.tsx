import { accepted, fakeBackEnd } from '@kit/fakeBackEnd';
import { holdings } from '@kit/renderHoldingsHook';
import { provideModule } from '@kit/renderInModule';
import { act, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { MemoryRouter } from 'react-router';
import { beforeEach, expect, it } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { demoClient } from '../mock-client/demoClient';
import { getCifInstrumentationView, getCifView } from '../mock-client/mockAnswers';
import { clearHoldingsCache } from '../model/clearHoldingsCache';
import type { ProductGroupItem } from '../model/ProductData';
import { ProductGroup } from '../model/ProductGroup';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from '../product-data/buildProductData';
import { mapAccountDetailList } from '../product-data/mapAccountDetailList';
import { HoldingCard } from './HoldingCard';

const cashAnswer = getCifInstrumentationView(demoClient, {
  cifId: 1,
  portfolioNo: '1',
  classification: ProductGroup.CASH,
});
const accounts = mapAccountDetailList(cashAnswer);

const getStore = () => useProductDataStore.getState();
const setJourney = useDxaLoginStore.getState().setCommonJourneyContext;
const arrive = (status: 'loaded' | 'failed', list = accounts) =>
  act(() => {
    getStore().setCashGroupDetail(list);
    getStore().setGroupDetailStatus(ProductGroup.CASH, status);
  });

const Application = provideModule(holdings);
const draw = (item: ProductGroupItem) =>
  render(
    <MemoryRouter>
      <HoldingCard productGroupItem={item} />
    </MemoryRouter>,
    { wrapper: Application },
  );
const createGroup = (productGroup: ProductGroup, amount = 1): ProductGroupItem => ({
  productGroup,
  totalDisplayBalance: { amount, currencyCode: 'USD' },
});
const drawCash = () => draw(createGroup(ProductGroup.CASH));
const getHeader = () => screen.getByRole('button', { name: /^Cash Accounts/ });
const isOpen = () => getHeader().getAttribute('aria-expanded') === 'true';

beforeEach(() => {
  clearHoldingsCache();
  const cifView = getCifView(demoClient);
  getStore().setProductData(buildProductData(cifView, cifView.cifsVOList ?? [], '1-1'));
  setJourney({ otpValidated: false, showOtpScreen: false });
});

it('asks for the one-time password first, then opens the card by itself once its accounts are there', async () => {
  getStore().setGroupExpanded(ProductGroup.CASH, false);
  const page = drawCash();
  await userEvent.click(getHeader());
  expect(isOpen()).toBe(false);
  expect(useDxaLoginStore.getState().commonJourneyContext.showOtpScreen).toBe(true);

  page.unmount();
  setJourney({ otpValidated: true, showOtpScreen: false });
  drawCash();
  expect(isOpen()).toBe(false);
  arrive('loaded');
  expect(isOpen()).toBe(true);

  await userEvent.click(getHeader());
  arrive('loaded', [...accounts]);
  expect(isOpen()).toBe(false);
});

it('opens an account with the group that it belongs to', async () => {
  setJourney({ otpValidated: true });
  arrive('loaded');
  drawCash();
  await userEvent.click(getHeader());
  getStore().setProductGroup({ productGroup: ProductGroup.INVEST });

  await userEvent.click(screen.getByRole('button', { name: /^USD CURRENT ACCOUNT \*1002/ }));
  expect(getStore()).toMatchObject({
    l2Page: L2Page.DETAIL,
    selectProduct: { accountTitle: 'USD CURRENT ACCOUNT' },
    selectProductGroup: { productGroup: ProductGroup.CASH },
  });
  act(() => getStore().setPrivacyMode(true));
  expect(document.body.textContent).not.toMatch(/1002|322,480/);
});

it('tells accounts on their way, missing and failed from each other, and asks again for the failed ones', async () => {
  setJourney({ otpValidated: true });
  drawCash();
  await userEvent.click(getHeader());
  expect(screen.getByRole('status', { name: 'Loading' })).toBeTruthy();
  arrive('loaded', []);
  expect(screen.getByText(/^Supporting your daily banking needs/)).toBeTruthy();

  arrive('failed', []);
  const sent = fakeBackEnd(accepted(cashAnswer));
  await userEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(screen.getByText(/^USD CURRENT ACCOUNT/)).toBeTruthy());
  expect(sent.map(({ body = '' }) => JSON.parse(body).requestBody.classification)).toEqual(['CASH']);

  arrive('failed');
  expect(screen.getByText(/^USD CURRENT ACCOUNT/)).toBeTruthy();
});

it('ends an open card with what the bank suggests', async () => {
  setJourney({ otpValidated: true });
  arrive('loaded');
  draw({ ...createGroup(ProductGroup.CASH), smartSuggest: [{ id: 1, title: 'Yearly review' }] });
  await userEvent.click(getHeader());
  expect(await screen.findByRole('button', { name: 'Yearly review' })).toBeTruthy();
});

it.each([
  ['an overpaid card', createGroup(ProductGroup.CARD, -120.5), '+USD 120.50'],
  ['an overdrawn deposit', createGroup(ProductGroup.DEPOSIT, -5), '-USD 5.00'],
  ['a loan', createGroup(ProductGroup.LOAN, -5), 'Loans USD -5.00'],
  ['one policy', { ...createGroup(ProductGroup.INSURANCE), productList: [{}] }, '1 Policy'],
  ['investments without a portfolio', { ...createGroup(ProductGroup.INVEST), portfolios: [] }, 'Investments'],
])('heads %s with its balance', (_, item, text) => {
  draw(item);
  expect(screen.getByRole('button').textContent?.trim()).toBe(text);
});
