import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import { BiometricError } from '@/modules/shared/biometrics/records';
import { useBiometricError } from '@/modules/shared/biometrics/useBiometricError';
import { useBiometricRegister } from '@/modules/shared/biometrics/useBiometricRegister';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useUserContext } from '@/services/session/useUserContext';
import { blocked } from '../log-in/records';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { isBiometricError } from './isBiometricError';

interface Outcome {
  dialog?: BiometricError;
  /** Whether the log-in goes on without biometrics; "later" leaves that to the dialog's buttons. */
  goesOn: boolean | 'later';
}

const DECLINED: Outcome = { goesOn: true };
const CANCELLED: Outcome = { dialog: BiometricError.CANCEL, goesOn: true };

/** Every other failure shows its own dialog and ends the log-in. */
const OUTCOMES: Partial<Record<BiometricError, Outcome>> = {
  [BiometricError.TNC_DISAGREE]: DECLINED,
  [BiometricError.AUTHORIZE_CANCEL]: DECLINED,
  [BiometricError.CANCEL_DETACH_ALL]: DECLINED,
  [BiometricError.TNC_TIMEOUT]: { goesOn: false },
  [BiometricError.REGISTER_FAIL]: { dialog: BiometricError.REGISTER_FAIL, goesOn: 'later' },
  [BiometricError.INACTIVE]: { dialog: BiometricError.INACTIVE, goesOn: true },
  [BiometricError.CANCEL]: CANCELLED,
  [BiometricError.LOCK]: CANCELLED,
  [BiometricError.IDENTIFY_FAIL]: CANCELLED,
};

/** Registers this phone for the client who has just logged in. */
export function useBiometricRegistration() {
  const { getDeviceUUID } = useDeviceInfo();
  const { getUserCommonContext } = useUserContext();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { register } = useBiometricRegister();
  const { handleBiometricError } = useBiometricError();
  const { setUserInfo } = useUserInfo();

  const handleFailure = async (failure: unknown): Promise<void> => {
    const error = isBiometricError(failure) ? failure : BiometricError.NETWORK;
    const { dialog, goesOn } = OUTCOMES[error] ?? { dialog: error, goesOn: false };
    const choseLater = dialog && (await handleBiometricError(dialog));
    if (!(goesOn === 'later' ? choseLater : goesOn)) throw blocked();
  };

  const readIdentifier = async (): Promise<string> => getDeviceUUID();

  /** Rejects when the log-in must not go on. */
  const doBiometricRegistration = async (): Promise<void> => {
    const within = bindToSession();
    const identifier = await within(readIdentifier().catch(() => ''));
    if (!identifier) {
      const choseLater = await within(handleBiometricError(BiometricError.REGISTER_FAIL));
      return choseLater ? undefined : doBiometricRegistration();
    }
    try {
      await register(getUserCommonContext().userId ?? '', identifier, getRsaEncryptionConfig().nonce);
    } catch (failure) {
      return handleFailure(failure);
    }
    await setUserInfo(true);
  };

  return { doBiometricRegistration };
}
