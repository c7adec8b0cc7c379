import { beforeEach, expect, it } from 'vitest';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { holdingsConfig } from '../config';
import { clearHoldingsCache, resetProductListData } from './clearHoldingsCache';
import type { AccountDetail } from './ProductData';
import { useInvestmentStore } from './useInvestmentStore';
import { L2Page, productDataRequest, useProductDataStore } from './useProductDataStore';

const KEY = 'product-data-store';
const store = useProductDataStore.getState;
const readStored = () => JSON.parse(localStorage.getItem(KEY) ?? 'null')?.state;

const account: AccountDetail = {
  id: '1',
  productCategory: 'CASH',
  cifId: '2',
  interestAmt: 0,
  referInterestAmt: 0,
  cashAcctEmbeddableId: { cifNo: '', investmentCenterCd: '', portfolioNo: '', productAccountNo: '' },
};

beforeEach(() => {
  useConfigStore.setState({ currentMarket: 'sg', currentConfig: {} });
  clearHoldingsCache();
  localStorage.clear();
});

it('keeps nothing in storage until the configuration is known, and then only what it lists', () => {
  store().setProductData({ selectedPortfolioKey: '2-1' });
  expect(localStorage.getItem(KEY)).toBeNull();

  useConfigStore.getState().setConfig(ModuleName.HOLDINGS, holdingsConfig);
  store().setPrivacyMode(true);
  store().setGroupExpanded('CASH', true);
  store().setGroupExpanded('INVEST', false);
  expect(readStored()).toEqual({ isPrivacyMode: true, groupExpanded: { CASH: true, INVEST: false } });

  useConfigStore.getState().setMarket('ae');
  store().setPrivacyMode(false);
  expect(readStored()).toEqual({});
});

it('takes from storage only what has the form of its fields', async () => {
  const state = { isPrivacyMode: 'yes', groupExpanded: { CASH: true }, setL2Page: 1 };
  localStorage.setItem(KEY, JSON.stringify({ state, version: 0 }));
  await useProductDataStore.persist.rehydrate();
  expect(store()).toMatchObject({ isPrivacyMode: false, groupExpanded: { CASH: true } });
  expect(store().setL2Page).toBeInstanceOf(Function);
});

it('lets the lists of accounts, and the page over the home, go with their portfolio', () => {
  store().setProductData({ selectedPortfolioKey: '2-1' });
  store().setCashGroupDetail([account]);
  store().setGroupDetailStatus('CASH', 'loaded');
  store().setL2Page(L2Page.DETAIL);

  store().setProductData({ selectedPortfolioKey: '2-1', portfolioMap: {} });
  expect(store()).toMatchObject({ cashGroupDetail: [account], l2Page: 'detail' });

  store().setProductData({ selectedPortfolioKey: '2-01' });
  expect(store()).toMatchObject({ cashGroupDetail: [], groupDetailStatus: {}, l2Page: '' });
});

it('forgets the client, but not an open dialog', () => {
  store().setProductData({ selectedPortfolioKey: '2-1' });
  store().setProductDataLoaded(true);
  store().setCashGroupDetail([account]);
  store().setL2Page(L2Page.DETAIL);
  store().setDialogData({ title: 'Not for you' });
  useInvestmentStore.getState().setInvestmentWqmData({ wqmRatingText: 'Moderate' });

  clearHoldingsCache();
  expect(store()).toMatchObject({
    productData: {},
    productDataLoaded: false,
    cashGroupDetail: [],
    l2Page: '',
    dialogData: { title: 'Not for you' },
  });
  expect(useInvestmentStore.getState().investmentWqmData).toEqual({});
});

it('loads anew after a web view without forgetting how the client looks at his holdings', () => {
  store().setProductData({ selectedPortfolioKey: '2-1' });
  store().setProductDataLoaded(true);
  store().setPrivacyMode(true);
  const isWanted = productDataRequest.begin();
  resetProductListData();
  expect(store()).toMatchObject({ productData: {}, productDataLoaded: false, isPrivacyMode: true });
  // What a load that is under way brings is from before.
  expect(isWanted()).toBe(false);
});
