/*
 * Draws the buttons under the form and starts the biometric log-in by itself where it is due. The
 * log-in button waits for a valid form, while the biometric one does not, and both end in
 * `doLogin` with their own type. The secondary button appears on the normal page only, and makes
 * an offline PIN instead of registering once `offlinePinStatus` is set.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { Velmark } from '@/icons/Velmark';
import { useIsValid } from '../form/CredentialsForm';
import { LoginType } from '../log-in/records';
import type { LoginFormProps } from '../parts/LoginLayerProps';
import { PrimaryActions } from '../parts/PrimaryActions';
import { useOptionalAction } from '../register-reset/useOptionalAction';
import { useGenerateOfflinePin } from '../second-factor/useGenerateOfflinePin';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';
import styles from './UsernameFooter.module.css';

export function UsernameFooter({ formInstance, doLogin }: LoginFormProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login' });
  const { loginPageType, offlinePinStatus } = useLoginStore();
  const { handleRegister } = useOptionalAction();
  const { handleGenerateOfflinePin } = useGenerateOfflinePin(formInstance);
  const isValid = useIsValid(formInstance);
  const logInByBiometrics = () => doLogin(LoginType.BIOMETRIC);
  useFastLogin(logInByBiometrics);

  return (
    <div className={styles.container}>
      {loginPageType === LoginPageType.NORMAL && (
        <CurvedButton
          variant="darkSecondary"
          size="medium"
          className={styles.secondaryButton}
          leftIcon={<Velmark aria-hidden />}
          onClick={offlinePinStatus ? handleGenerateOfflinePin : handleRegister}
        >
          {t(offlinePinStatus ? 'offline-pin' : 'register')}
        </CurvedButton>
      )}
      <PrimaryActions
        label={t('login')}
        className={styles.primaryActions}
        isDisabled={!isValid}
        onLogin={() => doLogin(LoginType.USERNAME)}
        onBiometricLogin={logInByBiometrics}
      />
    </div>
  );
}

/** Where the market has it, a client who can log in by biometrics is asked as the page opens, and only then. */
function useFastLogin(logIn: () => unknown): void {
  const { isOn } = useLoginSettings();
  // The initializer runs on the first render only, which fixes the answer for the life of the
  // page. A client who becomes a returning one by logging in here is therefore not prompted
  // afterwards.
  const [isDue] = useState(() => {
    const { returningCustomer, biometricRegisterStatus, loginPageType } = useLoginStore.getState();
    return (
      isOn('enableFastLogin') &&
      returningCustomer &&
      biometricRegisterStatus &&
      loginPageType === LoginPageType.NORMAL
    );
  });
  // Lets the frame call the newest `logIn` though the function changes with each render; as a
  // dependency it would run the effect again.
  const start = useEffectEvent(logIn);

  useEffect(() => {
    if (!isDue) return;
    // Waits for the next frame, and the cleanup cancels it. A page left before then asks nothing,
    // and effects that React runs twice in strict mode still ask once.
    const frame = requestAnimationFrame(() => start());
    return () => cancelAnimationFrame(frame);
  }, [isDue]);
}
