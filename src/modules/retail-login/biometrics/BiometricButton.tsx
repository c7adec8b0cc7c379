import { useTranslation } from 'react-i18next';
import { FaceIDBigRadius } from '@/icons/FaceIDBigRadius';
import { TouchID } from '@/icons/TouchID';
import { BiometricType } from '@/services/bridge/records';
import styles from './BiometricButton.module.css';
import { useBiometricType } from './useBiometricType';

const SIZE = { width: 40, height: 40, enableVwConversion: false, 'aria-hidden': true };

const DRAWINGS = {
  [BiometricType.FACE]: <FaceIDBigRadius {...SIZE} color="#0C3A66" />,
  [BiometricType.TOUCH]: <TouchID {...SIZE} color="black" />,
  [BiometricType.BIOMETRIC]: <TouchID {...SIZE} color="black" />,
  [BiometricType.UNSUPPORTED]: undefined,
};

/** The key that logs in by the phone's sensor; a phone without one has none. */
export function BiometricButton({ onClick }: { onClick: () => void }) {
  const { t } = useTranslation();
  const type = useBiometricType(BiometricType.UNSUPPORTED);
  const drawing = type && DRAWINGS[type];
  if (!drawing) return null;
  return (
    <button
      type="button"
      className={styles.biometricButton}
      aria-label={t('pages.labels.biometric-login')}
      onClick={onClick}
    >
      {drawing}
    </button>
  );
}
