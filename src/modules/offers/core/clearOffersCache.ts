import { useContentFeedDataStore } from './useContentFeedDataStore';
import { useLoginOffersDataStore } from './useLoginOffersDataStore';
import { useMediaControlStore } from './useMediaControlStore';
import { useOffersDataStore } from './useOffersDataStore';

/** Forgets the offers of the client who has left. What he did with them is forgotten with his holdings. */
export function clearOffersCache(): void {
  useOffersDataStore.getState().resetOffersStore();
  useMediaControlStore.getState().resetMediaControlStore();
  useContentFeedDataStore.getState().resetContentFeedDataStore();
  useLoginOffersDataStore.getState().resetLoginOffersStore();
}
