import {
  closeMigration,
  isMigrationRequired,
  loadLegacyCredentials,
  loadLegacyRegistrationInfo,
} from '@/modules/shared/biometrics/earlierRegistration';
import { savePhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaBiometricToken } from './useDxaBiometricToken';
import { usePromptTexts } from './usePromptTexts';

/** Whom the phone can log in. */
interface RegisteredUser {
  userId: string;
  deviceId: string;
}

interface LockedCredentials extends RegisteredUser {
  /** Has the phone prompt for the face or the finger. Fails with a `BiometricError` when it refuses. */
  unlock: () => Promise<BiometricCredentials>;
}

export interface BiometricCredentials extends RegisteredUser {
  /** Logs in in place of a password. */
  deviceToken: string | undefined;
  /** Once the log-in is accepted: makes the phone ready for the next one, with the token that it gave, if any. */
  renew: (newToken: string | null | undefined) => Promise<void>;
}

/** Finds what a biometric log-in is made of: this app's registration, or the one that the earlier app has left. */
export function useBiometricCredentials() {
  const { loadInfo } = useBiometricSdk();
  const { getDeviceUUID } = useDeviceInfo();
  const { load, save } = useDxaBiometricToken();
  const promptTexts = usePromptTexts();

  const readDeviceId = async (): Promise<string> => {
    try {
      return await getDeviceUUID();
    } catch (error) {
      console.warn(
        '[useBiometricLogin] processLoginParams: failed to get device UUID fallback',
        describeFailure(error),
      );
      return '';
    }
  };

  const findOwn = async (): Promise<LockedCredentials> => {
    const { userId, deviceIdentifier: deviceId } = await loadInfo();
    return {
      userId,
      deviceId,
      unlock: async () => ({
        userId,
        deviceId,
        deviceToken: await load(),
        renew: async (newToken) => {
          if (newToken) await save(newToken);
        },
      }),
    };
  };

  const findEarlier = async (): Promise<LockedCredentials> => {
    const { registeredUserId: userId, deviceIdentifier } = await loadLegacyRegistrationInfo();
    const deviceId = deviceIdentifier || (await readDeviceId());
    return {
      userId,
      deviceId,
      unlock: async () => {
        const { token: deviceToken, accessSeed } = await loadLegacyCredentials(promptTexts);
        return {
          userId,
          deviceId,
          deviceToken,
          renew: async (newToken) => {
            // Without its identifier the phone would not count as registered.
            if (!deviceId) throw new Error('The phone has no identifier');
            const token = newToken || deviceToken || '';
            await savePhoneRegistration({ userId, deviceIdentifier: deviceId, token }, accessSeed);
            await closeMigration();
          },
        };
      },
    };
  };

  return {
    findCredentials: async (): Promise<LockedCredentials> =>
      (await isMigrationRequired()) ? findEarlier() : findOwn(),
  };
}
