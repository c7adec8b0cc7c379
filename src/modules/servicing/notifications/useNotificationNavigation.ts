import { useMemo } from 'react';
import { useNavigate } from 'react-router';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { ModuleName } from '@/services/configuration/moduleName';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { type NavigationOptions, useRouterDirection } from '@/services/navigation/useRouterDirection';
import { getDetailTarget } from './detailTarget';
import { NotificationDataSource, useNotificationDataSource } from './NotificationDataSource';
import { NotificationRoutes } from './NotificationRoutes';
import type { TransactionKey } from './payloads';

const RETURNING = { preserveTab: true, transitionDirection: TransitionDirection.Pop };

/** The ways between the notification screens. The record stays the same while the page does. */
export function useNotificationNavigation() {
  const { goto, back } = useRouterDirection(useNavigate());
  const source = useNotificationDataSource();
  return useMemo(() => {
    const isAtBell = !source || source === NotificationDataSource.NOTIFICATION_HUB;
    const list = isAtBell ? NotificationRoutes.HUB : NotificationRoutes.INBOX;
    const openPage = (pathname: string, search?: Record<string, string>, options?: NavigationOptions) =>
      goto({ pathname, search, module: ModuleName.SERVICING }, options);
    return {
      openPage,
      goBack: () => back(),
      navigateToDetail: (item: InboxNotification, transaction?: TransactionKey) => {
        const { pathname, search } = getDetailTarget(item, transaction);
        openPage(pathname, search);
      },
      /** To the list that holds the client's notices, on the tab that he left. */
      returnToList: () => openPage(list, undefined, { state: RETURNING }),
      /** The same from a page that is not worth coming back to. */
      leaveForList: () => openPage(list, undefined, { state: RETURNING, replace: true }),
    };
  }, [goto, back, source]);
}
