/*
 * Loads the client's notifications into the shared store and tells the caller how that went. The
 * configuration picks the bank's inbox or the phone's own list; the result, or an empty list after
 * a failure, goes to the store, from which the loading, failure and unread flags are read. Nothing
 * loads on mount: the caller starts the first load, and a remote notification starts another.
 */
import { NotificationReadStatus } from '@/services/bridge/records';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { describeFailure } from '@/services/logging/describeFailure';
import {
  type InboxNotification,
  readLocalNotification,
  sortNotificationsByTimeDesc,
} from './InboxNotification';
import { useInboxService } from './useInboxService';
import { useNotificationOffer } from './useNotificationOffer';
import { notificationsRequest, useNotificationStore } from './useNotificationStore';

/** The client's notifications, from the bank or from the phone as the market has it. */
export function useNotificationData() {
  const loadStatus = useNotificationStore((store) => store.status);
  const { getConfigByKey } = useConfig();
  const { getInboxMessages } = useInboxService();
  const { getRegistrationInfo, getAllNotifications } = useNotificationServiceSdk();
  const { setNotifications } = useNotificationStore.getState();
  // The selector gives a boolean, so a changed list alone renders the component again only when
  // the answer flips.
  const hasUnreadNotification = useNotificationStore(({ notifications }) =>
    notifications.some(({ status }) => status === NotificationReadStatus.UNREAD),
  );
  const showNotification = useNotificationOffer().isNotificationOffered();

  // A failure here is logged and counts as not registered, so the load ends as 'loaded' with an
  // empty list, while a failure of getAllNotifications ends as 'failed'.
  const isPhoneRegistered = async (): Promise<boolean> => {
    try {
      return (await getRegistrationInfo()).isRegistered;
    } catch (error) {
      console.error('[SDK Error] NotificationService SDK Error', describeFailure(error));
      return false;
    }
  };

  const readPhone = async (): Promise<InboxNotification[]> => {
    if (!(await isPhoneRegistered())) return [];
    return sortNotificationsByTimeDesc(((await getAllNotifications()) ?? []).map(readLocalNotification));
  };

  const fetchNotifications = async (): Promise<void> => {
    if (!showNotification) return;
    const isAtBank = getConfigByKey(ModuleName.SERVICING, 'notificationDataSource') === 'SERVICE';
    // Begun before the wait and asked after it, on success and on failure: an answer no longer
    // wanted touches neither the list nor the status.
    const isWanted = notificationsRequest.begin();
    useNotificationStore.setState({ status: 'loading' });
    try {
      const notifications = await (isAtBank ? getInboxMessages() : readPhone());
      if (isWanted()) setNotifications(notifications);
    } catch (error) {
      if (!isWanted()) return;
      console.error('Notifications not loaded:', describeFailure(error));
      useNotificationStore.setState({ notifications: [], status: 'failed' });
    }
  };

  useSubscribeEvent({ eventType: AppEvent.RemoteNotificationReceived, listener: fetchNotifications });

  return {
    isLoading: loadStatus === 'loading',
    hasFailed: loadStatus === 'failed',
    fetchNotifications,
    hasUnreadNotification,
    showNotification,
  };
}
