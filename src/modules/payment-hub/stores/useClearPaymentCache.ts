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

export const useClearPaymentCache = () => operations;
