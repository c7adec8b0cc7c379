import { getBridge } from '@/services/bridge/bridge';
import { describeFailure } from '@/services/logging/describeFailure';
import { closeMigration } from './earlierRegistration';
import { keepLoginToken } from './loginToken';

const clearRecord = () => getBridge().biometric.clearInfo();
const clearToken = () => getBridge().biometric.clearLoginToken();

/** Tries each clearing, whatever becomes of the others. Answers whether all succeeded. */
async function clearEach(...clearings: readonly (() => Promise<void>)[]): Promise<boolean> {
  let isCleared = true;
  for (const clear of clearings) {
    try {
      await clear();
    } catch (error) {
      isCleared = false;
      console.error('Part of a biometric registration stays on the phone:', describeFailure(error));
    }
  }
  return isCleared;
}

/** Takes off the phone all that makes it count as registered. Answers whether nothing of it is left. */
export const clearPhoneRegistration = () => clearEach(clearRecord, clearToken, closeMigration);

/** The same, but a registration of the earlier app stays. */
export const clearRecordAndToken = () => clearEach(clearRecord, clearToken);

export interface PhoneRegistration {
  userId: string;
  deviceIdentifier: string;
  /** The log-in token that the back end gave for this phone. */
  token: string;
}

/**
 * Makes the phone count as registered, once it can also log in: the record comes after the token. When either cannot be
 * stored, neither stays.
 */
export async function savePhoneRegistration(
  { userId, deviceIdentifier, token }: PhoneRegistration,
  seed: string | undefined,
): Promise<void> {
  try {
    if (!userId || !token) throw new Error('The back end named no user or gave no log-in token');
    await keepLoginToken(token, seed);
    await getBridge().biometric.saveInfo({ userId, deviceIdentifier, registerStatus: true });
  } catch (error) {
    await clearRecordAndToken();
    throw error;
  }
}
