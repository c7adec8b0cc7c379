import { create } from 'zustand';
import { subscribeWithSelector } from 'zustand/middleware';

/** Data records by event name. */
export type TrackingQueue = Readonly<Record<string, readonly object[]>>;

interface TrackingState {
  /** Ids sent once already; like those below they are kept for the life of the page. */
  dedupedEventIdQueue: readonly string[];
  /** What waits for the batched sender. */
  debouncedEventMapQueue: TrackingQueue;
  debouncedEventIdQueueSended: readonly string[];
  /** Whether the batched sender listens to the queue. */
  alreadyUnsubscribeTrackOffers: boolean;
  setDedupedEventIdQueue: (ids: readonly string[]) => void;
  setDebouncedEventMapQueue: (eventName: string, records: readonly object[]) => void;
  resetDebouncedEventMapQueue: () => void;
  setDebouncedEventIdQueueSended: (ids: readonly string[]) => void;
  setAlreadyUnsubscribeTrackOffers: (isListening: boolean) => void;
}

export const useTrackingStore = create<TrackingState>()(
  subscribeWithSelector((set) => ({
    dedupedEventIdQueue: [],
    debouncedEventMapQueue: {},
    debouncedEventIdQueueSended: [],
    alreadyUnsubscribeTrackOffers: false,
    setDedupedEventIdQueue: (dedupedEventIdQueue) => set({ dedupedEventIdQueue }),
    setDebouncedEventMapQueue: (eventName, records) =>
      set(({ debouncedEventMapQueue }) => ({
        debouncedEventMapQueue: { ...debouncedEventMapQueue, [eventName]: records },
      })),
    resetDebouncedEventMapQueue: () => set({ debouncedEventMapQueue: {} }),
    setDebouncedEventIdQueueSended: (debouncedEventIdQueueSended) => set({ debouncedEventIdQueueSended }),
    setAlreadyUnsubscribeTrackOffers: (alreadyUnsubscribeTrackOffers) =>
      set({ alreadyUnsubscribeTrackOffers }),
  })),
);
