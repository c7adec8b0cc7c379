import { DxaBrandLogo } from '@/assets/login/DxaBrandLogo';
import styles from './SplashScreenLoader.module.css';

/** Covers the phone's screen while somebody is being logged in. */
export function SplashScreenLoader() {
  return (
    <div className={styles.splashScreenWrapper}>
      <DxaBrandLogo className={styles.splashScreenImage} color="white" aria-hidden />
    </div>
  );
}
