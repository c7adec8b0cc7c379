import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { CurvedButton } from '@/design-system/button/CurvedButton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { FaceIDBigRadius } from '@/icons/FaceIDBigRadius';
import { TouchID } from '@/icons/TouchID';
import { Velmark } from '@/icons/Velmark';
import { BiometricType } from '@/services/bridge/records';
import { useIsDesktopWidth } from '../platform/useIsDesktopWidth';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import styles from './FooterAction.module.css';
import { useIsCompactCard } from './useIsCompactCard';

export interface FooterActionProps {
  loginButtonDisabled: boolean;
  loginLoading?: boolean;
  biometricActionType: BiometricType;
  handleRegister: () => void;
  handleLogin: () => void;
  handleBiometricLogin: () => void;
}

const FINGERPRINT = { Icon: TouchID, color: 'black' };
const BIOMETRIC_ICONS = {
  [BiometricType.FACE]: { Icon: FaceIDBigRadius, color: '#0C3A66' },
  [BiometricType.TOUCH]: FINGERPRINT,
  [BiometricType.BIOMETRIC]: FINGERPRINT,
  [BiometricType.UNSUPPORTED]: undefined,
};

/** The ways on from the log-in card. */
export function FooterAction({
  loginButtonDisabled,
  loginLoading = false,
  biometricActionType,
  handleRegister,
  handleLogin,
  handleBiometricLogin,
}: FooterActionProps) {
  const { t } = useTranslation();
  const isNative = useIsNativeApp();
  const isDesktopWidth = useIsDesktopWidth();
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const size = useIsCompactCard() ? 'medium' : 'large';
  const biometric = isNative ? BIOMETRIC_ICONS[biometricActionType] : undefined;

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
            <Velmark className={styles.VelmarkIcon} aria-hidden />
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
        {biometric && (
          <Button
            className={styles['biometric-button']}
            aria-label={t(`biometric.key.${biometricActionType}`)}
            onClick={() => handleBiometricLogin()}
          >
            <biometric.Icon
              width={40}
              height={40}
              color={biometric.color}
              enableVwConversion={false}
              aria-hidden
            />
          </Button>
        )}
      </div>
    </div>
  );
}
