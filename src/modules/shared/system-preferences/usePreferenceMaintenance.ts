/*
 * Judges the maintenance in the system preferences against the server's time and queues its
 * dialog. Ten quick taps there open the request for a passcode instead of lifting the maintenance
 * at once.
 */
import { useLocale } from '@/services/environment/useLocale';
import { useAppContext } from '@/services/session/useAppContext';
import { getSystemPreferences } from './systemPreferences';
import { useBlockerDialogs } from './useBlockerDialogs';
import { useMaintenancePasscode } from './useMaintenancePasscode';

/** The maintenance that the system preferences announce. */
export function usePreferenceMaintenance() {
  const { getLocale } = useLocale();
  const { getAppContext } = useAppContext();
  const { queueMaintenanceDialog, hideMaintenanceDialog } = useBlockerDialogs();
  const { showPasscodeNotice } = useMaintenancePasscode();

  return {
    shouldShowMaintenance: (): boolean => {
      const { enabled, startDate, endDate } = getSystemPreferences().maintenanceMode ?? {};
      if (enabled !== true || !startDate || !endDate) return false;
      // The offset is in seconds, like the dates. A clock 50 seconds past the start with an offset
      // of -100 gives 50 seconds before it, so the maintenance has not begun.
      const now = Math.floor(Date.now() / 1000) + (getAppContext().unixTimeOffset ?? 0);
      // Both ends are outside the window.
      return startDate < now && now < endDate;
    },

    /** The given texts win over those of the preferences. */
    showMaintenanceDialog: (title?: string, message?: string): Promise<void> => {
      const text = getSystemPreferences().maintenanceMode?.messages?.[getLocale()];
      return queueMaintenanceDialog(
        { title: title ?? text?.title, message: message ?? text?.message },
        showPasscodeNotice,
      );
    },

    hideMaintenanceDialog,
  };
}
