import { useSecurityKeyboardSdk } from '@/services/bridge/useSecurityKeyboardSdk';

/** The phone's own keyboard for passwords, which hands the page a cipher and its key. */
export function useSecureKeyboard() {
  const keyboard = useSecurityKeyboardSdk();

  const readTypedPassword = async (): Promise<string> => {
    try {
      const { AesEncryptUtils, EncryptionAlgorithm } = await import('@/services/crypto/AesEncryptUtils');
      const [data = '', key = ''] = (await keyboard.get()).split('|');
      return AesEncryptUtils.decrypt(EncryptionAlgorithm['AES-GCM'], { data, key });
    } catch {
      throw new Error('SECURITY_KEYBOARD_ERROR');
    }
  };

  return { readTypedPassword };
}
