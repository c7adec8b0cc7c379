/*
 * Renders an icon button for biometric log-in, or nothing when the given type has no icon. A table
 * maps each type to its icon and colour; what a click does is left to the caller.
 */
import { useTranslation } from 'react-i18next';
import { Button } from '@/design-system/button/Button';
import { FaceIDBigRadius } from '@/icons/FaceIDBigRadius';
import { TouchID } from '@/icons/TouchID';
import { BiometricType } from '@/services/bridge/records';
import styles from './FooterAction.module.css';

/**
 * Shared by `TOUCH` and `BIOMETRIC`, so a change shows for both.
 */
const FINGERPRINT = { Icon: TouchID, color: 'black' };
const ICONS = {
  [BiometricType.FACE]: { Icon: FaceIDBigRadius, color: '#0C3A66' },
  [BiometricType.TOUCH]: FINGERPRINT,
  [BiometricType.BIOMETRIC]: FINGERPRINT,
  [BiometricType.UNSUPPORTED]: undefined,
};

interface BiometricLoginButtonProps {
  type: BiometricType;
  onClick: () => void;
}

export function BiometricLoginButton({ type, onClick }: BiometricLoginButtonProps) {
  const { t } = useTranslation();
  const icon = ICONS[type];
  // `UNSUPPORTED` ends here. The return must stay below `useTranslation`, as hooks may not be
  // skipped between renders.
  if (!icon) return null;
  return (
    <Button className={styles['biometric-button']} aria-label={t(`biometric.key.${type}`)} onClick={onClick}>
      <icon.Icon width={40} height={40} color={icon.color} enableVwConversion={false} aria-hidden />
    </Button>
  );
}
