import { useEffect, useEffectEvent, useState } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useServicingCall } from '../common/useServicingCall';
import type { RetrieveNotificationResponse } from '../records/notificationRecords';
import { serverNotificationRequest, useServerNotificationStore } from '../stores/useServerNotificationStore';

/** Keeps the list, and tells the bell how many notices are unread. */
export function storeNotifications({
  notification,
  totalCount,
  unReadCount,
}: RetrieveNotificationResponse): void {
  useServerNotificationStore.setState({
    notificationItems: notification ?? [],
    totalCount: totalCount ?? 0,
    unReadCount: unReadCount ?? 0,
  });
  useDxaLoginStore.getState().setUnreadNotificationCount({ notificationCount: unReadCount ?? 0 });
}

/** Of overlapping loads only the newest counts. A failure leaves the list as it was. */
export function useRefetchNotifications() {
  const { call } = useServicingCall<RetrieveNotificationResponse, { category: string }>(
    SERVICING_BASE_PATH.NOTIFICATION,
    SERVICING_API_PATHS.RETRIEVE_NOTIFICATION,
  );
  return async (): Promise<void> => {
    const isWanted = serverNotificationRequest.begin();
    useServerNotificationStore.setState({ status: 'loading' });
    const result = await call({ category: 'ALL' });
    if (!isWanted()) return;
    if (result.isAccepted) storeNotifications(result.body ?? {});
    useServerNotificationStore.setState({ status: result.isAccepted ? 'loaded' : 'failed' });
  };
}

/** The bell's list, which every page that needs it loads anew. Until then it is what an earlier page has left. */
export function useRetrieveNotification() {
  const { status, ...list } = useServerNotificationStore();
  const refetchNotifications = useRefetchNotifications();
  const [hasAsked, setAsked] = useState(false);

  const ask = useEffectEvent(() => {
    void refetchNotifications();
    setAsked(true);
  });
  useEffect(() => ask(), []);

  const isLoading = !hasAsked || status === 'loading';
  return { ...list, isLoading, hasFailed: !isLoading && status === 'failed', refetchNotifications };
}
