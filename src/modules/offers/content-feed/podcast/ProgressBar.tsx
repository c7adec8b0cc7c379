/*
 * Draws a slider between the time played and the length, and tells the caller where to seek. The
 * position is kept here, apart from the reported time, so that a drag is not disturbed by reports
 * that arrive during it. A drag seeks once, when it ends; a key or any other change without a hold
 * seeks at once.
 */
import { type CSSProperties, type KeyboardEvent, useState } from 'react';
import { type MediaPlaybackInfo, MediaState } from '@/services/events/MediaState';
import { formatDuration } from '../formatDuration';
import styles from './Podcast.module.css';

/** In seconds. The slider's own step is lost on an episode that runs. */
const ARROW_STEPS: Partial<Record<string, number>> = {
  ArrowLeft: -5,
  ArrowDown: -5,
  ArrowRight: 5,
  ArrowUp: 5,
};

interface ProgressBarProps {
  state: MediaPlaybackInfo;
  onSeek: (position: number) => void;
  label?: string;
}

/** Follows the reported position, except while the client holds the slider. */
export function ProgressBar({ state: { currentTime, duration, state }, onSeek, label }: ProgressBarProps) {
  const [position, setPosition] = useState(currentTime);
  const [reported, setReported] = useState(currentTime);
  const [isHeld, setHeld] = useState(false);
  // State is set while drawing, so the new time shows without a drawing of the old one. Noting the
  // report ends the repetition. It is noted during a hold too, or the slider would jump back to it
  // on release.
  if (currentTime !== reported) {
    setReported(currentTime);
    if (!isHeld) setPosition(currentTime);
  }

  const moveTo = (next: number) => {
    setPosition(next);
    if (!isHeld) onSeek(next);
  };
  // A cancelled pointer also ends here and seeks to the last position. Without a hold there is
  // nothing to send.
  const release = () => {
    if (isHeld) onSeek(position);
    setHeld(false);
  };
  const stepByKey = (event: KeyboardEvent) => {
    const step = ARROW_STEPS[event.key];
    if (!step) return;
    // Keeps the browser from adding its own step of 0.1 to this one.
    event.preventDefault();
    // At 3 seconds ArrowLeft gives -2, which becomes 0; past the end it becomes the duration.
    moveTo(Math.min(Math.max(position + step, 0), duration));
  };

  // A length of zero is not divided by. At 377 of 754 seconds the filled part is 50%.
  const filled = { '--filled': `${duration > 0 ? (position / duration) * 100 : 0}%` } as CSSProperties;
  return (
    <div className={styles.progress}>
      <span>{state === MediaState.PREPARE ? formatDuration(0, true) : formatDuration(position)}</span>
      <input
        type="range"
        className={styles.slider}
        style={filled}
        aria-label={label || 'Seek'}
        aria-valuetext={`${formatDuration(position)} / ${formatDuration(duration)}`}
        min={0}
        max={duration}
        step={0.1}
        value={position}
        onChange={({ target }) => moveTo(Number(target.value))}
        onKeyDown={stepByKey}
        onPointerDown={({ button }) => setHeld(button === 0)}
        onPointerUp={release}
        onPointerCancel={release}
      />
      <span>{formatDuration(duration)}</span>
    </div>
  );
}
