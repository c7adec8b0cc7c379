import { useTranslation } from 'react-i18next';
import type { LegacyBiometricAuthInfo } from '@/services/bridge/records';
import {
  closeMigration,
  isMigrationRequired,
  loadLegacyCredentials,
  loadLegacyRegistrationInfo,
} from './earlierRegistration';
import { useAccessSeedStore } from './useAccessSeedStore';

/** Takes over, or ends, the registration that the earlier app left on the phone. */
export function useBiometricMigration() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric' });

  const loadLegacyAuthInfo = async (): Promise<LegacyBiometricAuthInfo> => {
    const info = await loadLegacyCredentials({
      reasonText: t('localized-reason'),
      cancelText: t('localized-cancel'),
    });
    useAccessSeedStore.getState().setAccessSeed(info.accessSeed);
    return info;
  };

  return { isMigrationRequired, loadLegacyRegistrationInfo, loadLegacyAuthInfo, closeMigration };
}
