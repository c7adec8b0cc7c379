import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useServicingCall } from '../common/useServicingCall';
import type { ServerNotification, UpdateNotificationRequest } from '../records/notificationRecords';
import { useServerNotificationStore } from '../stores/useServerNotificationStore';
import { applyUpdate, isRecordUnread } from './serverNotification';
import { storeNotifications, useRefetchNotifications } from './useRetrieveNotification';

/** So that the list and the bell are true at once, and also when the next load fails. */
function showUpdate(update: UpdateNotificationRequest): void {
  const { notificationItems: before, totalCount, unReadCount } = useServerNotificationStore.getState();
  if (before.length === 0) return;
  const after = applyUpdate(before, update);
  storeNotifications({
    notification: after,
    totalCount: totalCount - before.length + after.length,
    unReadCount: unReadCount - before.filter(isRecordUnread).length + after.filter(isRecordUnread).length,
  });
}

/** Changes notices at the back end, and then loads the list again. A failure is logged and rejects. */
export function useUpdateNotification() {
  const refetchNotifications = useRefetchNotifications();
  const { call } = useServicingCall<{ message?: string }, UpdateNotificationRequest>(
    SERVICING_BASE_PATH.NOTIFICATION,
    SERVICING_API_PATHS.UPDATE_NOTIFICATION,
  );

  const update = async (request: UpdateNotificationRequest): Promise<void> => {
    if (request.updateNotificationData.length === 0) return;
    const result = await call(request);
    if (!result.isAccepted) throw result.error;
    console.info('[/updateNotification] response:', result.body?.message);
    showUpdate(request);
    void refetchNotifications();
  };

  const markAsRead = (records: readonly ServerNotification[]) =>
    update({ statusEvent: 'UPDATE', updateNotificationData: records });

  return {
    markAsRead,
    deleteNotifications: (records: readonly ServerNotification[]) =>
      update({ statusEvent: 'DELETE', updateNotificationData: records }),
    /** For a notice that the client is reading: a failure must not disturb him. */
    markAsOpened: (record: ServerNotification): void => void markAsRead([record]).catch(() => {}),
  };
}
