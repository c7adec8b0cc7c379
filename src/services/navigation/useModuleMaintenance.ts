import { AppEvent } from '../events/AppEvent';
import { EventBus } from '../events/EventBus';
import { useAppContextStore } from '../session/useAppContext';
import { useMaintenanceStore } from './useMaintenanceStore';

const SSO_ROUTE_PREFIX = '/landing/common/sso';

/** Route keys of features that are no page of their own. */
export const SharedRoutePath = {
  HOLDINGS_SECTION_INVEST: '/landing/holdings/sections/invest',
} as const;

/** The key under which the back end lists a path: single sign-on also names target system and function. */
function toRouteKey(path: string): string {
  if (path.startsWith(SSO_ROUTE_PREFIX)) return path.split('&', 2).join('&');
  return path.replace(/\?.*$/s, '');
}

/**
 * Whether a path is closed for maintenance now, by the server's clock. The shell shows the dialog when it hears
 * of it; `emitEvent` false asks silently.
 */
export function checkMaintenance(path: string, emitEvent = true): boolean {
  try {
    const key = toRouteKey(path);
    const { maintenanceList, setMaintenanceModule } = useMaintenanceStore.getState();
    const record = maintenanceList?.[key];
    if (!record) return false;

    const { unixTimeOffset = 0 } = useAppContextStore.getState().getAppContext();
    const now = unixTimeOffset + Math.floor(Date.now() / 1000);
    const { startDateSecond, endDateSecond } = record;
    const isClosed =
      now >= Math.min(startDateSecond, endDateSecond) && now < Math.max(startDateSecond, endDateSecond);
    if (!isClosed) return false;

    console.log(`module under maintenance, route path: ${key}`);
    setMaintenanceModule(record);
    if (emitEvent) EventBus.getInstance().emit(AppEvent.ModuleUnderMaintenance);
    return true;
  } catch {
    // A malformed list must not lock the client out.
    return false;
  }
}

const { setMaintenanceList, resetMaintenanceList, getMaintenanceModule } = useMaintenanceStore.getState();
const operations = { setMaintenanceList, resetMaintenanceList, checkMaintenance, getMaintenanceModule };

export function useModuleMaintenance() {
  return operations;
}
