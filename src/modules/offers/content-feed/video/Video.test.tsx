/*
 * Mounts two videos side by side and checks which of them holds the turn in the shared media
 * store. Visibility is simulated for each video by its test id, and app events are sent over the
 * event bus.
 */
import { renderInOffers } from '@kit/renderInOffers';
import { act, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { AppEvent } from '@/services/events/AppEvent';
import { EventBus } from '@/services/events/EventBus';
import { useMediaControlStore } from '../../core/useMediaControlStore';
import { Video } from './Video';

const BAND = 0.5;
const bus = EventBus.getInstance();
const getPlayingId = () => useMediaControlStore.getState().playingId;
/**
 * Returns a function, so that a row of the table below emits its event only when the test runs it.
 */
const anchor = (moduleDisappear: string, targetElementId: string) => () =>
  bus.emit(AppEvent.AnchorEvent, { moduleDisappear, targetElementId });

function draw() {
  const { reportSeen, redraw } = renderInOffers(
    ['a', 'b'].map((id) => (
      <div key={id} data-testid={id}>
        <Video data={{ id, videoContent: { videoUrl: `/${id}.mp4` } }} />
      </div>
    )),
  );
  return {
    redraw,
    move: (id: string, isInside: boolean) => reportSeen(BAND, isInside, screen.getByTestId(id)),
  };
}

// When a leaves after b has entered, it must not take the turn from b. Unmounting both gives the
// turn up.
it('gives the turn to the last video that entered the band, also when the other leaves later', () => {
  const { move, redraw } = draw();
  move('a', true);
  move('b', true);
  move('a', false);
  expect(getPlayingId()).toBe('b');
  redraw(null);
  expect(getPlayingId()).toBe('');
});

// Video a has the turn before each event. An empty id means that it lost the turn; the last row
// shows that unrelated anchor events leave it alone.
it.each([
  ['the app goes to the background', () => bus.emit(AppEvent.ApplicationDidEnterBackground), ''],
  ['the holdings disappear', anchor('holdings', ''), ''],
  ['the page goes to its top', anchor('', 'top'), ''],
  ['another module disappears', anchor('invest', 'feed'), 'a'],
])('pauses or goes on when %s', (_, happen, playingId) => {
  draw().move('a', true);
  act(() => void happen());
  expect(getPlayingId()).toBe(playingId);
});
