import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { BiometricType } from '@/services/bridge/records';
import { useDeviceInfo } from '@/services/bridge/useDeviceInfo';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';
import { DxaLoginPageType, useDxaLoginStore } from '../stores/useDxaLoginStore';
import { useIsRemembered } from './useIsRemembered';

/** What only iOS names by its kind. */
const IOS_SUBTITLES: Partial<Record<BiometricType, string>> = {
  [BiometricType.FACE]: 'login-face-id-subTitle',
  [BiometricType.TOUCH]: 'login-touch-id-subTitle',
};

/** The two lines of the greeting. */
export function useWelcomeLines(biometricType: BiometricType): [greeting: string, detail: string] {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const { isIOSNative } = useDeviceInfo();
  const loginPageType = useDxaLoginStore((state) => state.loginPageType);
  const isRemembered = useIsRemembered();
  const { getWelcomeMessage } = useDxaUserInfo();
  // biome-ignore lint/correctness/useExhaustiveDependencies: read and decrypted once for each remembered user
  const name = useMemo(() => (isRemembered ? getWelcomeMessage() : ''), [isRemembered]);

  if (loginPageType === DxaLoginPageType.BIOMETRIC) {
    const subtitle = isIOSNative ? IOS_SUBTITLES[biometricType] : 'login-biometric-subTitle';
    return [t('biometric.login-title'), subtitle ? t(`biometric.${subtitle}`) : ''];
  }
  return name ? [t('login.welcome-3'), name] : [t('login.welcome-1'), t('login.welcome-2')];
}
