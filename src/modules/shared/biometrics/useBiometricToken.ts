import { useTranslation } from 'react-i18next';
import { keepLoginToken, unlockLoginToken } from './loginToken';
import { useAccessSeedStore } from './useAccessSeedStore';

const { getAccessSeed, setAccessSeed, clearAccessSeed } = useAccessSeedStore.getState();

/** Reads the log-in token behind the phone's prompt, and stores its successor under the seed released then. */
export function useBiometricToken() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric' });
  return {
    load: (): Promise<string> =>
      unlockLoginToken(
        { reasonText: t('localized-reason'), cancelText: t('localized-cancel') },
        setAccessSeed,
      ),
    save: async (token: string): Promise<void> => {
      await keepLoginToken(token, getAccessSeed());
      clearAccessSeed();
    },
  };
}
