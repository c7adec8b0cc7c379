import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { DXA_API_PATHS } from '../api';
import { endEarlierSession } from './endEarlierSession';
import { useAttemptCall } from './useAttemptCall';
import type { LoginCallOptions } from './useLoginCall';

const MANAGER_CALLS: readonly string[] = [DXA_API_PATHS.RM_LOGIN, DXA_API_PATHS.RM_SSO_LOGIN];

/**
 * The call by which somebody logs in: every road passes here. From it alone follows whose session it opens, a client's,
 * a manager's or a tester's.
 */
export function useOpeningCall<ResponseBody, RequestBody>(endpoint: string, options: LoginCallOptions) {
  const { getConfigByKey } = useConfig();
  const { call } = useAttemptCall<ResponseBody, RequestBody>(endpoint, options);

  /** `userId`: who proves himself here. An address, or another site, makes nobody a tester. */
  return async (request: RequestBody, userId?: string) => {
    const response = await call(request, () => {
      endEarlierSession();
      const tester = getConfigByKey(ModuleName.LOGIN, 'testerUsername');
      useTesterModeStore.getState().setTesterMode(Boolean(tester) && userId === tester);
    });
    useDxaLoginStore.getState().setIsRMUser(MANAGER_CALLS.includes(endpoint));
    return response;
  };
}
