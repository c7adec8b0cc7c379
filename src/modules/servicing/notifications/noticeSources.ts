import {
  type InboxNotification,
  readLocalNotification,
} from '@/modules/shared/notifications/InboxNotification';
import { useInboxService } from '@/modules/shared/notifications/useInboxService';
import { useNotificationData } from '@/modules/shared/notifications/useNotificationData';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import type { NotificationChanges } from './list/useNotificationEditing';

/** Where the inbox's notices are kept. A change settles when the inbox has been loaded again. */
export interface NoticeSource extends NotificationChanges {
  find: (id: string) => Promise<InboxNotification | null>;
}

type Change = (ids: string[]) => Promise<unknown>;

function useSource(find: NoticeSource['find'], markAsRead: Change, remove: Change): NoticeSource {
  const { fetchNotifications } = useNotificationData();
  const thenFetch = (change: Change) => async (ids: readonly string[]) => {
    await untilSessionEnds(change([...ids]));
    await fetchNotifications();
  };
  return { find, onMarkAsRead: thenFetch(markAsRead), onDelete: thenFetch(remove) };
}

export function useNativeNotices(): NoticeSource {
  const { getNotificationById, markAsRead, deleteNotifications } = useNotificationServiceSdk();
  const find = async (id: string) => {
    const found = await getNotificationById(id);
    return found ? readLocalNotification(found) : null;
  };
  return useSource(find, markAsRead, deleteNotifications);
}

export function useServiceNotices(): NoticeSource {
  const { getInboxMessageDetail, markInboxMessagesAsRead, deleteInboxMessages } = useInboxService();
  return useSource(getInboxMessageDetail, markInboxMessagesAsRead, deleteInboxMessages);
}
