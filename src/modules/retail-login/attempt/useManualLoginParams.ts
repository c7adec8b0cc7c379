import { GENERAL_EXCEPTION } from '@/modules/shared/change-credential/records';
import { useEncrypt } from '@/modules/shared/change-credential/useEncrypt';
import { useWcEncryption } from '@/modules/shared/change-credential/useWcEncryption';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { AUTH_BY_PASSWORD } from '@/modules/shared/log-in/typeOfAuth';
import { useSecureKeyboard } from '@/modules/shared/log-in/useSecureKeyboard';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { RsaNotFetchedError } from '@/services/crypto/RsaEncryptUtils';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import type { ManualLoginRequest } from '../api';
import type { Credentials, WithLoginForm } from '../form/useFormInstance';
import { useLoginErrors } from '../log-in/useLoginErrors';
import { useRequestBase } from '../log-in/useRequestBase';
import { isDevelopmentBuild } from '../loginBuild';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useLoginStore } from '../stores/useLoginStore';
import { useLoginSettings } from '../useLoginSettings';

function insistOn(value: string | null | undefined): string {
  if (!value) throw new Error(GENERAL_EXCEPTION);
  return value;
}

/** Builds what a log-in by password or passcode posts. Without its user, password or cipher it ends in a dialog here. */
export function useManualLoginParams({ loginForm }: WithLoginForm = {}) {
  const { isOn } = useLoginSettings();
  const { isConfigEnabled } = useConfig();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { getDeviceUUID } = useDeviceInfo();
  const { updateLegacyContext } = useLegacyContext();
  const { readTypedPassword } = useSecureKeyboard();
  const { doRsaEncryption } = useEncrypt();
  const { processWcEncryption } = useWcEncryption();
  const { showPoorInternetError } = usePoorInternetError();
  const { getUserId } = useUserInfo();
  const { showLoginError } = useLoginErrors({ loginForm });
  const describeLogin = useRequestBase();

  const readPassword = async (entered: string): Promise<string> => {
    if (!isOn('enableSecurityKeyboard')) return entered;
    return readTypedPassword().catch((error) => (isDevelopmentBuild() ? entered : Promise.reject(error)));
  };

  const encrypt = (password: string) => {
    if (getRsaEncryptionConfig().flag === 'N') return password;
    return isOn('enableWcEncryption') ? processWcEncryption(password) : doRsaEncryption(password);
  };

  const getDeviceId = async (): Promise<string> => {
    try {
      return await getDeviceUUID();
    } catch {
      // A browser has none.
      return '';
    }
  };

  const createRequest = async ({
    username,
    userCode,
    password,
  }: Credentials): Promise<ManualLoginRequest> => {
    const cipher = insistOn(await encrypt(insistOn(await readPassword(password))));
    const userId = useLoginStore.getState().returningCustomer ? insistOn(await getUserId()) : username;
    const deviceId = await getDeviceId();
    const byPasscode = isConfigEnabled(ModuleName.COMMON, 'enablePasscode');
    if (!byPasscode) updateLegacyContext({ typeOfAuth: AUTH_BY_PASSWORD });
    return {
      userCode,
      ...describeLogin(byPasscode ? 'PASSCODE' : AUTH_BY_PASSWORD),
      userId,
      deviceId,
      securityNonce: getRsaEncryptionConfig().nonce,
      password: cipher,
    };
  };

  /** Takes what the form held when the attempt began: it may have been emptied since. */
  const getManualLoginParams = (credentials: Credentials): Promise<ManualLoginRequest> =>
    createRequest(credentials).catch((error) => {
      console.error('The log-in could not be prepared:', describeFailure(error).message);
      if (error instanceof RsaNotFetchedError) showPoorInternetError();
      else showLoginError();
      throw error;
    });

  return { getManualLoginParams };
}
