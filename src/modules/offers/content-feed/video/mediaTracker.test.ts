/*
 * Plays short scripts against a real tracker and compares everything it sent, joined into one
 * string, so that a missing, surplus or misplaced event fails the case.
 */
import { expect, it } from 'vitest';
import type { TrackMediaType } from '../../core/contentFeedRecords';
import { AT_REST, createMediaTracker } from './mediaTracker';

/** The steps of a video of 100 seconds: "in" and "out" of the band, "play", "pause", or the second that it reaches. */
function track(mediaType: TrackMediaType, steps: string, duration = 100): string {
  const sent: string[] = [];
  const tracker = createMediaTracker(mediaType, (event, { mediaMilestone }) =>
    sent.push(`${event.replace('media', '')} ${mediaMilestone}`),
  );
  let playback = { ...AT_REST, duration };
  for (const step of steps.split(' ')) {
    if (step === 'in' || step === 'out') tracker.setAutoPlayNow(step === 'in');
    else if (step === 'play' || step === 'pause') {
      playback = { ...playback, playing: step === 'play', paused: step === 'pause' };
    } else playback = { ...playback, currentTime: Number(step) };
    // Runs after "in" and "out" too; with the playback unchanged, the tracker then has nothing to
    // report.
    tracker.follow(playback);
  }
  return sent.join(', ');
}

const QUARTERS = 'Start 0, Milestone25 25, Milestone50 50';

// An automatic start needs more than the threshold: second 10 of 100 is 10 percent and silent, 11
// reports "Start 10". Each new second reaches one milestone at most, so 98 sends the 25 mark, 100
// the 50 mark, and the pause falls into 50-75.
it.each([
  ['video', 'in play 10', ''],
  ['video', 'in play 11', 'Start 10'],
  ['short', 'in play 11 21', 'Start 20'],
  ['video', 'in play 7 out pause play', 'Start 7'],
  ['video', 'play 40 pause play', 'Start 0, Milestone25 25, Pause 25-50, Resume 25-50'],
  ['video', 'play 98 100 pause', `${QUARTERS}, Pause 50-75`],
  [
    'video',
    'play 90 91 92 100 pause 0 play 11 pause',
    `${QUARTERS}, Milestone75 75, Complete 100, Start 10, Pause 0-25`,
  ],
] as const)('a %s that goes "%s" reports "%s"', (mediaType, steps, events) => {
  expect(track(mediaType, steps)).toBe(events);
});

// Without a length there is no percentage, so neither progress nor the pause is reported.
it('reports only the start of a video without a length', () => {
  expect(track('video', 'play 30 pause', 0)).toBe('Start 0');
});
