/*
 * Draws the card at the foot of the pre-login page, with one face for a remembered client and one
 * for a new one. The first sees his name and a way to say that he is somebody else, the second
 * perhaps a link to another service. The log-in button leads through the terms and the privacy
 * notice to the log-in page, while the biometric key goes straight to the callback from the page.
 */
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Velmark } from '@/icons/Velmark';
import { useExitApp } from '@/services/bridge/useExitApp';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { useAppFilling } from '../after-password/useAppFilling';
import { SecondaryNavigationType } from '../config';
import { PrimaryActions } from '../parts/PrimaryActions';
import { useWebView } from '../register-reset/useWebView';
import { useRememberedText } from '../remembered-user/useRememberedText';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useLoginStore } from '../stores/useLoginStore';
import { type LoginSetting, useLoginSettings } from '../useLoginSettings';
import styles from './PreLoginFooter.module.css';
import { useNotice } from './useNotice';

/**
 * Maps the configured kind of link to the name of the setting that holds its address. A new kind
 * needs an entry here, or no button appears.
 */
const SECONDARY_LINKS: Readonly<Record<string, LoginSetting>> = {
  [SecondaryNavigationType.CARD_ACTIVATION]: 'cardActivationUrl',
  [SecondaryNavigationType.OPEN_ACCOUNT]: 'openAccountUrl',
};

export function PreLoginFooter({ doBiometricLogin }: { doBiometricLogin: () => void }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const { goto } = useRouterDirection(useNavigate());
  const { getSetting } = useLoginSettings();
  const returningCustomer = useLoginStore((state) => state.returningCustomer);
  const { getWelcomeMessage, removeUserInfo } = useUserInfo();
  // Read for a new client too, as hooks may not be conditional, but drawn only for a returning
  // one.
  const name = useRememberedText(getWelcomeMessage);
  const { openInWebView } = useWebView();
  const { handleAppFilling } = useAppFilling();
  const { showPrivacyNotice } = useNotice();
  const { exitApp } = useExitApp();
  const { run } = useOneAtATime();

  // The order matters: the terms come first, then the notice, and only then does the page change.
  // Were goto called earlier, the log-in page would open before the client had answered.
  const goToLogin = async () => {
    try {
      // A rejection ends the whole path: the app is left, and neither the notice nor the log-in
      // page follows.
      await handleAppFilling('preLogin');
    } catch {
      // The app may not be used without its terms.
      return exitApp();
    }
    await showPrivacyNotice();
    goto('/login');
  };

  // Skips the terms and the privacy notice that goToLogin asks for, and opens the log-in page
  // directly.
  const changeUser = () => {
    removeUserInfo();
    goto('/login');
  };

  // A returning client has no link, since his name takes that room. For a new one, a setting of
  // OPEN_ACCOUNT gives 'openAccountUrl', whose address is looked up at the press. An unknown kind
  // gives undefined, and the card takes its small form.
  const link = returningCustomer ? undefined : SECONDARY_LINKS[getSetting('preLoginSecondaryNavType')];
  return (
    <BubbleCornerCard
      variant="dark"
      className={joinClasses(styles.footer, !link && !returningCustomer && styles.footerSmall)}
    >
      <h1 className={styles.welcome}>{t(returningCustomer ? 'welcome-back' : 'welcome')}</h1>
      {link && (
        <CurvedButton
          variant="darkSecondary"
          className={styles.secondaryButton}
          leftIcon={<Velmark aria-hidden />}
          onClick={() => openInWebView(getSetting(link))}
        >
          {t('secondary-navigation-name')}
        </CurvedButton>
      )}
      {returningCustomer && (
        <div className={styles.userInfo}>
          <p className={styles.welcomeMessage}>{name}</p>
          <button type="button" className={styles.notYou} onClick={changeUser}>
            {t('not-you')}
          </button>
        </div>
      )}
      <PrimaryActions
        label={t(returningCustomer ? 'login' : 'login-or-register')}
        className={joinClasses(styles.primaryActions, link && styles.primaryButtonSmall)}
        onLogin={() => run(goToLogin)}
        onBiometricLogin={doBiometricLogin}
      />
    </BubbleCornerCard>
  );
}
