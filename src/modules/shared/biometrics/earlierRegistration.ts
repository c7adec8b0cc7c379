import { getBridge } from '@/services/bridge/bridge';
import {
  BiometricInfoType,
  type BiometricPromptTexts,
  type LegacyBiometricAuthInfo,
  type LegacyBiometricInfo,
} from '@/services/bridge/records';
import { describeFailure } from '@/services/logging/describeFailure';
import { deploymentSettings } from '@/services/settings';
import { decryptEarlierText } from './decryptEarlierText';

/** Whether the earlier app had registered this phone and no log-in has taken that over yet. */
export async function isMigrationRequired(): Promise<boolean> {
  try {
    return (await getBridge().biometric.loadLegacyInfo()).registerStatus;
  } catch (error) {
    console.error('[SDK Error] Biometric Legacy SDK Error', describeFailure(error));
    return false;
  }
}

/** The earlier app's registration, with its user id in clear. */
export async function loadLegacyRegistrationInfo(): Promise<LegacyBiometricInfo> {
  const info = await getBridge().biometric.loadLegacyInfo();
  const { userId } = deploymentSettings.earlierAppKeys;
  return info.registeredUserId
    ? { ...info, registeredUserId: decryptEarlierText(info.registeredUserId, userId) }
    : info;
}

/** What the earlier app logged in with, in clear. The phone shows its prompt before it releases this. */
export async function loadLegacyCredentials(texts: BiometricPromptTexts): Promise<LegacyBiometricAuthInfo> {
  const info = await getBridge().biometric.loadLegacyAuthenticationInfo(texts);
  if (info.type !== BiometricInfoType.CREDENTIAL) return info;
  const { userId, password } = deploymentSettings.earlierAppKeys;
  return {
    ...info,
    username: info.username ? decryptEarlierText(info.username, userId) : '',
    password: info.password ? decryptEarlierText(info.password, password) : '',
  };
}

/** Removes the earlier app's registration from the phone when there is one. */
export async function closeMigration(): Promise<void> {
  if (await isMigrationRequired()) await getBridge().biometric.clearLegacyInfo();
}
