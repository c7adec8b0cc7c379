/*
 * Runs the holdings mocks through both of their entrances: the mock server, whose answers pass
 * through the hooks into the stores, and the registry of tester answers, which is called directly.
 * Both tests ask for the same portfolio of the demo client.
 */
import { renderHoldingsHook } from '@kit/renderHoldingsHook';
import { act } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { Envs } from '@/services/environment/environment';
import { setupMockServer, shutdownMockServer } from '@/services/mock/mockServer';
import { findTesterMock, registerTesterMocks } from '@/services/private-bank/testerMocks';
import { holdingsMockConfig } from './mocks';
import { useInvestmentStore } from './model/useInvestmentStore';
import { useProductDataStore } from './model/useProductDataStore';
import { useProductData } from './product-data/useProductData';
import { useProductGroupDetail } from './product-data/useProductGroupDetail';
import { useRiskRatingData } from './product-data/useRiskRatingData';
import { holdingsTesterAnswers } from './testerAnswers';

/**
 * Joins the three hooks, so that one rendering offers all the loading functions.
 */
const useHoldings = () => ({ ...useProductData(), ...useProductGroupDetail(), ...useRiskRatingData() });
const request = { cifId: 2, portfolioNo: '1', classification: 'LOAN', investmentCenter: 'HK' };

// Runs after a failed test too, so that a mock server doesn't stay up for the next one.
afterEach(shutdownMockServer);

it('shows a manager the holdings of his client in the mock environment', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  setupMockServer('holdings', holdingsMockConfig, { responseTiming: 0 });
  const app = renderHoldingsHook(useHoldings, { isManager: true, expBaseUrl: '/mock-api', env: Envs.MOCK });
  // Each load is awaited within `act`, so its updates are applied before the next one starts.
  await act(() => app.current.getProductData());
  await act(() => app.current.loadNetPosition());
  await act(() => app.current.getProductGroupDetailData(request));
  await act(() => app.current.getWqmData());

  // The results are read from the stores, not from what the hooks return.
  const { productData, rmCifView, loanGroupDetail } = useProductDataStore.getState();
  expect(rmCifView.cifList).toContain('HK310774');
  expect(productData.selectedPortfolioKey).toBe('2-1');
  expect(productData.netPosition?.monthly).toHaveLength(12);
  expect(loanGroupDetail).toHaveLength(2);
  expect(useInvestmentStore.getState().investmentWqmData.wqmRatingText).toBe('Balanced');
});

it('gives testers the accounts of the portfolio that they ask for', async () => {
  registerTesterMocks('holdings', holdingsTesterAnswers);
  // If no answer is registered for the path, this gives undefined and the expectation below fails.
  const answer = await findTesterMock('/see/cifInstrumentationView')?.(
    JSON.stringify({ requestBody: request }),
  );
  // Two empty objects match exactly two loans, whatever their fields.
  expect(answer?.responseBody).toMatchObject({ cifId: 2, loanList: [{}, {}] });
});
