/*
 * Runs the loading hook on fake timers to show that only an awaited video runs out of patience.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { useVideoLoading } from './useVideoLoading';

afterEach(() => void vi.useRealTimers());

it.each([
  ['gives up a video that the client waits for', true, { phase: 'failed', attempt: 3 }],
  ['leaves a video alone that is merely near', false, { phase: 'loading', attempt: 1 }],
])('when nothing comes for a minute, %s', (_, isAwaited, expected) => {
  vi.useFakeTimers();
  const { result } = renderHook(() => useVideoLoading(isAwaited));
  act(() => result.current[1]({ type: 'near' }));
  // Single seconds let React set the next timer in between: failures fall at 15, 32 and 49
  // seconds, the third being final.
  for (let second = 0; second < 60; second += 1) act(() => void vi.advanceTimersByTime(1000));
  expect(result.current[0]).toMatchObject(expected);
});
