import { BASE_PATH } from '@/modules/shared/api';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure } from '@/services/logging/describeFailure';
import { SERVICING_API_PATHS } from '../api';
import type { Service } from '../stores/serviceRecords';
import { systemDataRequest, useServicingStore } from '../stores/useServicingStore';
import { defaultServicingData } from './defaultServicingData';

const { GET_SYSTEM_SETTINGS } = SERVICING_API_PATHS;

/** The groups of the landing and of the settings pages. */
export function useSystemSettings() {
  const { isConfigEnabled } = useConfig();
  const { getPath } = useApiPath();
  const { systemData, systemLoaded, systemFailed, setSystemData, setSystemLoaded, setSystemFailed } =
    useServicingStore();
  const { mutateAsync, isLoading } = useRestPost<{ services?: Service[] } | null, object>({
    endpoint: getPath(BASE_PATH.COMMON_PREFERENCE, GET_SYSTEM_SETTINGS),
  });

  const keep = (services: readonly Service[] | undefined) => {
    if (services) setSystemData(services);
    setSystemLoaded(true);
  };

  /** Never rejects. Groups that are there stay, whatever becomes of it. */
  const getSystemSettings = async (body: object = {}): Promise<void> => {
    if (!isConfigEnabled(ModuleName.SERVICING, 'enableFetchServicingSettings'))
      return keep(defaultServicingData);
    const isWanted = systemDataRequest.begin();
    setSystemFailed(false);
    try {
      const { data } = (await mutateAsync(body)).data;
      if (isWanted()) keep(data?.services);
    } catch (error) {
      if (!isWanted()) return;
      console.error(`[REST API Error]: ${GET_SYSTEM_SETTINGS}`, describeFailure(error));
      setSystemFailed(true);
    }
  };

  return { isLoading, getSystemSettings, systemLoaded, systemFailed, systemData };
}
