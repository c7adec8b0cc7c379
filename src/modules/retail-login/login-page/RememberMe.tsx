/*
 * Offers a switch, kept in the login store, that says whether the user id is to be remembered.
 */
import { useTranslation } from 'react-i18next';
import { Switch } from '@/design-system/choice/Switch';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';
import styles from './RememberMe.module.css';

export function RememberMe() {
  const { t } = useTranslation();
  const { isOn } = useLoginSettings();
  const { returningCustomer, rememberMe, setRememberMe } = useLoginStore();
  // Has to stay below the hooks, which React needs in the same order on each render. A returning
  // client is not asked again.
  if (!isOn('enableRememberMe') || returningCustomer) return null;

  const label = t('pages.login.remember-user-id');
  // The visible text is hidden from screen readers because the switch carries the same label and
  // it would be read twice.
  return (
    <div className={styles.container}>
      <span aria-hidden>{label}</span>
      <Switch
        iconSize="S"
        aria-label={label}
        isChecked={rememberMe}
        onClick={() => setRememberMe(!rememberMe)}
      />
    </div>
  );
}
