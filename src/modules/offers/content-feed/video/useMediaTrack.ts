/*
 * Ties a tracker that is created once to a sender that is renewed with each render. The tracker
 * keeps the media type of the first render for its threshold.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import type { TrackMediaType } from '../../core/contentFeedRecords';
import { useOffersTracking } from '../../core/useOffersTracking';
import { createMediaTracker } from './mediaTracker';

export interface TrackedMedia {
  mediaId: string | undefined;
  mediaName: string;
  mediaType: TrackMediaType;
}

/** The tracker of one video, which outlives the reloads of its player. */
export function useMediaTrack({ mediaId, mediaName, mediaType }: TrackedMedia) {
  const { sendNow } = useOffersTracking();
  const send = (event: string, details: object) =>
    sendNow(event, { mediaInfo: { mediaID: mediaId, mediaName, mediaType, ...details } });
  const newest = useRef(send);
  // Without a dependency list this runs after every commit, so events carry the current id and
  // name.
  useLayoutEffect(() => {
    newest.current = send;
  });
  return useState(() => createMediaTracker(mediaType, (event, details) => newest.current(event, details)))[0];
}
