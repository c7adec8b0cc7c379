/*
 * Keeps the last known detail of an episode and its loading flag together in one state. Requests
 * go out as JSON on one event, and reports come in on another. A request does not change the
 * playback shown; only a report does.
 */
import { useCallback, useEffect, useState } from 'react';
import { AppEvent } from '@/services/events/AppEvent';
import type { MediaStateDetail } from '@/services/events/MediaState';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { withoutNulls } from '@/services/http/withoutNulls';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import {
  completeDetail,
  describeEpisode,
  isLengthUnknown,
  type ReportedDetail,
  requestSeek,
  requestToggle,
} from './podcastRules';

/** In a browser nobody answers. */
const PATIENCE_MS = 10_000;

/** The phone app plays the episode: this asks it to, and follows its reports. */
export function usePodcast(item: ContentFeedItem) {
  const emitEvent = useEmitEvent();
  const [view, setView] = useState(() => ({ detail: describeEpisode(item), isLoading: false }));
  const { detail, isLoading } = view;

  const id = item.id ?? '';
  const listener = useCallback(
    (report: { detail?: ReportedDetail } | undefined) => {
      // The event also carries reports on other episodes.
      if (report?.detail?.id !== id) return;
      // The defaults in completeDetail stand in for undefined but not for null, so withoutNulls
      // has to run first.
      const reported = completeDetail(withoutNulls(report.detail));
      setView({ detail: reported, isLoading: isLengthUnknown(reported) });
    },
    [id],
  );
  useSubscribeEvent({ eventType: AppEvent.UpdateMediaStateFromNative, listener });

  // Each new view clears the timer of the one before. A report that still has no length therefore
  // starts the full wait again, and one with a length ends it.
  useEffect(() => {
    if (!view.isLoading) return;
    const patience = setTimeout(() => setView({ ...view, isLoading: false }), PATIENCE_MS);
    return () => clearTimeout(patience);
  }, [view]);

  const send = (request: MediaStateDetail) =>
    emitEvent(AppEvent.UpdateMediaStateFromWeb, JSON.stringify({ detail: request }));

  return {
    playback: detail.state,
    isLoading,
    // The button is busy only while the length is unknown: at 0 it waits for a report, at 754 it
    // does not.
    toggle: () => {
      setView({ detail, isLoading: isLengthUnknown(detail) });
      send(requestToggle(detail));
    },
    // The view stays as it is; the slider holds its own position until the next report.
    seek: (position: number) => send(requestSeek(detail, position)),
  };
}
