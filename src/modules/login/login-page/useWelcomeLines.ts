import { useTranslation } from 'react-i18next';
import { DxaLoginPageType, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';

/** What only iOS names by its kind. */
const IOS_SUBTITLES: Partial<Record<BiometricType, string>> = {
  [BiometricType.FACE]: 'login-face-id-subTitle',
  [BiometricType.TOUCH]: 'login-touch-id-subTitle',
};

/** The two lines of the greeting; `name` is what the device calls a client whom it knows. */
export function useWelcomeLines(
  biometricType: BiometricType,
  name: string | undefined,
): [greeting: string, detail: string] {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const { isIOSNative } = useDeviceInfo();
  const loginPageType = useDxaLoginStore((state) => state.loginPageType);

  if (loginPageType === DxaLoginPageType.BIOMETRIC) {
    const subtitle = isIOSNative ? IOS_SUBTITLES[biometricType] : 'login-biometric-subTitle';
    return [t('biometric.login-title'), subtitle ? t(`biometric.${subtitle}`) : ''];
  }
  return name ? [t('login.welcome-3'), name] : [t('login.welcome-1'), t('login.welcome-2')];
}
