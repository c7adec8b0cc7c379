import { useOffersDataStore } from './useOffersDataStore';

/** Forgets the offers of the client who has left. What he did with them is forgotten with his holdings. */
export function clearOffersCache(): void {
  useOffersDataStore.getState().resetOffersStore();
}
