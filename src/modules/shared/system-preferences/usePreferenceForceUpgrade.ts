import { useAppInfo } from '@/services/bridge/useAppInfo';
import { useLocale } from '@/services/environment/useLocale';
import { isOutdated } from './blockerRules';
import { getSystemPreferences } from './systemPreferences';
import { useBlockerDialogs } from './useBlockerDialogs';

/** The oldest version of the phone app that the system preferences still allow. */
export function usePreferenceForceUpgrade() {
  const { appVersion } = useAppInfo();
  const { getLocale } = useLocale();
  const { queueForceUpgradeDialog } = useBlockerDialogs();

  return {
    shouldShowForceUpgrade: (): boolean =>
      isOutdated(appVersion, getSystemPreferences().forceUpgrade?.minVersion),

    /** The given texts win over those of the preferences. */
    showForceUpgradeDialog: (title?: string, message?: string): void => {
      const text = getSystemPreferences().forceUpgrade?.messages?.[getLocale()];
      queueForceUpgradeDialog({ title: title ?? text?.title, message: message ?? text?.message });
    },
  };
}
