import type { ReactNode } from 'react';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { dotsLoaderAnimation } from './dotsLoaderAnimation';
import styles from './Loader.module.css';

/** Lies over an entry while it is at work: the entry keeps its size and the focus. */
export function Loader({ leftIcon, rightContent }: { leftIcon: ReactNode; rightContent?: ReactNode }) {
  return (
    <div className={styles.loader} aria-hidden>
      <div className={styles.leftIcon}>{leftIcon}</div>
      <AnimationPlayer className={styles.animationContainer} animationData={dotsLoaderAnimation} />
      {rightContent}
    </div>
  );
}
