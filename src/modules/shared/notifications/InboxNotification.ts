import { type LocalNotification, NotificationReadStatus } from '@/services/bridge/records';

/** A notification as the screens show it, whether the back end or the phone keeps it. */
export interface InboxNotification extends Omit<LocalNotification, 'timestamp'> {
  isRead: boolean;
  /** Milliseconds since the epoch, as a number or its text. */
  timestamp: string | number;
  linkInfo?: unknown;
  routeInfo?: unknown;
  /** JSON text with, among others, the label and link of a call to action. */
  payload?: string;
}

/** A notification as the inbox service sends it. */
export interface InboxMessage {
  'notification-id': string;
  notificationStatus?: NotificationReadStatus;
  topic: string;
  timestamp: string | number;
  title: string;
  'cipher-text': string;
  'link-info'?: unknown;
  'route-info'?: unknown;
  payload?: string;
}

export function readInboxMessage(message: InboxMessage): InboxNotification {
  const status = message.notificationStatus ?? NotificationReadStatus.UNREAD;
  return {
    id: message['notification-id'],
    status,
    isRead: status === NotificationReadStatus.READ,
    topic: message.topic,
    timestamp: message.timestamp,
    subject: message.title,
    description: message['cipher-text'],
    linkInfo: message['link-info'],
    routeInfo: message['route-info'],
    payload: message.payload,
  };
}

export function readLocalNotification(notification: LocalNotification): InboxNotification {
  return { ...notification, isRead: notification.status === NotificationReadStatus.READ };
}

/** Sorts the list in place, newest first. */
export function sortNotificationsByTimeDesc<Item extends Pick<InboxNotification, 'timestamp'>>(list: Item[]) {
  return list.sort((a, b) => Number(b.timestamp) - Number(a.timestamp));
}
