/*
 * Decides whether the maintenance window in the stored system information is open, and queues its
 * dialog. Both methods read the store when they are called, so the file has to be stored first.
 * Ten quick taps on the dialog set the bypass, after which the check answers false.
 */
import { useLocale } from '@/services/environment/useLocale';
import { getTimestamp } from '../system-preferences/blockerRules';
import { useBlockerDialogs } from '../system-preferences/useBlockerDialogs';
import { useSystemInfoStore } from './useSystemInfoStore';

const { getMaintenanceInfo, getBypassMaintenance, setBypassMaintenance } = useSystemInfoStore.getState();

/** The maintenance that the file of system information announces. */
export function useLegacyMaintenance() {
  const { getLocale } = useLocale();
  const { queueMaintenanceDialog } = useBlockerDialogs();

  return {
    /** Judges by the server's time when there is one that can be read. */
    shouldShowMaintenance: (serverDate?: string): boolean => {
      const { enabled, startDate, endDate } = getMaintenanceInfo();
      if (enabled !== true || !startDate || !endDate || getBypassMaintenance()) return false;
      const now = readServerDate(serverDate) ?? Date.now();
      // Both ends lie outside the window. A date that cannot be parsed gives NaN, which fails the
      // comparison and lets the client in.
      return getTimestamp(startDate) < now && now < getTimestamp(endDate);
    },

    showMaintenanceDialog: (): Promise<void> => {
      const { title, message } = getMaintenanceInfo().messages?.[getLocale()] ?? {};
      return queueMaintenanceDialog({ title: unlessBlank(title), message: unlessBlank(message) }, () =>
        setBypassMaintenance(true),
      );
    },
  };
}

function readServerDate(serverDate: string | undefined): number | undefined {
  const time = Date.parse(serverDate ?? '');
  if (Number.isNaN(time)) return undefined;
  console.log(`Check Maintenance with server date: ${serverDate}`);
  return time;
}

/**
 * A blank text becomes undefined because the dialog puts its usual text in place of undefined, but
 * would show "  " as it is.
 */
const unlessBlank = (text: string | undefined) => (text?.trim() ? text : undefined);
