/*
 * Lays out a full page with the list of notices and, on a wide screen, a panel beside it for the
 * opened one. The server's records are the common source: the list is drawn from local copies of
 * them, while marking and deleting turn the chosen ids back into records before
 * useUpdateNotification gets them. useOpenedNotice decides what a press on an item leads to and
 * which record the panel shows.
 */
import { useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useLocation, useNavigate, useSearchParams } from 'react-router';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktopWidth } from '@/design-system/responsive/useIsDesktopWidth';
import { EnvelopeOpen } from '@/icons/EnvelopeOpen';
import { SidebarBackButton } from '@/modules/shared/frame/SidebarBackButton';
import formPage from '../../common/ServicingFormPage.module.css';
import { useIsRmUser } from '../../common/useIsRmUser';
import { useCommunicationHubStore } from '../../stores/useCommunicationHubStore';
import { NotificationRoutes } from '../NotificationRoutes';
import { fetchNoticePages } from '../noticePages';
import { getServerNotificationId, toLocalNotification } from '../serverNotification';
import { fetchNoticeSanitizer } from '../text/NoticeText';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { useRememberModuleRoot } from '../useRememberModuleRoot';
import { useRetrieveNotification } from '../useRetrieveNotification';
import { useUpdateNotification } from '../useUpdateNotification';
import { CommonHubView } from './CommonHubView';
import { NoticePanel } from './NoticePanel';
import styles from './NotificationHubPreview.module.css';
import { useHubAddress, useOpenedNotice } from './useOpenedNotice';

/** The page behind the bell. */
export function NotificationHubPreview() {
  const title = useTranslation().t('pages.notification.notificationDetail.title');
  const navigate = useNavigate();
  const { openPage } = useNotificationNavigation();
  const getHubAddress = useHubAddress();
  const isWide = useIsDesktopWidth();
  const isRMUser = useIsRmUser();
  const { state } = useLocation();
  // The query wins over the router's state; an empty "from" in the query falls through to the
  // state as well.
  useRememberModuleRoot(useSearchParams()[0].get('from') || state?.from);
  // Both loads start before a notice is pressed. The notice pages are fetched on a narrow screen
  // only, because a wide one shows the notice in the panel.
  useEffect(() => {
    void fetchNoticeSanitizer();
    if (!isWide) fetchNoticePages();
  }, [isWide]);

  const {
    notificationItems: records,
    isLoading,
    hasFailed,
    refetchNotifications,
  } = useRetrieveNotification();
  const { markAsRead, deleteNotifications } = useUpdateNotification();
  const { opened, open, close } = useOpenedNotice(records, isLoading);
  // Kept between renders, so the list gets a new array only when the records change.
  const notificationList = useMemo(() => records.map(toLocalNotification), [records]);
  // Also the key of the panel, so another notice gets a newly built NoticePanel and inherits no
  // state from the former one.
  const openedId = opened && getServerNotificationId(opened);

  // The result follows the order of the records, not of the ids, and an id without a record is
  // dropped: for records 1, 2, 3 and the ids "3", "1", "8" it is 1 and 3.
  const getRecords = (ids: readonly string[]) => {
    const wanted = new Set(ids);
    return records.filter((record) => wanted.has(getServerNotificationId(record)));
  };

  // The store is read at the press, so the root is the latest one remembered and not the one of
  // the last render.
  const leave = () => {
    const { setActiveTopic, moduleRootFrom } = useCommunicationHubStore.getState();
    setActiveTopic();
    openPage(moduleRootFrom);
  };

  // The list is told of loading only while there are no records, so a reload leaves the present
  // notices in view.
  return (
    <PageLayout variant="gradient" enableBottomSafeArea={false}>
      <div className={styles.page}>
        <header className={formPage.header}>
          <SidebarBackButton label={title} onClick={leave} />
          <h1 className={formPage.barTitle}>{title}</h1>
        </header>
        <div className={styles.card}>
          <div className={styles.listPanel}>
            <CommonHubView
              isRegistered
              defaultExpanded
              isRMUser={isRMUser}
              isLoading={isLoading && records.length === 0}
              hasFailed={hasFailed}
              notificationList={notificationList}
              activeNotificationId={openedId}
              onItemClick={open}
              onRetry={refetchNotifications}
              onMarkAsRead={(ids) => markAsRead(getRecords(ids))}
              onDelete={(ids) => deleteNotifications(getRecords(ids))}
              onManageNotifications={() =>
                navigate(NotificationRoutes.MANAGE, { state: { from: getHubAddress() } })
              }
            />
          </div>
          {isWide && (
            <div className={styles.detailPanel} data-testid="detail-panel">
              {opened ? (
                <NoticePanel key={openedId} record={opened} onClose={close} />
              ) : (
                <EnvelopeOpen
                  className={styles.nothingOpen}
                  width={72}
                  height={72}
                  strokeWidth={0.4}
                  color="var(--zv-blue-light3)"
                  aria-hidden
                />
              )}
            </div>
          )}
        </div>
      </div>
    </PageLayout>
  );
}
