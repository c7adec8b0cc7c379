import { type ReactNode, useEffect, useRef } from 'react';
import { useAnalytics } from '@/analytics/AnalyticsContext';
import { onSessionEnd } from '../session/sessionNumber';
import { EVENT_FIELDS } from './eventFields';
import { getTaggingValues } from './taggingValues';
import { useTrackingStore } from './useTrackingStore';

const FLUSH_DELAY_MS = 2000;

/**
 * Sends what `trackDebounced` gathers, one list for each kind of event, two seconds after the last addition.
 * The first component that uses it listens for the life of the page.
 */
function useDebouncedTrackingFlush(): void {
  const analytics = useAnalytics();
  const newest = useRef(analytics);
  useEffect(() => {
    newest.current = analytics;
  }, [analytics]);

  useEffect(() => {
    const { alreadyUnsubscribeTrackOffers, setAlreadyUnsubscribeTrackOffers } = useTrackingStore.getState();
    if (alreadyUnsubscribeTrackOffers) return;
    setAlreadyUnsubscribeTrackOffers(true);

    const flush = () => {
      const { debouncedEventMapQueue, resetDebouncedEventMapQueue } = useTrackingStore.getState();
      resetDebouncedEventMapQueue();
      for (const [eventName, records] of Object.entries(debouncedEventMapQueue)) {
        const field = EVENT_FIELDS[eventName];
        if (field)
          newest.current.adobeAnalyticsCall?.({ eventName, ...getTaggingValues(), [field]: records });
      }
    };

    let timer: ReturnType<typeof setTimeout> | undefined;
    useTrackingStore.subscribe(
      ({ debouncedEventMapQueue }) => debouncedEventMapQueue,
      (queue) => {
        if (Object.keys(queue).length === 0) return;
        clearTimeout(timer);
        timer = setTimeout(flush, FLUSH_DELAY_MS);
      },
      // The screens below have mounted first and may have filled the queue.
      { fireImmediately: true },
    );
    // What a client saw must not wait until the next one answers for it.
    onSessionEnd(flush);
  }, []);
}

export function TrackingFlushProvider({ children }: { children: ReactNode }) {
  useDebouncedTrackingFlush();
  return children;
}
