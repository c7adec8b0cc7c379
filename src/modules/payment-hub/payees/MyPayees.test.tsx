/*
 * Runs the payees tab inside the whole payment hub against a scripted back end. Each test queues
 * its answers in the order of the requests, first the one that names the tabs and then the payees,
 * and checks what is on the screen and which address was reached.
 */
import { fakeBackEnd, restAccepted } from '@kit/fakeBackEnd';
import { getAddress, press } from '@kit/renderInModule';
import { chooseTab, renderInPaymentHub } from '@kit/renderInPaymentHub';
import { act, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';

const ACTIONS = restAccepted({ tabs: ['payees'] });

it('shows headings and the list button only under a filter, also one that the answer no longer names', async () => {
  // The groups come as A, B, A, so the test can tell grouping from mere headings in the order of
  // arrival.
  const payees = ['A', 'B', 'A'].map((group, index) => ({
    title: `Payee ${index}`,
    displayGroupType: `Bank ${group}`,
  }));
  const quickActions = [{ tabKey: 'local', title: 'Add', link: '/landing/add' }];
  // The last answer, for the filtered list, names no tabs, yet the chosen sub-tab has to keep its
  // headings and button.
  fakeBackEnd(
    ACTIONS,
    restAccepted({ payees, quickActions, tabs: ['local'] }),
    restAccepted({ payees, quickActions }),
  );
  renderInPaymentHub();
  await screen.findByText('Payee 0');
  // The store is changed from outside React, so act is needed to have the redraw done before the
  // next check.
  act(() => usePaymentDataStore.getState().setIsFullScreen(true));
  expect([screen.queryByText('Bank A'), screen.queryByText('Add')]).toEqual([null, null]);

  await chooseTab('Local');
  await screen.findByText('Bank A');
  const lines = screen.getAllByText(/^(Bank|Payee) /).map((line) => line.textContent);
  // Payee 2 moves up to Payee 0, and bank A stays first because it was met first.
  expect(lines).toEqual(['Bank A', 'Payee 0', 'Payee 2', 'Bank B', 'Payee 1']);
  await press('Add');
  expect(getAddress()).toBe('/landing/add');
});

it('opens a payee without following his link, with the first action of each position', async () => {
  const quickActions = ['Edit', 'Second'].map((title) => ({
    title,
    position: 'bottomLeft',
    link: '/landing/edit',
  }));
  const payee = { title: 'Amira', link: '/landing/pay', configList: null, quickActions };
  fakeBackEnd(ACTIONS, restAccepted({ payees: [payee] }));
  renderInPaymentHub();
  await press('Details of Amira');
  await screen.findByText('Edit');
  // Opening the details leaves the address alone; only the action pressed next changes it.
  expect([getAddress(), screen.queryByText('Second')]).toEqual(['/landing/payment', null]);
  await press('Edit');
  expect(getAddress()).toBe('/landing/edit');
});
