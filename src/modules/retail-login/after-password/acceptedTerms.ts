import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { safeLocalStorage } from '@/services/browserStorage';
import { AesEncryptUtils, EncryptionAlgorithm } from '@/services/crypto/AesEncryptUtils';
import { describeFailure } from '@/services/logging/describeFailure';
import { retailLoginSettings } from '@/services/settings';
import { isFields } from '@/services/unknownValues';

export type TermsStage = 'preLogin' | 'login';

/** The accepted version of each document, by its feature. */
export type AcceptedVersions = Readonly<Record<string, unknown>>;

/** Before the log-in the device has one record; after it each client has his own, under a key that does not name him. */
export function getTermsKey(stage: TermsStage, customerId: string | undefined): string {
  if (stage === 'preLogin') return LOGIN_STORAGE_KEY.APP_FILLING_PRE_LOGIN_ACCEPTED_TNC_VERSION;
  const suffix = AesEncryptUtils.encrypt(EncryptionAlgorithm['AES-ECB'], {
    data: String(customerId),
    seed: retailLoginSettings.termsSeed,
  });
  return `${LOGIN_STORAGE_KEY.APP_FILLING_POST_LOGIN_ACCEPTED_TNC_VERSION}-${suffix}`;
}

/** A record that cannot be read counts as empty: the client is asked again. */
export function readAcceptedVersions(key: string): AcceptedVersions {
  try {
    const record: unknown = JSON.parse(safeLocalStorage.getItem(key) ?? '{}');
    return isFields(record) ? record : {};
  } catch {
    return {};
  }
}

export function keepAcceptedVersion(key: string, feature: string, version: string): void {
  try {
    // biome-ignore lint/style/noRestrictedGlobals: the log tells that nothing was kept
    localStorage.setItem(key, JSON.stringify({ ...readAcceptedVersions(key), [feature]: version }));
  } catch (error) {
    console.error('Error in localStorage:', describeFailure(error));
  }
}
