/*
 * Draws the top of the user name page: the back button, the logo and, where the setting is on, the
 * welcome message. The back button's handler is built from `onBack`, for which `Username` passes
 * the reset of the fields.
 */
import { useTranslation } from 'react-i18next';
import { ZVLogo } from '@/icons/ZVLogo';
import { BackButton } from '../parts/BackButton';
import { useLeaveLogin } from '../parts/useLeaveLogin';
import { useLoginSettings } from '../useLoginSettings';
import styles from './UsernameHeader.module.css';
import { WelcomeMessage } from './WelcomeMessage';

export function UsernameHeader({ onBack }: { onBack: () => void }) {
  const { t } = useTranslation();
  const leave = useLeaveLogin(onBack);
  const greets = useLoginSettings().isOn('enableLoginWelcomeMessage');
  return (
    <header className={styles.container}>
      <button type="button" className={styles.back} aria-label={t('pages.labels.back')} onClick={leave}>
        <BackButton />
      </button>
      <ZVLogo className={styles.logo} width={114} height={48} aria-hidden />
      {greets && <WelcomeMessage className={styles.welcome} />}
    </header>
  );
}
