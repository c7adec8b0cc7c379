import { create } from 'zustand';
import type { BlockerText, ByLocale } from '../system-preferences/systemPreferences';

export interface ForceUpgradeInfo {
  miniOSVersion?: string;
  minAndroidVersion?: string;
  minHarmonyVersion?: string;
  /** Texts under "title-" and "message-" with a locale behind it; later entries win. */
  forceUpgrade?: Readonly<Record<string, string>>[];
}

export interface MaintenanceInfo {
  enabled?: boolean;
  /** Times such as "2025-03-07T10:03:00", in the server's zone. */
  startDate?: string;
  endDate?: string;
  messages?: ByLocale<BlockerText>;
}

export interface ImportantNoticeInfo {
  enabled?: boolean;
  messages?: ByLocale<BlockerText & { moreLink?: string }>;
}

interface SystemInfoState {
  forceUpgradeInfo: ForceUpgradeInfo;
  maintenanceInfo: MaintenanceInfo;
  importantNoticeInfo: ImportantNoticeInfo;
  /** Whether the maintenance no longer keeps this page out. */
  bypassMaintenance: boolean;
  getForceUpgradeInfo: () => ForceUpgradeInfo;
  getMaintenanceInfo: () => MaintenanceInfo;
  getImportantNoticeInfo: () => ImportantNoticeInfo;
  getBypassMaintenance: () => boolean;
  setForceUpgradeInfo: (forceUpgradeInfo: ForceUpgradeInfo) => void;
  setMaintenanceInfo: (maintenanceInfo: MaintenanceInfo) => void;
  setImportantNoticeInfo: (importantNoticeInfo: ImportantNoticeInfo) => void;
  setBypassMaintenance: (bypassMaintenance: boolean) => void;
}

/** What the file of system information said last. It concerns the app, so it outlives every session. */
export const useSystemInfoStore = create<SystemInfoState>()((set, get) => ({
  forceUpgradeInfo: {},
  maintenanceInfo: {},
  importantNoticeInfo: { messages: {} },
  bypassMaintenance: false,
  getForceUpgradeInfo: () => get().forceUpgradeInfo,
  getMaintenanceInfo: () => get().maintenanceInfo,
  getImportantNoticeInfo: () => get().importantNoticeInfo,
  getBypassMaintenance: () => get().bypassMaintenance,
  setForceUpgradeInfo: (forceUpgradeInfo) => set({ forceUpgradeInfo }),
  setMaintenanceInfo: (maintenanceInfo) => set({ maintenanceInfo }),
  setImportantNoticeInfo: (importantNoticeInfo) => set({ importantNoticeInfo }),
  setBypassMaintenance: (bypassMaintenance) => set({ bypassMaintenance }),
}));
