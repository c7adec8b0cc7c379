import { dotLoadingAnimation } from '@/assets/animations/dotLoading';
import { AnimationPlayer } from './AnimationPlayer';
import styles from './DotLoading.module.css';

/** Keeps the page visible and out of reach while a request runs. */
export function DotLoading() {
  return (
    <div className={styles.loadingOverlay}>
      <AnimationPlayer className={styles.lottieContainer} animationData={dotLoadingAnimation} />
    </div>
  );
}
