import { savePhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError, BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';
import { DXA_API_PATHS } from '../api';
import { useDxaBiometricRegistrationErrorDialog } from '../credentials/useDxaBiometricRegistrationErrorDialog';
import { useLoginCall } from '../log-in/useLoginCall';
import { useDxaTmx } from '../native/useDxaTmx';
import { useDxaBiometricLoginStore } from '../stores/useDxaBiometricLoginStore';
import { useDxaBiometricDisable } from './useDxaBiometricDisable';
import { usePromptTexts } from './usePromptTexts';

/** Registers this phone for the client whose registration log-in has been accepted. */
export function useDxaBiometricRegister() {
  const promptTexts = usePromptTexts();
  const { getAccessSeed, loadInfo, clearLoginToken } = useBiometricSdk();
  const { profileSessionId } = useDxaTmx();
  const { get } = useDxaBiometricStatus();
  const { disable } = useDxaBiometricDisable();
  const isOpen = useIsOpen();
  const { showBiometricRegistrationApiError } = useDxaBiometricRegistrationErrorDialog();
  const { mutateAsync: registerAtBackEnd } = useLoginCall<unknown, { tmxSessionId: string }>(
    DXA_API_PATHS.REGISTER_TOUCH_ID,
    { onRefused: showBiometricRegistrationApiError },
  );

  const endRegistration = async (deviceId: string): Promise<void> => {
    try {
      await disable({ deviceId });
    } catch (error) {
      console.error('A biometric registration may remain:', describeFailure(error));
    }
  };

  /** Whoever has left registers nothing, and is told nothing. */
  const assertOpen = (): void => {
    if (!isOpen()) throw undefined;
  };

  /** Fails with a `BiometricError`, with a failure of the phone, or with no value when the client has been told why. */
  const register = async (): Promise<void> => {
    const { userId, deviceId, deviceToken } = useDxaBiometricLoginStore.getState();
    const tmxSessionId = await profileSessionId();
    const isRegistered = (await get()) !== BiometricRegisterStatus.DISABLE;
    assertOpen();
    if (isRegistered || !userId || !deviceId || !deviceToken) throw BiometricError.REGISTER_FAIL;

    await clearLoginToken();
    const seed = await getAccessSeed(promptTexts);
    const former = await loadInfo();
    assertOpen();
    if (former.deviceIdentifier && former.userId) await endRegistration(former.deviceIdentifier);

    try {
      await registerAtBackEnd({ tmxSessionId });
    } catch (error) {
      console.error('[Biometric Register] failed to register biometric', describeFailure(error));
      throw undefined;
    }
    try {
      await savePhoneRegistration({ userId, deviceIdentifier: deviceId, token: deviceToken }, seed);
    } catch (error) {
      console.error(
        '[Biometric Register Success] but failed to save biometric info or login token',
        describeFailure(error),
      );
      await endRegistration(deviceId);
      throw BiometricError.REGISTER_FAIL;
    }
  };

  return { register };
}
