import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import type { ZvKeyConfig } from './records';
import { useZvKeyStore } from './useZvKeyStore';

/** Binds this phone to the account, wherever `ZvKeyRegister` is mounted. */
export function useZvKey() {
  const { getPath } = useApiPath();
  const { mutateAsync } = useRestPost<ZvKeyConfig>({
    endpoint: getPath(BASE_PATH.REGISTRATION, SHARED_API_PATHS.ZV_KEY_STATUS),
  });

  return {
    /** What the client still has to do. */
    getZvKeyStatus: async (): Promise<ZvKeyConfig> => (await mutateAsync()).data.data,
    /** Leads the client through the steps. Fails when he, or something else, ends them early. */
    doZvKeyRegister: (config: ZvKeyConfig): Promise<void> =>
      new Promise((resolve, reject) => useZvKeyStore.getState().open(config, resolve, reject)),
  };
}
