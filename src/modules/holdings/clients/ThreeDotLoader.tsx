import { threeDotLoaderAnimation } from '@/assets/animations/dotLoading';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import styles from './ClientTable.module.css';

export function ThreeDotLoader() {
  return (
    <div className={styles.loaderWrapper} data-testid="three-dot-loader">
      <AnimationPlayer className={styles.lottieContainer} animationData={threeDotLoaderAnimation} />
    </div>
  );
}
