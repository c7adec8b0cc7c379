import { Events } from '@/analytics/AnalyticsConstants';
import { TrackMediaType } from '../../core/contentFeedRecords';
import { formatMediaLength } from '../formatDuration';

/** What a player says of itself; its times are seconds. */
export interface Playback {
  currentTime: number;
  duration: number;
  paused: boolean;
  /** Pictures move. A player that waits for data is neither paused nor playing. */
  playing: boolean;
}

export const AT_REST: Playback = { currentTime: 0, duration: 0, paused: true, playing: false };

/** The events of a viewing in their order, each with the quarter in which playback is while it is due. */
const MILESTONES = [
  { event: Events.MEDIA_START, percent: 0, range: '0-25' },
  { event: Events.MEDIA_MILESTONE_25, percent: 25, range: '0-25' },
  { event: Events.MEDIA_MILESTONE_50, percent: 50, range: '25-50' },
  { event: Events.MEDIA_MILESTONE_75, percent: 75, range: '50-75' },
  { event: Events.MEDIA_COMPLETE, percent: 100, range: '75-100' },
] as const;
const [START, , , , COMPLETE] = MILESTONES;

type Send = (event: string, details: { mediaLength: string; mediaMilestone: string }) => void;

/** Turns what one video does into the events of its start, its quarters, its pauses and its end. */
export function createMediaTracker(mediaType: TrackMediaType, send: Send) {
  /** A video that has started by itself counts as started only past this percentage. */
  const startThreshold = mediaType === TrackMediaType.short ? 20 : 10;
  let taggingState: (typeof MILESTONES)[number] = START;
  let isAutoPlay = false;
  let percentage = 0;
  let playback = AT_REST;

  const report = (event: string, milestone: string | number) =>
    send(event, { mediaLength: formatMediaLength(playback.duration), mediaMilestone: String(milestone) });

  const reachMilestone = () => {
    const startedAt = isAutoPlay ? startThreshold : percentage;
    report(taggingState.event, taggingState === START ? startedAt : taggingState.percent);
    taggingState = MILESTONES[MILESTONES.indexOf(taggingState) + 1] ?? START;
  };

  const handleProgress = () => {
    percentage = Math.floor((100 * playback.currentTime) / playback.duration);
    const mark = taggingState === START ? startThreshold : taggingState.percent;
    if (taggingState !== COMPLETE && percentage > mark) reachMilestone();
  };

  const handlePlaying = () => {
    if (taggingState !== START) report(Events.MEDIA_RESUME, taggingState.range);
    else if (!isAutoPlay) reachMilestone();
    isAutoPlay = true;
  };

  const handlePause = () => {
    const { currentTime, duration } = playback;
    if (taggingState !== START) {
      if (duration <= 0 || currentTime <= 0) return;
      if (taggingState === COMPLETE && currentTime > duration - 1) return reachMilestone();
      report(Events.MEDIA_PAUSE, taggingState.range);
    }
    isAutoPlay = false;
  };

  return {
    /** Whether the video stands where it starts by itself. */
    setAutoPlayNow(isInBand: boolean) {
      isAutoPlay = isInBand;
    },
    follow(now: Playback) {
      const before = playback;
      playback = now;
      const isNewSecond = Math.round(now.currentTime) !== Math.round(before.currentTime);
      if (isNewSecond && now.playing && now.duration > 0) handleProgress();
      if (now.playing === before.playing && now.paused === before.paused) return;
      if (now.playing) handlePlaying();
      if (now.paused) handlePause();
    },
  };
}
