/*
 * Shares the content feed, and whether it has loaded, among the components that read this store.
 * The two setters work apart, so the feed goes in before the flag: a subscriber woken by the flag
 * alone would still read the old feed.
 */
import { create } from 'zustand';
import type { ContentFeedData } from './contentFeedRecords';

interface ContentFeedDataState {
  /** Without any field until the back end has answered, or failed to. */
  contentFeedData: ContentFeedData;
  contentFeedDataLoaded: boolean;
  setContentFeedData: (contentFeedData: ContentFeedData) => void;
  setContentFeedDataLoaded: (contentFeedDataLoaded: boolean) => void;
  resetContentFeedDataStore: () => void;
}

export const useContentFeedDataStore = create<ContentFeedDataState>((set) => ({
  contentFeedData: {},
  contentFeedDataLoaded: false,
  setContentFeedData: (contentFeedData) => set({ contentFeedData }),
  setContentFeedDataLoaded: (contentFeedDataLoaded) => set({ contentFeedDataLoaded }),
  resetContentFeedDataStore: () => set({ contentFeedData: {}, contentFeedDataLoaded: false }),
}));
