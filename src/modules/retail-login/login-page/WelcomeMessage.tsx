/*
 * Draws the heading of the log-in page in two lines, chosen by the page type in the login store.
 * On the biometric page it gives a title and the purpose that fits the device's kind of
 * biometrics, elsewhere the usual welcome.
 */
import { useTranslation } from 'react-i18next';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricType } from '../biometrics/useBiometricType';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';

/**
 * Partial, because a kind without an entry simply gets no second line.
 */
const PURPOSES: Partial<Record<BiometricType, string>> = {
  [BiometricType.TOUCH]: 'biometric.login-touch-id-subTitle',
  [BiometricType.FACE]: 'biometric.login-face-id-subTitle',
  [BiometricType.BIOMETRIC]: 'biometric.login-biometric-subTitle',
};

/** Greets the client, or says why he is asked to log in. */
export function WelcomeMessage({ className }: { className: string | undefined }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const isEnrolling = useLoginStore((state) => state.loginPageType === LoginPageType.BIOMETRIC);
  return (
    <h1 className={className}>
      {t(isEnrolling ? 'biometric.login-title' : 'login.welcome-title')}
      <br />
      {isEnrolling ? <Purpose /> : t('login.welcome-subtitle')}
    </h1>
  );
}

function Purpose() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const type = useBiometricType(BiometricType.FACE);
  const key = type && PURPOSES[type];
  // While the kind is unknown or has no text the result is undefined, and React draws nothing.
  return key && t(key);
}
