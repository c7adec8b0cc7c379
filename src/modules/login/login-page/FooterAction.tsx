/*
 * Draws the buttons below the fields: registering for clients, logging in for everybody, and
 * beside it whatever further button the caller supplies. It holds no state; the caller decides
 * whether logging in is possible and what each press does. Device, width and card size change only
 * the looks, whereas the kind of user decides whether registering is offered.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Velmark } from '@/icons/Velmark';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import styles from './FooterAction.module.css';
import { useIsCompactCard } from './useIsCompactCard';

export interface FooterActionProps {
  /**
   * Worked out by the caller, since this component doesn't know the form.
   */
  loginButtonDisabled: boolean;
  loginLoading?: boolean;
  /** The phone app has a further way in. */
  biometricButton?: ReactNode;
  handleRegister: () => void;
  /**
   * Called on a press, as the button stands outside the form and can't submit it by itself.
   */
  handleLogin: () => void;
}

/** The ways on from the log-in card. */
export function FooterAction({
  loginButtonDisabled,
  loginLoading = false,
  biometricButton,
  handleRegister,
  handleLogin,
}: FooterActionProps) {
  const { t } = useTranslation();
  const isNative = useIsNativeApp();
  // Independent of isNative: the width picks the button's variant and the secondary wrapper, the
  // app or browser only the outer class.
  const isDesktopWidth = useIsDesktopWidth();
  // Managers are not offered registration.
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const size = useIsCompactCard() ? 'medium' : 'large';

  return (
    <div className={joinClasses(styles.footer__wrapper, !isNative && styles.webFooterAction)}>
      {!isRMUser && (
        <div
          className={joinClasses(
            styles.buttonWrapperSecondary,
            isDesktopWidth && styles.buttonWrapperSecondaryDesktop,
          )}
        >
          <Button size={size} radius="asymCorner" variant="darkSecondary" onClick={handleRegister}>
            <Velmark className={styles.VelmarkIcon} color="var(--zv-blue-light3)" aria-hidden />
            {t('pages.login.register')}
          </Button>
        </div>
      )}
      <div className={styles.loginRow}>
        <CurvedButton
          className={styles.loginButton}
          size={size}
          variant={isDesktopWidth ? 'lightPrimary' : 'darkPrimary'}
          isDisabled={loginButtonDisabled}
          isLoading={loginLoading}
          leftIcon={<Velmark aria-hidden />}
          onClick={handleLogin}
        >
          {t('pages.login.login')}
        </CurvedButton>
        {biometricButton}
      </div>
    </div>
  );
}
