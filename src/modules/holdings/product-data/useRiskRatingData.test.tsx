/*
 * Runs the risk profile request against a faked back end, one row for each kind of answer, and
 * compares what the investment store holds afterwards.
 */
import { fakeBackEnd } from '@kit/fakeBackEnd';
import { renderHoldingsHook } from '@kit/renderHoldingsHook';
import { act } from '@testing-library/react';
import { expect, it } from 'vitest';
import { useInvestmentStore } from '../model/useInvestmentStore';
import { useRiskRatingData } from './useRiskRatingData';

const refusal = { status: '0', error: { title: 'Closed', description: 'Until Monday' } };

it.each([
  [
    'the profile',
    { body: { status: '1', data: { wqmRatingText: 'Balanced' } } },
    { wqmRatingText: 'Balanced' },
  ],
  ['no profile', { body: { status: '1' } }, {}],
  [
    'the reason of a refusal',
    { body: refusal },
    { wqmRatingText: 'Closed', description: 'Until Monday', wqmUnavailable: true },
  ],
  ['that it can not be had', 'ERR_NETWORK', { wqmRatingText: 'Not available', wqmUnavailable: true }],
])('keeps %s', async (_, answer, expected) => {
  fakeBackEnd(answer);
  const app = renderHoldingsHook(useRiskRatingData);
  // A refusal and a network error still reject here, since the hook silences only its own branch
  // of the promise. Without this catch those rows would fail before the store is read.
  await act(() => app.current.getWqmData().catch(() => {}));
  expect(useInvestmentStore.getState().investmentWqmData).toEqual(expected);
});
