/*
 * Requests the feed and writes the outcome to a shared store, from which the returned values are
 * read. Nothing is loaded until the caller runs fetchContentFeedData.
 */
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { OFFERS_API_PATHS } from '../api';
import type { ContentFeedData } from '../core/contentFeedRecords';
import { useContentFeedDataStore } from '../core/useContentFeedDataStore';
import { useOffersRequest } from '../core/useOffersRequest';

const EMPTY_FEED: ContentFeedData = { newFeedCount: 0, feedList: [], isNew: false };

/**
 * An object without any keys counts as no answer; a feed with an empty list still has its keys and
 * is kept as it is.
 */
export const isUnanswered = (feed: ContentFeedData) => Object.keys(feed).length === 0;

/** Loads the feed into its store, and tells the phone app whether it holds something new. */
export function useGetContentFeedData() {
  const emitEvent = useEmitEvent();
  const { contentFeedData, contentFeedDataLoaded, setContentFeedData, setContentFeedDataLoaded } =
    useContentFeedDataStore();

  const { request, ...status } = useOffersRequest<ContentFeedData>(OFFERS_API_PATHS.holdingContentFeed, {
    // A missing or empty answer still counts as loaded, with the empty feed in its place.
    onLoaded: (answer = {}) => {
      const feed = isUnanswered(answer) ? EMPTY_FEED : answer;
      setContentFeedDataLoaded(true);
      setContentFeedData(feed);
      emitEvent(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.hasNewContentFeed]: feed.isNew }));
    },
    // Stores the same empty feed, so the loaded flag alone tells failure from emptiness. The phone
    // app hears nothing.
    onFailed: () => {
      setContentFeedDataLoaded(false);
      setContentFeedData(EMPTY_FEED);
    },
  });

  return { ...status, contentFeedData, contentFeedDataLoaded, fetchContentFeedData: request };
}
