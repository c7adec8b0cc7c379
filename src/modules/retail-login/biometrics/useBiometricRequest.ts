import { useBiometricMigration } from '@/modules/shared/biometrics/useBiometricMigration';
import { useBiometricToken } from '@/modules/shared/biometrics/useBiometricToken';
import { useEncrypt } from '@/modules/shared/change-credential/useEncrypt';
import { BiometricInfoType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import type { BiometricLoginRequest, LoginRequestBase } from '../api';

/** Completes a biometric log-in with what the phone releases after its prompt. */
export function useBiometricRequest() {
  const { isConfigEnabled } = useConfig();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { loadInfo } = useBiometricSdk();
  const { load } = useBiometricToken();
  const { loadLegacyRegistrationInfo, loadLegacyAuthInfo } = useBiometricMigration();
  const { doRsaEncryption } = useEncrypt();

  const hasIdentityProvider = () => isConfigEnabled(ModuleName.COMMON, 'enableIDP');

  const withoutCredentials = (
    base: LoginRequestBase,
    identifier: string | undefined,
  ): BiometricLoginRequest => ({
    ...base,
    deviceId: identifier,
    preLoginIdentifier: identifier,
    userId: '',
    password: '',
    key: '',
    ...(hasIdentityProvider() && { securityNonce: getRsaEncryptionConfig().nonce }),
  });

  return {
    fromRegistration: async (base: LoginRequestBase): Promise<BiometricLoginRequest> => {
      const { userId, deviceIdentifier } = await loadInfo();
      const key = await load();
      return {
        ...withoutCredentials(base, deviceIdentifier),
        userId,
        key: hasIdentityProvider() ? await doRsaEncryption(key) : key,
      };
    },

    /** The earlier app kept either a token, or the user name and password themselves. */
    fromEarlierApp: async (base: LoginRequestBase): Promise<BiometricLoginRequest> => {
      const request = withoutCredentials(base, (await loadLegacyRegistrationInfo()).deviceIdentifier);
      const { type, username, password, token = '' } = await loadLegacyAuthInfo();
      if (type !== BiometricInfoType.CREDENTIAL) return { ...request, key: token };
      return {
        ...request,
        userId: username,
        password: base.encryptFlag === 'N' ? password : await doRsaEncryption(password),
        securityNonce: getRsaEncryptionConfig().nonce,
      };
    },
  };
}
