/*
 * Plays the part of the phone app: the tests emit its reports on the event bus and collect the
 * requests that the component sends back. What is drawn is read as one run of text, title first,
 * then the times.
 */
import { listenTo, renderInOffers } from '@kit/renderInOffers';
import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { MediaState } from '@/services/events/MediaState';
import { Podcast } from './Podcast';

const metadata = { title: 'Gold', album: 'podcast', artist: '', artworkUrl: '' };

function draw() {
  const requests = listenTo(AppEvent.UpdateMediaStateFromWeb);
  const { container } = renderInOffers(<Podcast data={{ id: 'p', category: 'podcast', title: 'Gold' }} />);
  return { container, listRequests: () => requests.map((text) => JSON.parse(String(text)).detail) };
}

/**
 * The length of 754 seconds is 12:34. The default id is that of the drawn episode; any other must
 * be ignored.
 */
function report(state: MediaState, currentTime: number, id = 'p') {
  const detail = { id, url: '', metadata, state: { state, currentTime, duration: 754, loadedTime: 0 } };
  act(() => EventBus.getInstance().emit(AppEvent.UpdateMediaStateFromNative, { detail }));
}

const isLoading = () => screen.getByRole('button').getAttribute('aria-busy') === 'true';

// The first test sets fake timers, which would otherwise stay on for the tests after it.
afterEach(() => vi.useRealTimers());

it('asks for the episode, and waits ten seconds for a word of it', () => {
  vi.useFakeTimers();
  const { container, listRequests } = draw();
  // Before any report the position is a placeholder of dashes and the length is zero.
  expect(container.textContent).toBe('Gold––:––00:00');
  fireEvent.click(screen.getByRole('button', { name: 'Play' }));
  expect(listRequests()).toEqual([
    { id: 'p', url: '', metadata, state: { currentTime: 0, duration: 0, loadedTime: 0, state: 1 } },
  ]);
  // A report on another episode must not end the wait, so the button is still busy one millisecond
  // before the ten seconds are over.
  report(MediaState.PLAY, 3, 'another');
  act(() => vi.advanceTimersByTime(9999));
  expect(isLoading()).toBe(true);
  act(() => vi.advanceTimersByTime(1));
  expect(isLoading()).toBe(false);
});

// A stopped episode shows its length alone and goes on from 40. One completed at 754 of 754 starts
// again from 0.
it.each([
  [MediaState.PLAY, 40, '00:4012:34', { state: MediaState.PAUSE, currentTime: 40 }],
  [MediaState.COMPLETED, 754, '12:3412:34', { state: MediaState.PLAY, currentTime: 0 }],
  [MediaState.STOP, 40, '12:34', { state: MediaState.PLAY, currentTime: 40 }],
])('follows a report of the state %d, and toggles from there', (state, currentTime, times, asked) => {
  const { container, listRequests } = draw();
  report(state, currentTime);
  expect(container.textContent).toBe(`Gold${times}`);
  fireEvent.click(screen.getByRole('button'));
  expect(listRequests()).toMatchObject([{ state: asked }]);
  expect(isLoading()).toBe(false);
});

// The report of 6 comes during the drag and must not move the slider, so letting go asks for 42.5.
// The report of 44 comes after it and does, so the arrow key asks for 44 + 5 = 49.
it('seeks to where the slider is let go, whatever was reported meanwhile, and by keyboard', () => {
  const { listRequests } = draw();
  report(MediaState.PLAY, 5);
  const slider = screen.getByRole('slider');
  fireEvent.pointerDown(slider, { button: 0 });
  fireEvent.change(slider, { target: { value: 42.5 } });
  report(MediaState.PLAY, 6);
  fireEvent.pointerUp(slider);
  report(MediaState.PLAY, 44);
  fireEvent.keyDown(slider, { key: 'ArrowRight' });
  expect(listRequests()).toMatchObject([
    { state: { currentTime: 42.5, state: MediaState.PLAY } },
    { state: { currentTime: 49 } },
  ]);
});
