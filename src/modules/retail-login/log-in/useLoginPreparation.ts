import { useAnonymousDeviceBinding } from '@/modules/shared/device/useAnonymousDeviceBinding';
import { useSystemInfo } from '@/modules/shared/system-info/useSystemInfo';
import type { WithLoginForm } from '../form/useFormInstance';
import { blocked } from './records';
import { useInitLogin } from './useInitLogin';

/** What a phone does before it posts a log-in of any kind. */
export function useLoginPreparation({ loginForm }: WithLoginForm) {
  const { fetchDataAndDisplaySystemBlockers } = useSystemInfo();
  const { getAnonymousDeviceToken } = useAnonymousDeviceBinding();
  const { executeInitLogin } = useInitLogin({ loginForm });

  return async (profiling: Promise<void>): Promise<void> => {
    const [isBlocked] = await Promise.all([fetchDataAndDisplaySystemBlockers(), profiling]);
    if (isBlocked) throw blocked();
    await getAnonymousDeviceToken();
    await executeInitLogin();
  };
}
