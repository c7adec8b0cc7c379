import type { UnreadNotificationCount } from '@/modules/shared/log-in/clientRecords';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ModuleName } from '@/services/configuration/moduleName';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useReportLog } from '@/services/reporting/useReportLog';
import { DXA_API_PATHS } from '../api';

export function useDxaUnreadNotificationCount() {
  const { reportLog } = useReportLog(ModuleName.LOGIN);
  const { mutateAsync } = useDxaMutation<UnreadNotificationCount, object>({
    endpoint: DXA_API_PATHS.NOTIFICATION_COUNT,
  });

  /** Never rejects: the bell then shows no number. */
  const fetchUnreadNotificationCount = async (): Promise<void> => {
    try {
      const { responseBody } = (await mutateAsync({})).data.data;
      useDxaLoginStore.getState().setUnreadNotificationCount(responseBody ?? null);
      reportLog('Fetch unread notification count after login - onSuccess response');
    } catch {
      reportLog('Fetch unread notification count after login - Failed');
    }
  };

  return { fetchUnreadNotificationCount };
}
