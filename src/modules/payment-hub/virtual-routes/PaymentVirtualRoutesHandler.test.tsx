/*
 * Puts a route into the store under a mounted handler, then checks the address reached and that
 * the store is empty again.
 */
import { getAddress, renderInModule } from '@kit/renderInModule';
import { paymentHubModule } from '@kit/renderInPaymentHub';
import { act } from '@testing-library/react';
import { expect, it } from 'vitest';
import { usePaymentVirtualRoutesStore } from '../stores/usePaymentVirtualRoutesStore';
import { PaymentVirtualRoutesHandler } from './PaymentVirtualRoutesHandler';

const TARGET = { targetSystem: 'S', targetFunction: 'F' };
const SSO = '/landing/common/sso?targetSystem=S&targetFunction=F';

// The last row names no target function: its route is still taken from the store, but the address
// stays at '/start'.
it.each([
  [TARGET, SSO],
  [
    { ...TARGET, targetWebview: 'W', showCustomCloseBtn: true },
    `${SSO}&targetWebview=W&plugin_floatCloseButton=true`,
  ],
  [{ targetSystem: 'S' }, '/start'],
])('consumes %o and leads to %s', (route, address) => {
  renderInModule(paymentHubModule, <PaymentVirtualRoutesHandler />);
  act(() => usePaymentVirtualRoutesStore.getState().setVirtualRoute(route));
  expect([getAddress(), usePaymentVirtualRoutesStore.getState().virtualRoute]).toEqual([address, null]);
});
