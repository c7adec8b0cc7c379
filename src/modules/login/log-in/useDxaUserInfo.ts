import { useSecurityStorageSdk } from '@/services/bridge/useSecurityStorageSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUserContext } from '@/services/session/useUserContext';
import { deploymentSettings } from '@/services/settings';
import { DXA_STORAGE_KEY } from '../storageKeys';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import { useDxaRedirect } from './useDxaRedirect';
import { useDxaWelcomeMessage } from './useDxaWelcomeMessage';

const { returningCustomerKey } = deploymentSettings;
const MESSAGE_KEY = btoa(DXA_STORAGE_KEY.WELCOME_MESSAGE);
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

/** The user whom this device remembers: his id lies in the phone's secure storage, his welcome encrypted in the page's. */
export function useDxaUserInfo() {
  const storage = useSecurityStorageSdk();
  const { getUserCommonContext } = useUserContext();
  const { generateWelcomeMessage } = useDxaWelcomeMessage();
  const { handleUnauthenticatedRedirect } = useDxaRedirect();

  /** Remembers the client who has just logged in, when he allows it. Never rejects. */
  const setUserInfo = async (): Promise<void> => {
    const { rememberMe, setReturningCustomer } = useDxaLoginStore.getState();
    const { userId } = getUserCommonContext();
    const message = generateWelcomeMessage();
    if (!rememberMe || !userId || !message) return;
    try {
      const { encrypt } = await fetchCipher();
      // The id first: a device that says it remembers somebody must know whom.
      await storage.set(USER_ID_KEY, userId);
      localStorage.setItem(MESSAGE_KEY, encrypt(message));
      localStorage.setItem(returningCustomerKey, 'Y');
      setReturningCustomer();
    } catch (error) {
      console.error('SET UserData Error:', describeFailure(error));
    }
  };

  const removeUserInfo = (): void => {
    const report = (error: unknown) => console.error('Remove userId Error', describeFailure(error));
    localStorage.removeItem(MESSAGE_KEY);
    localStorage.removeItem(returningCustomerKey);
    useDxaLoginStore.getState().setReturningCustomer();
    try {
      storage.remove(USER_ID_KEY).catch(report);
    } catch (error) {
      report(error);
    }
  };

  /** Without a readable id the user is forgotten and the log-in starts anew, with a field for it. */
  const getUserId = async (): Promise<string | undefined> => {
    try {
      const userId = await storage.get(USER_ID_KEY);
      if (!userId) throw new Error('No user id');
      return userId;
    } catch (error) {
      handleUnauthenticatedRedirect();
      removeUserInfo();
      console.error('GET UserInfo Error:', describeFailure(error));
      return undefined;
    }
  };

  const getWelcomeMessage = async (): Promise<string> => {
    const data = localStorage.getItem(MESSAGE_KEY);
    if (!data) return '';
    try {
      return decodeURIComponent((await fetchCipher()).decrypt(data));
    } catch (error) {
      console.error('Get Customer Name error', describeFailure(error));
      return '';
    }
  };

  return { setUserInfo, getUserId, removeUserInfo, getWelcomeMessage };
}
