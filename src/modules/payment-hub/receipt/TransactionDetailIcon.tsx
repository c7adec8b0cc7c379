/*
 * Plays the animation that belongs to a payment type, and hides it from screen readers as mere
 * decoration.
 */
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { chooseTypeAnimation } from '../animations/typeAnimations';
import styles from './TransactionDetail.module.css';

interface TransactionDetailIconProps {
  /**
   * May be absent; chooseTypeAnimation then decides which animation is used.
   */
  type?: string;
  /** While false, the icon rests where it stands. */
  showAnimation: boolean;
}

export function TransactionDetailIcon({ type, showAnimation }: TransactionDetailIconProps) {
  return (
    <AnimationPlayer
      className={styles.animation}
      animationData={chooseTypeAnimation(type)}
      play={showAnimation}
      aria-hidden
    />
  );
}
