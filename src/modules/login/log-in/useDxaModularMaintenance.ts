import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { useModuleMaintenance } from '@/services/navigation/useModuleMaintenance';
import { DXA_API_PATHS, DXA_BASE_PATH, type ModularMaintenanceResponse } from '../api';

/** Learns which features are closed for maintenance. */
export function useDxaModularMaintenance() {
  const { getPath } = useApiPath();
  const { isConfigEnabled } = useConfig();
  const { setMaintenanceList } = useModuleMaintenance();
  const { mutateAsync } = useRestPost<ModularMaintenanceResponse | undefined, object>({
    endpoint: getPath(DXA_BASE_PATH.SECURITY, DXA_API_PATHS.MODULAR_MAINTENANCE),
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
