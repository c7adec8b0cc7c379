import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { NotificationReadStatus } from '@/services/bridge/records';
import type { ServerNotification, UpdateNotificationRequest } from '../records/notificationRecords';
import type { TransactionKey } from './payloads';
import { getTopic, HubTopic } from './topics';

export function getServerNotificationId({ notificationId, guid }: ServerNotification): string {
  return String(notificationId ?? guid ?? '');
}

export const isRecordUnread = ({ status }: ServerNotification): boolean => status?.toUpperCase() === 'UNREAD';

export function toLocalNotification(record: ServerNotification): InboxNotification {
  const topic = getTopic(record.category);
  const isRead = !isRecordUnread(record);
  return {
    id: getServerNotificationId(record),
    topic,
    subject: record.notificationSubject ?? '',
    description: record.notificationDesc ?? '',
    timestamp: record.notificationDate ?? '',
    status: isRead ? NotificationReadStatus.READ : NotificationReadStatus.UNREAD,
    isRead,
    payload: record.payload || createPayload(record, topic),
  };
}

/** What the detail page needs to ask for the notice. */
function createPayload({ notificationId: id, categorySubType }: ServerNotification, topic: string) {
  if (id === undefined) return undefined;
  return topic === HubTopic.TRANSACTIONS ? JSON.stringify({ id, sub: categorySubType }) : `${id}`;
}

/** The list as it is once the back end has made the change. */
export function applyUpdate(
  list: readonly ServerNotification[],
  { statusEvent, updateNotificationData }: UpdateNotificationRequest,
): ServerNotification[] {
  const ids = new Set(updateNotificationData.map(getServerNotificationId));
  return list.flatMap((record) => {
    if (!ids.has(getServerNotificationId(record))) return [record];
    return statusEvent === 'DELETE' ? [] : [{ ...record, status: 'READ' }];
  });
}

export const findRecord = (list: readonly ServerNotification[], id: string | undefined) =>
  list.find((record) => getServerNotificationId(record) === id);

/** From the record, since a payload of the notice's own holds neither. */
export function getTransactionKey({ notificationId, categorySubType }: ServerNotification): TransactionKey {
  return { dxaNumericId: String(notificationId ?? 0), categorySubType: categorySubType ?? '' };
}
