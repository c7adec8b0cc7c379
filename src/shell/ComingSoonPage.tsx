/*
 * Draws a page with a fixed message and a close button; where closing leads is left to the caller.
 */
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { ComingSoon } from '@/design-system/coming-soon/ComingSoon';
import { Velmark } from '@/icons/Velmark';
import styles from './ComingSoonPage.module.css';

export function ComingSoonPage({ onClose }: { onClose?: () => void }) {
  // Without `onClose` the button is still drawn, and a click on it does nothing.
  return (
    <div className={styles.container}>
      <ComingSoon title="Stay Tuned..." description="We got something new Coming Soon!" />
      <div className={styles.buttonWrapper}>
        <CurvedButton
          variant="lightPrimary"
          iconColor="white"
          leftIcon={<Velmark />}
          className={styles.closeButton}
          onClick={() => onClose?.()}
        >
          Close
        </CurvedButton>
      </div>
    </div>
  );
}
