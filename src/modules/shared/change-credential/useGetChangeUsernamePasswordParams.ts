import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { type RsaEncryptionConfig, useRsaEncryptionConfig } from '@/services/crypto/useRsaEncryptionConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUserContext } from '@/services/session/useUserContext';
import { encryptCredential } from './encryptCredential';
import { GENERAL_EXCEPTION } from './records';
import type {
  PasswordForm,
  PasswordValues,
  UsernameForm,
  UsernameValues,
} from './useChangeUsernamePasswordForm';
import { useWcEncryption } from './useWcEncryption';

/** What the back end receives to check and to change a password. */
export interface PasswordChange extends PasswordValues {
  versionFlag: 'Y';
  type: 'change';
  encryptFlag: string;
  userId: string | undefined;
  /** The device's; empty when it can't be read. */
  identifier: string;
  securityNonce: string;
}

/** The names as typed, the password encrypted. */
export type UsernameChange = UsernameValues;

/** A change without its password must not leave the device. */
function requireBlock(block: string | null): string {
  if (!block) throw new Error(GENERAL_EXCEPTION);
  return block;
}

/** Builds what the two changes send; fails when a password can't be encrypted. */
export function useGetChangeUsernamePasswordParams({
  passwordChangeForm,
  usernameChangeForm,
}: {
  passwordChangeForm: PasswordForm;
  usernameChangeForm: UsernameForm;
}) {
  const { isConfigEnabled } = useConfig();
  const { getDeviceUUID } = useDeviceInfo();
  const { getRsaEncryptionConfig } = useRsaEncryptionConfig();
  const { getUserCommonContext } = useUserContext();
  const { processWcEncryption, processWcOldNewPwdEncryption } = useWcEncryption();

  const readIdentifier = async (): Promise<string> => {
    try {
      return (await getDeviceUUID()) || '';
    } catch (error) {
      console.error('GET Device ID Error:', describeFailure(error));
      return '';
    }
  };

  const encrypt = async (passwords: PasswordValues, key: RsaEncryptionConfig): Promise<PasswordValues> => {
    if (key.flag === 'N') return passwords;
    const { oldPass, newPass, confirmPass } = passwords;
    if (isConfigEnabled(ModuleName.LOGIN, 'enableWcEncryption')) {
      const block = requireBlock(processWcOldNewPwdEncryption(oldPass, newPass));
      return { oldPass: block, newPass: block, confirmPass: block };
    }
    const withKey = (text: string) =>
      encryptCredential(text, key, isConfigEnabled(ModuleName.COMMON, 'enableIDP'));
    return {
      oldPass: await withKey(oldPass),
      newPass: await withKey(newPass),
      confirmPass: await withKey(confirmPass),
    };
  };

  return {
    getChangePasswordParams: async (): Promise<PasswordChange> => {
      const passwords = passwordChangeForm.getValues();
      const { userId } = getUserCommonContext();
      const identifier = await readIdentifier();
      // Read once, after the wait: flag, key and nonce must belong to the same challenge.
      const key = getRsaEncryptionConfig();
      return {
        versionFlag: 'Y',
        type: 'change',
        encryptFlag: key.flag,
        userId,
        identifier,
        securityNonce: key.nonce,
        ...(await encrypt(passwords, key)),
      };
    },
    getChangeUsernameParams: (): UsernameChange => {
      const { oldUsrName, newUsrName, confirmUsrName, password } = usernameChangeForm.getValues();
      return {
        oldUsrName,
        newUsrName,
        confirmUsrName,
        password: requireBlock(processWcEncryption(password)),
      };
    },
  };
}
