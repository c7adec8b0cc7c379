import { useTranslation } from 'react-i18next';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';

const TOO_MANY_DEVICES = 'ERR_SEC_MAX_DEVICE_COUNT_TOUCH_ID';
const PASSWORD_CHANGES: readonly (string | undefined)[] = [
  'ERR_SEC_PASSWORD_CHANGE_DETECTED',
  'ERR_SEC_PASSWORD_CHANGE_DETECTED_FACE_ID',
  'ERR_SEC_PASSWORD_CHANGE_DETECTED_FINGERPRINT',
];

/** Tells the client why this phone was not registered for biometric log-in. */
export function useDxaBiometricRegistrationErrorDialog() {
  const { t } = useTranslation(undefined, { keyPrefix: 'biometric.error' });
  const { isAndroidNative } = useDeviceInfo();
  const { showUpdateError } = useDxaCredentialErrorDialog();

  return {
    showBiometricRegistrationApiError: (code?: string): void => {
      if (code === TOO_MANY_DEVICES) {
        showUpdateError(t(`max-device-count.${isAndroidNative ? 'fingerprint' : 'face-id'}`));
      } else if (PASSWORD_CHANGES.includes(code)) {
        showUpdateError(t('re-enrol'));
      } else {
        showUpdateError();
      }
    },
  };
}
