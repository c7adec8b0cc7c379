import { SHARED_API_PATHS } from '@/modules/shared/api';
import { useNativeSetUp } from '@/modules/shared/log-in/useNativeSetUp';
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useDxaUserInfo } from '../log-in/useDxaUserInfo';

/** Sets the phone's own components up for the private bank. */
export function useDxaPluginConfig() {
  const { setUpCertificateToken, setUpSoftToken, setUpPhoneApp } = useNativeSetUp();
  const { checkRegistrationStatus } = useCfcaSdk();
  const { removeUserInfo } = useDxaUserInfo();

  return {
    /** A phone without a certificate-based token remembers nobody. */
    executeCFCAConfig: () =>
      setUpCertificateToken(async () => {
        if (!(await checkRegistrationStatus())) removeUserInfo();
      }),
    executeSoftTokenConfig: setUpSoftToken,
    executeCommonSdkConfig: () => setUpPhoneApp({ endpoint: SHARED_API_PATHS.LOGGER_CONTEXT }),
  };
}
