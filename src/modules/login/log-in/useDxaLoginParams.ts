import type { FormLegacyValues } from '@/design-system/legacy-form/FormLegacyStore';
import { AUTH_BY_PASSWORD, toTypeOfAuth } from '@/modules/shared/log-in/typeOfAuth';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useSecureKeyboard } from '@/modules/shared/log-in/useSecureKeyboard';
import type { BiometricType } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { StaleSessionError } from '@/services/session/sessionNumber';
import { useIsOpen } from '@/services/session/useIsOpen';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import type { DxaBiometricLoginParams, DxaClientLoginRequest, DxaManagerLoginRequest } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useDxaRsaEncryption } from './useDxaRsaEncryption';
import { useDxaUserInfo } from './useDxaUserInfo';
import { useDxaWcEncryption } from './useDxaWcEncryption';
import { useEncryptionFailure } from './useEncryptionFailure';

const readField = (values: FormLegacyValues, name: string) => String(values[name] ?? '');

/** Builds what the log-in calls post. A log-in by password that lacks its user or its cipher ends in a dialog here. */
export function useDxaLoginParams({ loginForm }: LoginFormProps) {
  const { isConfigEnabled } = useConfig();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { getDeviceUUID } = useDeviceInfo();
  const { readTypedPassword } = useSecureKeyboard();
  const { updateLegacyContext } = useLegacyContext();
  const { processRsaEncryption, processRmRsaEncryption } = useDxaRsaEncryption();
  const { processWcEncryption } = useDxaWcEncryption();
  const { getUserId } = useDxaUserInfo();
  const { showLoginError } = useDxaLoginErrors({ loginForm });
  const showEncryptionFailure = useEncryptionFailure(showLoginError);
  const isOpen = useIsOpen();

  const readPassword = (values: FormLegacyValues) =>
    isConfigEnabled(ModuleName.LOGIN, 'enableSecurityKeyboard')
      ? readTypedPassword()
      : readField(values, 'password');

  /** The part that clients and managers share. Whatever fails, nothing is left that could be posted. */
  const createRequest = async (
    tmxSessionId: string,
    values: FormLegacyValues,
    getUser: () => string | undefined | Promise<string | undefined>,
    encryptWithRsa: (password: string) => Promise<string>,
  ) => {
    try {
      const userId = await getUser();
      if (!userId) throw new Error('USER_ID_MISSING');
      const clearPassword = await readPassword(values);
      if (!clearPassword) throw new Error('PASSWORD_MISSING');
      const password = isConfigEnabled(ModuleName.LOGIN, 'enableWcEncryption')
        ? processWcEncryption(clearPassword)
        : await encryptWithRsa(clearPassword);
      if (!password) throw new Error('PASSWORD_NOT_ENCRYPTED');
      if (!isOpen()) throw new StaleSessionError();

      updateLegacyContext({ typeOfAuth: AUTH_BY_PASSWORD });
      const { nonce: securityNonce } = getRsaEncryptionConfig();
      return { newUI: true, securityNonce, tmxSessionId: tmxSessionId || '-', userId, password } as const;
    } catch (error) {
      console.error('The log-in could not be prepared:', describeFailure(error).message);
      showEncryptionFailure(error);
      throw error;
    }
  };

  const getDeviceId = async (): Promise<string> => {
    try {
      return await getDeviceUUID();
    } catch (error) {
      console.error(
        'Failed to get device UUID, login may fail if device ID is required',
        describeFailure(error),
      );
      return '';
    }
  };

  /** Both take the values that were checked: the form may hold others by now. */
  const getManualLoginParams = async (
    tmxSessionId: string,
    values: FormLegacyValues,
  ): Promise<DxaClientLoginRequest> => {
    const { returningCustomer } = useDxaLoginStore.getState();
    const getUser = returningCustomer ? getUserId : () => readField(values, 'userId');
    const request = await createRequest(tmxSessionId, values, getUser, processRsaEncryption);
    return { ...request, userType: 'CUSTOMER', deviceId: await getDeviceId() };
  };

  const getRMLoginParams = async (
    tmxSessionId: string,
    values: FormLegacyValues,
  ): Promise<DxaManagerLoginRequest> => {
    const getUser = () => readField(values, 'userId');
    const request = await createRequest(tmxSessionId, values, getUser, processRmRsaEncryption);
    return { ...request, userType: 'RM' };
  };

  const getBiometricLoginParams = (
    type: BiometricType,
    tmxSessionId: string,
    securityNonce: string,
  ): DxaBiometricLoginParams => {
    updateLegacyContext({ typeOfAuth: toTypeOfAuth(type) });
    return { userType: 'CUSTOMER', securityNonce, tmxSessionId, newUI: true };
  };

  return { getManualLoginParams, getRMLoginParams, getBiometricLoginParams };
}
