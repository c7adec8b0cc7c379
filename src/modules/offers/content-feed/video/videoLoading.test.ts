/*
 * Folds a script of events through the reducer, starting from a video not yet loaded, and checks
 * where it ends.
 */
import { expect, it } from 'vitest';
import { advanceLoading, type LoadingEvent, NOT_LOADED } from './videoLoading';

/** A number is a failure at that second. */
const toEvent = (step: string) =>
  (/\d/.test(step) ? { type: 'failure', at: Number(step) } : { type: step }) as LoadingEvent;

// Failures at 8, 9 and 9 lie within three seconds of each other and make a row of three; 8, 20 and
// 40 each start anew. In "near 0 0 0" the later failures meet no player and are ignored.
it.each([
  ['offline online', 'far', 0],
  ['near near tap ready', 'ready', 1],
  ['near 0 0 0', 'resting', 1],
  ['near 0 rested 0 rested 0 rested near', 'failed', 3],
  ['near ready 8 rested ready 9 rested ready 9', 'failed', 3],
  ['near ready 8 rested ready 20 rested ready 40', 'resting', 3],
  ['near 0 rested 0 rested 0 tap 0', 'resting', 4],
  ['near 0 rested 0 rested 0 online', 'loading', 4],
  ['near 0 offline rested', 'offline', 1],
])('after "%s" a video is %s, at attempt %d', (steps, phase, attempt) => {
  expect(steps.split(' ').map(toEvent).reduce(advanceLoading, NOT_LOADED)).toMatchObject({ phase, attempt });
});
