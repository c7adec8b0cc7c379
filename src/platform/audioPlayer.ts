import type EventEmitter from 'eventemitter3';
import { AppEvent } from '@/services/events/AppEvent';
import { MediaState, type MediaStateDetail } from '@/services/events/MediaState';

/** In seconds, of every episode. */
const DURATION = 754;
const TICK_MS = 1000;

/** Stands in for the phone's audio player: no sound, but a clock that runs for one episode at a time. */
export function installAudioPlayer(bus: EventEmitter): void {
  let episode: MediaStateDetail | undefined;
  let currentTime = 0;
  let clock: ReturnType<typeof setInterval> | undefined;

  const report = (state: MediaState) => {
    const detail = { ...episode, state: { currentTime, duration: DURATION, loadedTime: DURATION, state } };
    bus.emit(AppEvent.UpdateMediaStateFromNative, { detail });
  };

  const tick = () => {
    currentTime = Math.min(currentTime + TICK_MS / 1000, DURATION);
    if (currentTime === DURATION) clearInterval(clock);
    report(currentTime === DURATION ? MediaState.COMPLETED : MediaState.PLAY);
  };

  const obey = (asked: MediaStateDetail) => {
    const state = asked.state?.state ?? MediaState.PREPARE;
    clearInterval(clock);
    if (episode && episode.id !== asked.id) {
      currentTime = 0;
      report(MediaState.STOP);
    }
    episode = asked;
    currentTime = asked.state?.currentTime ?? 0;
    report(state);
    if (state === MediaState.PLAY) clock = setInterval(tick, TICK_MS);
  };

  // The phone app answers in its own time, never during the page's call.
  bus.on(AppEvent.UpdateMediaStateFromWeb, (text: string) => setTimeout(obey, 0, JSON.parse(text).detail));
}
