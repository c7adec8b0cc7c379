import { useMyPayeesStore } from './useMyPayeesStore';
import { usePaymentDataStore } from './usePaymentDataStore';
import { usePaymentHistoryStore } from './usePaymentHistoryStore';

export const { resetPaymentHistoryStore } = usePaymentHistoryStore.getState();
const { resetPaymentDataStore } = usePaymentDataStore.getState();
const { resetMyPayeesStore } = useMyPayeesStore.getState();

/** Forgets the client whose session has ended. */
export function clearPaymentCache(): void {
  resetPaymentHistoryStore();
  resetPaymentDataStore();
  resetMyPayeesStore();
}

const operations = { clearPaymentCache, resetPaymentHistoryStore, resetMyPayeesStore };

/** @public For a host that clears through hooks; our shell calls the functions. */
export const useClearPaymentCache = () => operations;
