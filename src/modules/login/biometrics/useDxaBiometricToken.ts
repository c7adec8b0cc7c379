import { keepLoginToken, unlockLoginToken } from '@/modules/shared/biometrics/loginToken';
import { useDxaAccessSeedStore } from '../stores/useDxaAccessSeedStore';
import { usePromptTexts } from './usePromptTexts';

const { getAccessSeed, setAccessSeed, clearAccessSeed } = useDxaAccessSeedStore.getState();

/** Reads the log-in token behind the phone's prompt, and stores its successor under the seed released then. */
export function useDxaBiometricToken() {
  const promptTexts = usePromptTexts();
  return {
    load: (): Promise<string> => unlockLoginToken(promptTexts, setAccessSeed),
    /** A seed serves for one token. */
    save: async (token: string): Promise<void> => {
      await keepLoginToken(token, getAccessSeed());
      clearAccessSeed();
    },
  };
}
