/*
 * Chooses the inbox by where the notices are kept, on the phone or at the service, and draws
 * nothing for another source. Both kinds go through Inbox, which starts the load, reads the
 * notices from the shared store and takes the marking and deleting from its source. They differ in
 * registration: the phone has to be asked for it, while the service's inbox counts as registered.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { useNotificationData } from '@/modules/shared/notifications/useNotificationData';
import { useNotificationStore } from '@/modules/shared/notifications/useNotificationStore';
import { RegistrationSource } from '../../stores/useCommunicationHubStore';
import { NotificationDataSource, useNotificationDataSource } from '../NotificationDataSource';
import { NotificationRoutes } from '../NotificationRoutes';
import { type NoticeSource, useNativeNotices, useServiceNotices } from '../noticeSources';
import { useIsRegistered } from '../registration/useIsRegistered';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { CommonNotificationView } from './CommonNotificationView';
import { useInboxNotificationAvailability } from './useInboxNotificationAvailability';

interface InboxProps {
  source: NoticeSource;
  /** Undefined while the phone is being asked. */
  isRegistered: boolean | undefined;
  managePath: string;
  onTurnOn?: () => void;
}

function Inbox({ source, isRegistered, managePath, onTurnOn }: InboxProps) {
  const { openPage } = useNotificationNavigation();
  const { isLoading, hasFailed, fetchNotifications, showNotification } = useNotificationData();
  const notifications = useNotificationStore((store) => store.notifications);
  // Tells the time before the first request from an empty result; without it the message of an
  // empty inbox could flash up before the load begins.
  const [hasAsked, setAsked] = useState(false);

  // As an effect event it may stay out of the dependencies, so the load starts on mounting and not
  // again whenever fetchNotifications changes.
  const ask = useEffectEvent(() => {
    void fetchNotifications();
    setAsked(true);
  });
  useEffect(() => ask(), []);

  if (!showNotification) return null;
  // An unknown registration counts as loading, so the false passed in its place does not show as
  // notifications turned off. Notices already in the store stay in view during a reload.
  return (
    <CommonNotificationView
      isRegistered={isRegistered ?? false}
      isLoading={isRegistered === undefined || ((isLoading || !hasAsked) && notifications.length === 0)}
      hasFailed={hasFailed}
      notificationList={notifications}
      onRetry={fetchNotifications}
      onMarkAsRead={source.onMarkAsRead}
      onDelete={source.onDelete}
      onTurnOn={onTurnOn}
      onManageAlert={() => openPage(managePath)}
    />
  );
}

function NativeNotificationInbox() {
  const { openPage } = useNotificationNavigation();
  const { isRegistered } = useIsRegistered();
  const { inboxNotificationAvailable, showInboxNotificationDisableDialog } =
    useInboxNotificationAvailability();
  const register = () =>
    openPage(NotificationRoutes.REGISTRATION_INTRODUCTION, { source: RegistrationSource.NOTIFICATION_HOME });
  // Turning on leads to the registration only while inbox notifications are available; otherwise
  // the same button brings up a dialog.
  return (
    <Inbox
      source={useNativeNotices()}
      isRegistered={isRegistered}
      managePath={NotificationRoutes.MANAGE}
      onTurnOn={inboxNotificationAvailable ? register : showInboxNotificationDisableDialog}
    />
  );
}

function ServerNotificationInbox() {
  return <Inbox source={useServiceNotices()} isRegistered managePath={NotificationRoutes.MANAGE_SETTING} />;
}

/** The notification tab of the communication hub. The private bank's notices have a page of their own. */
export const NotificationInboxRouter = memo(function NotificationInboxRouter() {
  // The choice is made between components, so the hooks that ask the phone run only when the phone
  // is the source.
  const source = useNotificationDataSource();
  if (source === NotificationDataSource.NATIVE) return <NativeNotificationInbox />;
  return source === NotificationDataSource.SERVICE ? <ServerNotificationInbox /> : null;
});
