/*
 * Draws a round-the-clock usable play or pause button: it holds no state of its own, and the
 * caller decides through its properties what it shows.
 */
import { loadingDotsPlain } from '@/assets/animations/loadingDotsPlain';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { PauseFilled } from '@/icons/PauseFilled';
import { PlayFilled } from '@/icons/PlayFilled';
import styles from './PlayButton.module.css';

interface PlayButtonProps {
  isLoading: boolean;
  isPlaying?: boolean;
  /** The large one stands on a video. */
  isLarge?: boolean;
  onClick: () => void;
}

/** Stands in the middle of the picture that holds it. */
export function PlayButton({ isLoading, isPlaying, isLarge, onClick }: PlayButtonProps) {
  // An undefined isPlaying counts as paused. While loading, dots replace the icon, but the button
  // is not disabled, so onClick must cope with taps in that time.
  const Icon = isPlaying ? PauseFilled : PlayFilled;
  return (
    <button
      type="button"
      className={joinClasses(styles.button, isLarge && styles.large)}
      aria-label={isPlaying ? 'Pause' : 'Play'}
      aria-busy={isLoading}
      onClick={onClick}
    >
      {isLoading ? <AnimationPlayer className={styles.dots} animationData={loadingDotsPlain} /> : <Icon />}
    </button>
  );
}
