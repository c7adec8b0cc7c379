/*
 * Fetches the file of system information, stores its parts and tells whether an upgrade or a
 * maintenance keeps the client out. An answer up to a minute old is used again; otherwise the file
 * is requested. The answer must be stored before it is judged, since the maintenance check reads
 * the store and not the answer. When no usable answer comes, the client is let in.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { AxiosResponse } from 'axios';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useAssetQuery } from '@/services/http/useAssetQuery';
import { isFields } from '@/services/unknownValues';
import { SHARED_API_PATHS } from '../api';
import { useBlockerDialogs } from '../system-preferences/useBlockerDialogs';
import { useLegacyForceUpgrade } from './useLegacyForceUpgrade';
import { useLegacyMaintenance } from './useLegacyMaintenance';
import {
  type ForceUpgradeInfo,
  type ImportantNoticeInfo,
  type MaintenanceInfo,
  useSystemInfoStore,
} from './useSystemInfoStore';

interface SystemInfoFile extends ForceUpgradeInfo {
  maintenanceMode?: MaintenanceInfo;
  importantNotice?: ImportantNoticeInfo;
}

const CACHE_KEY = SHARED_API_PATHS.SYSTEM_INFO_PATH;
const FRESH_FOR = 60_000;
const KEPT_FOR = 120_000;

/** Whether the file of system information lets this client in, in the markets that have such a file. */
export function useSystemInfo() {
  const queryClient = useQueryClient();
  const { isConfigEnabled } = useConfig();
  const { hideMaintenanceDialog } = useBlockerDialogs();
  const { shouldShowForceUpgrade, showForceUpgradeDialog } = useLegacyForceUpgrade();
  const { shouldShowMaintenance, showMaintenanceDialog } = useLegacyMaintenance();
  const { refetch } = useAssetQuery<SystemInfoFile>(
    { endpoint: SHARED_API_PATHS.SYSTEM_INFO_PATH, cacheKey: CACHE_KEY },
    { staleTime: FRESH_FOR, cacheTime: KEPT_FOR },
  );

  const readFile = async (): Promise<AxiosResponse<SystemInfoFile> | undefined> => {
    // Calling refetch sends a request even while the data is fresh, so the age is checked here
    // first: after 59 seconds the cached answer serves, after 61 it does not.
    const cached = queryClient.getQueryState<AxiosResponse<SystemInfoFile>>([CACHE_KEY]);
    if (cached?.status === 'success' && Date.now() - cached.dataUpdatedAt <= FRESH_FOR) return cached.data;
    // With cancelRefetch off, a check made during a running request waits for that one instead of
    // starting another.
    const { data, isSuccess } = await refetch({ cancelRefetch: false });
    // After a failed refetch the query may still hold the data of an earlier success, so the data
    // counts only together with isSuccess.
    return isSuccess ? data : undefined;
  };

  const check = async (): Promise<boolean> => {
    const answer = await readFile();
    if (!answer || !isFields(answer.data)) return false;

    store(answer.data);
    const mustUpgrade = shouldShowForceUpgrade();
    if (mustUpgrade) showForceUpgradeDialog();
    // The header belongs to the answer, so with a cached one this time can lag by up to a minute.
    const isClosed = shouldShowMaintenance(answer.headers.date);
    // The dialog first asks the phone about the offline PIN; the result of the check does not wait
    // for that.
    if (isClosed) void showMaintenanceDialog();
    else hideMaintenanceDialog();
    return mustUpgrade || isClosed;
  };

  return {
    /** True when the client must not log in; a dialog then says why. Never rejects. */
    fetchDataAndDisplaySystemBlockers: async (): Promise<boolean> => {
      if (!isConfigEnabled(ModuleName.COMMON, 'legacySystemInfoEnabled')) return false;
      return check().catch(() => false);
    },
  };
}

function store({ maintenanceMode, importantNotice, ...file }: SystemInfoFile): void {
  const { setForceUpgradeInfo, setMaintenanceInfo, setImportantNoticeInfo } = useSystemInfoStore.getState();
  const { minAndroidVersion, miniOSVersion, minHarmonyVersion, forceUpgrade } = file;
  setForceUpgradeInfo({ minAndroidVersion, miniOSVersion, minHarmonyVersion, forceUpgrade });
  // A part that is missing from the file is stored as empty, so that a maintenance announced
  // earlier does not live on.
  setMaintenanceInfo(maintenanceMode ?? {});
  setImportantNoticeInfo(importantNotice ?? {});
}
