/*
 * Plays the success animation above a translated message, for both the result dialog and the
 * result page. The animation is hidden from screen readers, so the message alone carries the
 * meaning for them.
 */
import { useTranslation } from 'react-i18next';
import { successTickAnimation } from '@/assets/animations/successTick';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import styles from './SuccessTick.module.css';

/** The sign that a journey has reached its end. */
export function SuccessTick() {
  const { t } = useTranslation();
  return (
    <>
      <AnimationPlayer
        className={styles.animation}
        animationData={successTickAnimation}
        aria-hidden
        data-testid="success-animation"
      />
      <p className={styles.text}>{t('pages.process-result.success_message')}</p>
    </>
  );
}
