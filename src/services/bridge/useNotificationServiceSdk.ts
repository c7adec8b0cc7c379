import { wrapService } from './wrapService';

const notificationServiceSdk = wrapService('notificationService', [
  'startPolling',
  'stopPolling',
  'getRegistrationInfo',
  'setRegistrationInfo',
  'addNotifications',
  'getAllNotifications',
  'getNotificationById',
  'markAsRead',
  'deleteNotifications',
  'trackACMOpenEventByNotificationID',
  'getPushToken',
  'requestNotificationPermission',
]);

export const useNotificationServiceSdk = () => notificationServiceSdk;
