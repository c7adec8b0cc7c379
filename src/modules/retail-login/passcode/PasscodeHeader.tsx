/*
 * Greets the client above the keypad, and for a returning one adds his name and a button that
 * makes the app forget him.
 */
import { useTranslation } from 'react-i18next';
import { useRememberedText } from '../remembered-user/useRememberedText';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useLoginStore } from '../stores/useLoginStore';
import styles from './PasscodeHeader.module.css';

export function PasscodeHeader() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login' });
  const returningCustomer = useLoginStore((state) => state.returningCustomer);
  const { getWelcomeMessage, removeUserInfo } = useUserInfo();
  // Called for a new client too, since a hook may not depend on a condition. The name is shown
  // only when returningCustomer is set.
  const name = useRememberedText(getWelcomeMessage);
  return (
    <div className={styles.container}>
      <h1 className={styles.title}>{t('welcome-back')}</h1>
      {returningCustomer && (
        <div className={styles.client}>
          <p className={styles.subTitle}>{name}</p>
          <button type="button" className={styles.notYou} onClick={removeUserInfo}>
            {t('not-you')}
          </button>
        </div>
      )}
    </div>
  );
}
