import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import type { MaintenanceRecord } from '@/services/navigation/useMaintenanceStore';
import { useModuleMaintenance } from '@/services/navigation/useModuleMaintenance';
import { BASE_PATH, SHARED_API_PATHS } from '../api';

interface ModularMaintenanceResponse {
  modularMaintenanceList?: MaintenanceRecord[] | null;
}

/** Learns which features are closed for maintenance. */
export function useModularMaintenance() {
  const { getPath } = useApiPath();
  const { isConfigEnabled } = useConfig();
  const { setMaintenanceList } = useModuleMaintenance();
  const { mutateAsync } = useRestPost<ModularMaintenanceResponse | undefined, object>({
    endpoint: getPath(BASE_PATH.SECURITY, SHARED_API_PATHS.MODULAR_MAINTENANCE),
  });

  /** Never rejects: without the list the landing goes on as if nothing were closed. */
  const fetchModularMaintenanceList = async (): Promise<void> => {
    if (!isConfigEnabled(ModuleName.LOGIN, 'enableModularMaintenance')) return;
    try {
      const records = (await mutateAsync({})).data.data?.modularMaintenanceList ?? [];
      if (records.length === 0) return;
      setMaintenanceList(Object.fromEntries(records.map((record) => [record.featureEndpoint, record])));
    } catch {
      // The application's own handlers have seen the failure.
    }
  };

  return { fetchModularMaintenanceList };
}
