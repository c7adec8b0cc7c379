/*
 * Draws the main button of a phone page and decides from the log-in store whether the biometric
 * key stands beside it. Both presses go to the callbacks of the page, so no log-in starts in here.
 */
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { VelmarkNoPadding } from '@/icons/VelmarkNoPadding';
import { BiometricButton } from '../biometrics/BiometricButton';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';
import styles from './PrimaryActions.module.css';

interface PrimaryActionsProps {
  label: string;
  className: string | undefined;
  isDisabled?: boolean;
  onLogin: () => void;
  onBiometricLogin: () => void;
}

/** The log-in button of the phone's pages, and beside it the biometric key for those who may use it. */
export function PrimaryActions({
  label,
  className,
  isDisabled,
  onLogin,
  onBiometricLogin,
}: PrimaryActionsProps) {
  // A returning client or a registered biometric is enough, but only on the NORMAL page type. With
  // biometricRegisterStatus true and any other page type the key stays hidden, so a client sent
  // here to enable biometrics is not offered them yet.
  const hasBiometricKey = useLoginStore(
    (state) =>
      (state.returningCustomer || state.biometricRegisterStatus) &&
      state.loginPageType === LoginPageType.NORMAL,
  );
  return (
    <div className={joinClasses(styles.primaryActionContainer, className)}>
      <CurvedButton
        type="button"
        variant="darkPrimary"
        className={styles.primaryButton}
        leftIcon={<VelmarkNoPadding width={19} height={14} aria-hidden />}
        isDisabled={isDisabled}
        onClick={onLogin}
      >
        {label}
      </CurvedButton>
      {hasBiometricKey && <BiometricButton onClick={onBiometricLogin} />}
    </div>
  );
}
