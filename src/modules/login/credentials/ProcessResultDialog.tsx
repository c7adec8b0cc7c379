/*
 * Shows the outcome text and a log-in button beside the success tick, in a dialog attached to the
 * root. The biometric type goes into the hook that supplies the text, so the title can depend on
 * it. Pressing the button runs the redirect from useDxaRedirect. Nothing is stored here: the
 * parent decides through isOpen when the dialog is seen.
 */
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/design-system/button/PillButton';
import { Dialog } from '@/design-system/dialog/Dialog';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';
import styles from './ProcessResultDialog.module.css';
import { SuccessTick } from './SuccessTick';
import { useDxaProcessResultText } from './useDxaProcessResultText';

/** The end of a journey on a wide screen. Its button is the only way on. */
export function ProcessResultDialog({ isOpen }: { isOpen: boolean }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.process-result' });
  const { biometricType } = useDxaBiometricType();
  const { getTitle } = useDxaProcessResultText(biometricType);
  const { handleMfaReLoginRedirect } = useDxaRedirect();

  // The title serves twice, as the accessible name of the dialog and as the visible text, so a
  // screen reader announces what is shown.
  return (
    <Dialog
      isOpen={isOpen}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      dialogClassName={styles.dialog}
      dialogAriaLabel={getTitle()}
      content={
        <div className={styles.contentRow}>
          <div className={styles.leftPanel}>
            <SuccessTick />
          </div>
          <div className={styles.rightPanel}>
            <p className={styles.resultText}>{getTitle()}</p>
            <PillButton variant="lightPrimary" type="button" isFullWidth onClick={handleMfaReLoginRedirect}>
              {t('loginButton')}
            </PillButton>
          </div>
        </div>
      }
    />
  );
}
