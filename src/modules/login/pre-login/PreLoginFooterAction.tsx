/*
 * Draws the buttons that lead from the first page to the log-in and, where it is allowed, to the
 * account opening. The navigation itself belongs to the parent; only the choice and the look of
 * the buttons are settled here.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Velmark } from '@/icons/Velmark';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import styles from './PreLoginFooterAction.module.css';

interface PreLoginFooterActionProps {
  onLoginNavigation: () => void;
  onRegisterNavigation: () => void;
}

/** The two ways on. Relationship managers don't sign up here. */
export function PreLoginFooterAction({ onLoginNavigation, onRegisterNavigation }: PreLoginFooterActionProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const { isConfigEnabled } = useConfig();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  // Both conditions must hold. If either fails, the log-in button stands alone and takes the
  // primary look, since it is then the one way on.
  const canSignUp = !isRMUser && isConfigEnabled(ModuleName.LOGIN, 'enableAccountOpening');
  // Shared by both buttons so that they keep one shape. Without "as const" the values would widen
  // to plain strings and no longer fit props typed as a choice of literals.
  const look = { radius: 'asymCorner', size: 'large', layout: 'start' } as const;

  return (
    <div className={styles.actions}>
      {canSignUp && (
        <Button {...look} className={styles.RegistryButton} onClick={onRegisterNavigation}>
          <Velmark className={styles.VelmarkIcon} aria-hidden />
          {t('account-modification')}
        </Button>
      )}
      <Button
        {...look}
        variant={canSignUp ? 'lightSecondary' : 'lightPrimary'}
        className={joinClasses(styles.LoginButton, !canSignUp && styles.onlyLoginButton)}
        onClick={onLoginNavigation}
      >
        <Velmark className={styles.VelmarkIcon} aria-hidden />
        {t('login')}
      </Button>
    </div>
  );
}
