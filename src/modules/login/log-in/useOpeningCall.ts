import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
import { endEarlierSession } from './endEarlierSession';
import { useAttemptCall } from './useAttemptCall';
import type { LoginCallOptions } from './useLoginCall';

/**
 * The call by which somebody logs in: every road passes here. It inherits nothing of an earlier session, and settles
 * whether this one is a tester's, which it stays to its end.
 */
export function useOpeningCall<ResponseBody, RequestBody>(endpoint: string, options: LoginCallOptions) {
  const { getConfigByKey } = useConfig();
  const { call } = useAttemptCall<ResponseBody, RequestBody>(endpoint, options);

  /** `userId`: who proves himself here. An address, or another site, makes nobody a tester. */
  return (request: RequestBody, userId?: string) => {
    endEarlierSession();
    const tester = getConfigByKey(ModuleName.LOGIN, 'testerUsername');
    useTesterModeStore.getState().setTesterMode(Boolean(tester) && userId === tester);
    return call(request);
  };
}
