import { BASE_PATH } from '@/modules/shared/api';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { SERVICING_API_PATHS } from '../api';

export interface ZvKeyStatus {
  /** The key is set up on this phone. */
  softTokenFlag?: boolean;
  /** Biometrics stand in for its PIN. */
  fidoFlag?: boolean;
  /** This phone receives the requests to verify transactions. */
  active?: boolean;
  /** The key can be set up without the check of the network. */
  isEnableEATM?: boolean;
}

export function useZvKeyStatus() {
  const { getPath } = useApiPath();
  const status = useRestPost<ZvKeyStatus | undefined, object>({
    endpoint: getPath(BASE_PATH.SECURITY, SERVICING_API_PATHS.GET_ZV_KEY_STATUS),
  });
  const activation = useRestPost<unknown, { deviceId: string }>({
    endpoint: getPath(BASE_PATH.SECURITY, SERVICING_API_PATHS.SET_ACTIVE_DEVICE),
  });
  return {
    isLoading: status.isLoading || activation.isLoading,
    fetchZvKeyStatus: async (): Promise<ZvKeyStatus | null> =>
      (await status.mutateAsync({})).data.data ?? null,
    setActiveDevice: async (body: { deviceId: string }): Promise<void> => {
      await activation.mutateAsync(body);
    },
  };
}
