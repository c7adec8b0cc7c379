import { useEnvContext } from '@/services/environment/useEnvContext';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { useSystemPreferenceStore } from '@/services/navigation/useSystemPreferenceStore';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import {
  type ByLocale,
  getSystemPreferences,
  type SystemPreferences,
  type TermsDocument,
} from './systemPreferences';
import { termsFallbacks } from './termsFallbacks';
import { usePreferenceForceUpgrade } from './usePreferenceForceUpgrade';
import { usePreferenceMaintenance } from './usePreferenceMaintenance';

interface SystemPreferenceAnswer extends Pick<SystemPreferences, 'tnc' | 'shortLinks' | 'communicationHub'> {
  app?: Pick<SystemPreferences, 'maintenanceMode' | 'forceUpgrade' | 'importantNotice'>;
}

const CATEGORIES = 'app,tnc,shortLinks,communicationHub';

/** What the back end sets for the whole app, and whether it lets this client in. */
export function useSystemPreference() {
  const { getPath } = useApiPath();
  const { getMarket } = useEnvContext();
  const { shouldShowForceUpgrade, showForceUpgradeDialog } = usePreferenceForceUpgrade();
  const { shouldShowMaintenance, showMaintenanceDialog, hideMaintenanceDialog } = usePreferenceMaintenance();
  const { mutateAsync } = useRestPost<SystemPreferenceAnswer, { category: string }>(
    { endpoint: getPath(BASE_PATH.COMMON_PREFERENCE, SHARED_API_PATHS.SYS_PREFERENCES) },
    // Nobody asked for the preferences, so nobody is told that they are missing.
    { onError: () => {} },
  );

  const showBlockers = async (): Promise<void> => {
    if (shouldShowForceUpgrade()) showForceUpgradeDialog();
    if (shouldShowMaintenance()) await showMaintenanceDialog();
    else hideMaintenanceDialog();
  };

  return {
    /** Never rejects: without an answer the last preferences stay in force. */
    fetchSystemPreference: async (): Promise<void> => {
      try {
        const { data } = await mutateAsync({ category: CATEGORIES });
        const { app, tnc, shortLinks, communicationHub } = data.data ?? {};
        const preferences: SystemPreferences = {
          tnc: tnc ?? {},
          shortLinks: shortLinks ?? [],
          forceUpgrade: app?.forceUpgrade ?? {},
          maintenanceMode: app?.maintenanceMode ?? {},
          importantNotice: app?.importantNotice ?? {},
          communicationHub,
        };
        useSystemPreferenceStore.getState().updateSystemPreference({ ...preferences });
        if (app) await showBlockers();
      } catch (error) {
        console.error('===SystemPreferences query failed=====', describeFailure(error));
      }
    },

    /** The terms of a feature by language. Once the back end names any documents, only those count. */
    getTncInfoWithFeature: (feature: string): ByLocale<TermsDocument> | undefined => {
      const { tnc = {} } = getSystemPreferences();
      const terms = Object.keys(tnc).length > 0 ? tnc : termsFallbacks[getMarket()];
      return terms?.[feature];
    },
  };
}
