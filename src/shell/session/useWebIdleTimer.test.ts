import { renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useWebIdleTimer } from './useWebIdleTimer';

const OPTIONS = { warningInterval: 270, logoutInterval: 300, backgroundInterval: 300 };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function startTimer() {
  const heard: string[] = [];
  const since = Date.now();
  const note = (what: string) => heard.push(`${what} at ${Math.round((Date.now() - since) / 1000)}`);
  const { result } = renderHook(() =>
    useWebIdleTimer({
      onWarning: (_, secondsLeft) => note(`warning (${secondsLeft})`),
      onLogout: () => note('logout'),
    }),
  );
  result.current.start(OPTIONS);
  return { heard, timer: result.current };
}

const act = (eventType: string) => window.dispatchEvent(new Event(eventType));
const pass = (seconds: number) => vi.advanceTimersByTime(seconds * 1000);
/** The clock goes on, the timers don't. */
const sleep = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

function setHidden(isHidden: boolean) {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(isHidden);
  document.dispatchEvent(new Event('visibilitychange'));
}

const cases: [string, () => void, string[]][] = [
  ['warns, then logs out', () => pass(1000), ['warning (30) at 270', 'logout at 300']],
  [
    'begins anew with each activity, but not once it has warned',
    () => {
      pass(200);
      act('keydown');
      pass(280);
      act('mousemove');
      pass(600);
    },
    ['warning (30) at 470', 'logout at 500'],
  ],
  [
    'ends the session of an unfocused window, whatever it sees meanwhile',
    () => {
      pass(10);
      act('blur');
      pass(200);
      act('mousemove');
      pass(600);
    },
    ['logout at 310'],
  ],
  [
    'takes a client who turns to a frame in the page, such as the chat, for present',
    () => {
      pass(200);
      const frame = document.body.appendChild(document.createElement('iframe'));
      frame.focus();
      act('blur');
      frame.remove();
      pass(280);
    },
    ['warning (30) at 470'],
  ],
  [
    'lets a client come back to his page in time',
    () => {
      setHidden(true);
      pass(250);
      setHidden(false);
      act('wheel');
      pass(269);
    },
    [],
  ],
  [
    'ends a session whose computer slept before the first touch can prolong it',
    () => {
      pass(60);
      sleep(7200);
      act('mousedown');
      pass(600);
    },
    ['logout at 7260'],
  ],
  [
    'notices by itself that the computer has slept',
    () => {
      pass(60);
      sleep(7200);
      pass(10);
    },
    ['logout at 7270'],
  ],
  [
    'warns late with the time that is really left',
    () => {
      sleep(280);
      act('focus');
    },
    ['warning (20) at 280'],
  ],
];

it.each(cases)('%s', (_, live, expected) => {
  const { heard } = startTimer();
  live();
  expect(heard).toEqual(expected);
});

it('runs once after a second start, and no more after a stop', () => {
  const { heard, timer } = startTimer();
  pass(100);
  timer.start(OPTIONS);
  pass(280);
  expect(heard).toEqual(['warning (30) at 370']);
  timer.stop();
  act('mousedown');
  pass(600);
  expect(heard).toHaveLength(1);
});
