import { getBridge } from '@/services/bridge/bridge';
import { safeLocalStorage } from '@/services/browserStorage';
import { describeFailure } from '@/services/logging/describeFailure';
import { deploymentSettings } from '@/services/settings';
import { LOGIN_STORAGE_KEY } from './storageKeys';

const { returningCustomerKey } = deploymentSettings;
const MESSAGE_KEY = btoa(LOGIN_STORAGE_KEY.WELCOME_MESSAGE);
/** In the phone's secure storage. */
const USER_ID_KEY = btoa('userId');

/** Most devices remember nobody: the cipher is fetched for those that do. */
async function fetchCipher() {
  const { AesEncryptUtils, EncryptionAlgorithm } = await import('@/services/crypto/AesEncryptUtils');
  const aes = EncryptionAlgorithm['AES-GCM'];
  return {
    encrypt: (data: string) => AesEncryptUtils.encrypt(aes, { data, seed: returningCustomerKey }),
    decrypt: (data: string) => AesEncryptUtils.decrypt(aes, { data, seed: returningCustomerKey }),
  };
}

export const isUserRemembered = (): boolean => safeLocalStorage.getItem(returningCustomerKey) === 'Y';

/** His id goes to the phone's secure storage, his URI-encoded welcome encrypted to the page's. Never rejects. */
export async function rememberUser(userId: string, message: string): Promise<void> {
  try {
    const { encrypt } = await fetchCipher();
    // The id first: a device that says it remembers somebody must know whom.
    await getBridge().securityStorage.set(USER_ID_KEY, userId);
    safeLocalStorage.setItem(MESSAGE_KEY, encrypt(message));
    safeLocalStorage.setItem(returningCustomerKey, 'Y');
  } catch (error) {
    console.error('SET UserData Error:', describeFailure(error));
  }
}

/** The device remembers nobody from now on; the phone drops the id a moment later. */
export function forgetUser(): void {
  const report = (error: unknown) => console.error('Remove userId Error', describeFailure(error));
  safeLocalStorage.removeItem(MESSAGE_KEY);
  safeLocalStorage.removeItem(returningCustomerKey);
  try {
    getBridge().securityStorage.remove(USER_ID_KEY).catch(report);
  } catch (error) {
    report(error);
  }
}

/** Rejects when the phone has none, or does not tell. */
export async function readRememberedId(): Promise<string> {
  const userId = await getBridge().securityStorage.get(USER_ID_KEY);
  if (!userId) throw new Error('No user id');
  return userId;
}

/** The same for a log-in that cannot do without it: in place of a rejection the caller starts anew. */
export async function readIdOrStartAnew(startAnew: () => void): Promise<string | undefined> {
  try {
    return await readRememberedId();
  } catch (error) {
    startAnew();
    console.error('GET UserInfo Error:', describeFailure(error));
    return undefined;
  }
}

/** Empty when there is none that can be read. */
export async function getWelcomeMessage(): Promise<string> {
  const data = safeLocalStorage.getItem(MESSAGE_KEY);
  if (!data) return '';
  try {
    return decodeURIComponent((await fetchCipher()).decrypt(data));
  } catch (error) {
    console.error('Get Customer Name error', describeFailure(error));
    return '';
  }
}
