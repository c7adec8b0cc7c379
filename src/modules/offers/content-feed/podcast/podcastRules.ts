import { type MediaPlaybackInfo, MediaState, type MediaStateDetail } from '@/services/events/MediaState';
import type { ContentFeedItem } from '../../core/contentFeedRecords';

/** What may be missing in a report of the phone app. */
export type ReportedDetail = Partial<Pick<MediaStateDetail, 'id' | 'url'>> & {
  metadata?: Partial<MediaStateDetail['metadata']>;
  state?: Partial<MediaPlaybackInfo>;
};

function completePlayback(playback: Partial<MediaPlaybackInfo> = {}): MediaPlaybackInfo {
  const { currentTime = 0, duration = 0, loadedTime = 0, state = MediaState.PREPARE } = playback;
  return { currentTime, duration, loadedTime, state };
}

/** Fills every gap, but invents no playback where none is told of. */
export function completeDetail({
  id = '',
  url = '',
  metadata = {},
  state,
}: ReportedDetail): MediaStateDetail {
  const { title = '', album = '', artist = '', artworkUrl = '' } = metadata;
  return { id, url, metadata: { title, album, artist, artworkUrl }, state: state && completePlayback(state) };
}

export function describeEpisode({ id, title, category, author, podcastContent }: ContentFeedItem) {
  const metadata = { title, album: category, artist: author, artworkUrl: podcastContent?.imageUrl };
  return completeDetail({ id, url: podcastContent?.podcastUrl, metadata, state: {} });
}

/** What the one button asks for. An episode that was played to its end begins again. */
export function requestToggle(detail: MediaStateDetail): MediaStateDetail {
  const now = completePlayback(detail.state);
  if (now.state === MediaState.PLAY) return { ...detail, state: { ...now, state: MediaState.PAUSE } };
  const currentTime = now.currentTime === now.duration ? 0 : now.currentTime;
  return { ...detail, state: { ...now, currentTime, state: MediaState.PLAY } };
}

export function requestSeek(detail: MediaStateDetail, currentTime: number): MediaStateDetail {
  return { ...detail, state: { ...completePlayback(detail.state), currentTime } };
}

export const isLengthUnknown = ({ state }: MediaStateDetail) => (state?.duration ?? 0) <= 0;
