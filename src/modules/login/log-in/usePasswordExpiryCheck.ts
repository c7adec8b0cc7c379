import { useTranslation } from 'react-i18next';
import type { LoginFormProps } from './LoginForm';
import { judgePasswordExpiry } from './passwordExpiry';
import { usePasswordExpiryAlerts } from './usePasswordExpiryAlerts';

export function usePasswordExpiryCheck({ loginForm }: LoginFormProps = {}) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login' });
  const { showPasswordExpiryAlert, showPasswordAboutToExpireAlert } = usePasswordExpiryAlerts({ loginForm });

  /**
   * True when a dialog has taken over. Its "Later" completes the log-in, so this may only run once everything else that
   * the log-in demands is done.
   */
  const checkPasswordExpiry = (showWarning: boolean, days: string): boolean => {
    const expiry = judgePasswordExpiry(showWarning, days);
    if (expiry === 'expired') {
      showPasswordExpiryAlert(t('passwordExpiredDetail'), t('passwordExpiredTitle'));
    }
    if (expiry === 'soon') {
      const title = t('aboutToExpireDetail1') + days + t(days === '1' ? 'day' : 'days');
      showPasswordAboutToExpireAlert(t('aboutToExpireDetail2'), title);
    }
    return expiry !== undefined;
  };

  return { checkPasswordExpiry };
}
