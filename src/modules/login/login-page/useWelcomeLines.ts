import { useEffect, useEffectEvent, useState } from 'react';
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
  // Until it is read, a space holds the name's place.
  const [name, setName] = useState('\u00a0');
  const readName = useEffectEvent(async () => setName(await getWelcomeMessage()));
  useEffect(() => {
    if (isRemembered) void readName();
  }, [isRemembered]);

  if (loginPageType === DxaLoginPageType.BIOMETRIC) {
    const subtitle = isIOSNative ? IOS_SUBTITLES[biometricType] : 'login-biometric-subTitle';
    return [t('biometric.login-title'), subtitle ? t(`biometric.${subtitle}`) : ''];
  }
  return isRemembered && name ? [t('login.welcome-3'), name] : [t('login.welcome-1'), t('login.welcome-2')];
}
