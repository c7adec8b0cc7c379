/*
 * Gives components three ways to send an analytics event. The immediate way calls the library
 * directly, and the deduplicated way goes through it after checking the id against the store. The
 * batched way only puts the data into the store, where a listener elsewhere picks it up. Failures
 * are caught and passed to the optional log function, so tracking doesn't break the component that
 * calls it.
 */
import { useMemo } from 'react';
import { type AnalyticsContextValue, useAnalytics } from '@/analytics/AnalyticsContext';
import type { useReportLog } from '@/services/reporting/useReportLog';
import { LogLevel } from '../bridge/records';
import { describeFailure } from '../logging/describeFailure';
import { getTaggingValues } from './taggingValues';
import { useTrackingStore } from './useTrackingStore';

export type ReportLog = ReturnType<typeof useReportLog>['reportLog'];

interface AnalyticsIdParts {
  position?: string;
  id?: string;
  index?: string | number;
}

/** "<position>_<id>_<index>" without white space; a part that is absent is left out. */
export function buildCommonAnalyticsId({ position, id, index }: AnalyticsIdParts): string {
  // An empty id is dropped like an absent one, but an index of 0 stays: "top", "" and 0 give
  // "top_0".
  return [position, id || undefined, index]
    .filter((part) => part !== undefined)
    .join('_')
    .replace(/\s/g, '');
}

/** Sends analytics events at once, once for each id, or in batches; without analytics it sends nothing. */
export function useTracking() {
  const analytics = useAnalytics();
  // The functions keep their identity while the analytics value is the same, so effects that
  // depend on them don't run again at each drawing.
  return useMemo(() => createTracking(analytics), [analytics]);
}

function createTracking({ adobeAnalyticsCall, setRouteBasedData }: Partial<AnalyticsContextValue>) {
  const trackImmediate = (eventName: string, data: object, reportLog?: ReportLog): void => {
    if (!adobeAnalyticsCall) return;
    try {
      // The client's values must reach the library before the event, which doesn't contain them.
      setRouteBasedData?.(getTaggingValues());
      adobeAnalyticsCall({ eventName, ...data });
    } catch (error) {
      // The details name the event and the failure but leave out `data`, which may hold client
      // data.
      const details = { eventName, error: describeFailure(error) };
      reportLog?.('trackImmediate exception', details, LogLevel.ERROR);
    }
  };

  /** Sent together with the others of its kind, see `useDebouncedTrackingFlush`. */
  const trackDebounced = (
    eventName: string,
    data: object,
    analyticsId: string,
    reportLog?: ReportLog,
  ): void => {
    if (!adobeAnalyticsCall) return;
    try {
      const store = useTrackingStore.getState();
      // Ids are compared without the event name, so an id queued for one event also blocks it for
      // another.
      if (store.debouncedEventIdQueueSended.includes(analyticsId)) return;
      store.setDebouncedEventIdQueueSended([...store.debouncedEventIdQueueSended, analyticsId]);
      const waiting = store.debouncedEventMapQueue[eventName] ?? [];
      // A new array under the name changes the queue object, which is what wakes the listener and
      // restarts its delay.
      store.setDebouncedEventMapQueue(eventName, [...waiting, data]);
    } catch (error) {
      const details = { eventName, analyticsId, error: describeFailure(error) };
      reportLog?.('trackDebounced exception', details, LogLevel.ERROR);
    }
  };

  const trackDeduped = (
    eventName: string,
    data: object,
    analyticsId: string,
    reportLog?: ReportLog,
  ): void => {
    const store = useTrackingStore.getState();
    // This list is separate from the batched one: an id queued there can still be sent here.
    if (store.dedupedEventIdQueue.includes(analyticsId)) return;
    trackImmediate(eventName, data, reportLog);
    try {
      store.setDedupedEventIdQueue([...store.dedupedEventIdQueue, analyticsId]);
    } catch (error) {
      const details = { eventName, analyticsId, error: describeFailure(error) };
      reportLog?.('trackDeduped exception', details, LogLevel.ERROR);
    }
  };

  return { buildCommonAnalyticsId, getTaggingValues, trackImmediate, trackDebounced, trackDeduped };
}
