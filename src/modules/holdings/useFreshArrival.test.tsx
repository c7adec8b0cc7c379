import { act, renderHook } from '@testing-library/react';
import { MemoryRouter, useNavigate } from 'react-router';
import { expect, it } from 'vitest';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { L2Page, useProductDataStore } from './model/useProductDataStore';
import { useFreshArrival } from './useFreshArrival';

const arriveAt = (key: string) =>
  renderHook(useFreshArrival, {
    wrapper: ({ children }) => (
      <MemoryRouter initialEntries={[{ pathname: '/', key }]}>{children}</MemoryRouter>
    ),
  });

it.each([
  ['stays over the home when the client goes back to it', 'entry 1', true, L2Page.DETAIL],
  ['is closed when he comes anew', 'entry 2', true, L2Page.NONE],
  ['is closed when he comes back without the right code', 'entry 1', false, L2Page.NONE],
])('an account that was opened %s', (_, entry, otpValidated, l2Page) => {
  arriveAt('entry 1').unmount();
  useProductDataStore.getState().setL2Page(L2Page.DETAIL);
  useDxaLoginStore.getState().setCommonJourneyContext({ otpValidated, showOtpScreen: !otpValidated });

  expect(arriveAt(entry).result.current).toBe(true);
  expect(useProductDataStore.getState().l2Page).toBe(l2Page);
  expect(useDxaLoginStore.getState().commonJourneyContext.showOtpScreen).toBe(false);
});

it('an account that lies over the home is closed when he presses the tab of the home', () => {
  const { result } = renderHook(() => [useNavigate(), useFreshArrival()] as const, { wrapper: MemoryRouter });
  useProductDataStore.getState().setL2Page(L2Page.DETAIL);
  act(() => void result.current[0]('/'));
  expect(useProductDataStore.getState().l2Page).toBe(L2Page.NONE);
});
