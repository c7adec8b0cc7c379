import { BiometricError } from '@/modules/shared/biometrics/records';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import type { DxaRegistrationLoginRequest } from '../api';
import { useDxaLoginErrors } from '../log-in/useDxaLoginErrors';
import { useDxaRegistrationLogin } from '../log-in/useDxaRegistrationLogin';
import { useDxaRsaEncryption } from '../log-in/useDxaRsaEncryption';
import { useEncryptionFailure } from '../log-in/useEncryptionFailure';
import { useDxaTmx } from '../native/useDxaTmx';
import type { BiometricRegistrationForm } from './biometricRegistrationSchema';
import { useDxaBiometricError } from './useDxaBiometricError';

/** Builds the log-in by which a client asks to register this phone. */
export function useDxaBiometricRegistrationParams({ loginForm }: { loginForm: { reset: () => void } }) {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const { getDeviceUUID } = useDeviceInfo();
  const { profileSessionId } = useDxaTmx();
  const { executeInitLogin, executeInitRMLogin } = useDxaRegistrationLogin({ loginForm });
  const { processRsaEncryption, processRmRsaEncryption } = useDxaRsaEncryption();
  const { showLoginError } = useDxaLoginErrors();
  const showEncryptionFailure = useEncryptionFailure(showLoginError);
  const { handleBiometricError } = useDxaBiometricError();
  const isOpen = useIsOpen();

  const readDeviceId = async (): Promise<string | undefined> => {
    try {
      return await getDeviceUUID();
    } catch (error) {
      console.error('[SDK Error] Device UUID Error', describeFailure(error));
      return undefined;
    }
  };

  const encrypt = async (password: string): Promise<string> => {
    try {
      return await (isRMUser ? processRmRsaEncryption : processRsaEncryption)(password);
    } catch (error) {
      showEncryptionFailure(error);
      throw error;
    }
  };

  /** Gives null when the phone does not tell which one it is. Whatever fails has been shown. */
  const getBiometricRegistrationLoginParams = async ({
    username,
    password,
  }: BiometricRegistrationForm): Promise<DxaRegistrationLoginRequest | null> => {
    const deviceId = await readDeviceId();
    if (!isOpen()) return null;
    if (!deviceId) {
      void handleBiometricError(BiometricError.REGISTER_FAIL);
      return null;
    }
    const { data } = await (isRMUser ? executeInitRMLogin() : executeInitLogin());
    return {
      newUI: true,
      password: await encrypt(password),
      securityNonce: data.data.responseBody?.securityNonce ?? '',
      tmxSessionId: await profileSessionId(),
      userId: username,
      userType: isRMUser ? 'RM' : 'CUSTOMER',
      registrationFlag: true,
      deviceId,
    };
  };

  return { getBiometricRegistrationLoginParams };
}
