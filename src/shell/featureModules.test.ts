/*
 * Fills three payment stores, runs one kind of hook over all feature modules and reads which flags
 * survive, once for each of the two hooks.
 */
import { expect, it } from 'vitest';
import { useMyPayeesStore } from '@/modules/payment-hub/stores/useMyPayeesStore';
import { usePaymentDataStore } from '@/modules/payment-hub/stores/usePaymentDataStore';
import { usePaymentHistoryStore } from '@/modules/payment-hub/stores/usePaymentHistoryStore';
import { featureModules } from './featureModules';

it("forgets the payment hub's histories when a web view closes, and all of it at log-out", () => {
  const fill = () => {
    usePaymentHistoryStore.getState().setHistoryLoaded(true);
    usePaymentDataStore.getState().setActionsDataLoaded(true);
    useMyPayeesStore.getState().setMyPayeesLoaded(true);
  };
  const read = () => [
    usePaymentHistoryStore.getState().historyLoaded,
    usePaymentDataStore.getState().actionsDataLoaded,
    useMyPayeesStore.getState().myPayeesLoaded,
  ];

  fill();
  // A row may lack the hook, hence the optional call.
  for (const { onWebviewClose } of featureModules) onWebviewClose?.();
  expect(read()).toEqual([false, true, true]);

  // Filled again because the first pass left the history flag false, which would prove nothing
  // about `clearCache`.
  fill();
  for (const { clearCache } of featureModules) clearCache?.();
  expect(read()).toEqual([false, false, false]);
});
