import { memo, useEffect, useEffectEvent, useMemo } from 'react';
import { useSearchParams } from 'react-router';
import type { ServerNotification } from '../../records/notificationRecords';
import { useNotificationDataSource } from '../NotificationDataSource';
import { NotificationRoutes } from '../NotificationRoutes';
import { type NoticeSource, useNativeNotices, useServiceNotices } from '../noticeSources';
import { toLocalNotification } from '../serverNotification';
import { HubTopic } from '../topics';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { useUpdateNotification } from '../useUpdateNotification';
import { CommonNotificationDetail } from './CommonNotificationDetail';
import { useInboxNotice } from './useInboxNotice';
import { useLeaveWhenEmpty } from './useLeaveWhenEmpty';
import { type NotificationDetail, useNotificationDetail } from './useNotificationDetail';

const PAGES_OF_THEIR_OWN = new Map<string | undefined, string>([
  [HubTopic.TRADE_IDEAS, NotificationRoutes.TRADE_IDEAS],
  [HubTopic.MARKET_INSIGHTS, NotificationRoutes.MARKET_INSIGHTS_DETAIL],
  ['MarketInsights', NotificationRoutes.MARKET_INSIGHTS_DETAIL],
]);

function InboxNotificationDetail({ source }: { source: NoticeSource }) {
  const { goBack, openPage } = useNotificationNavigation();
  const { isLoading, notice } = useInboxNotice(source, goBack);
  const ownPage = PAGES_OF_THEIR_OWN.get(notice?.topic);

  useEffect(() => {
    if (notice && ownPage) openPage(ownPage, { notificationId: notice.id }, { replace: true });
  }, [notice, ownPage, openPage]);

  return <CommonNotificationDetail isLoading={isLoading || Boolean(ownPage)} notification={notice} />;
}

const NativeNotificationDetail = () => <InboxNotificationDetail source={useNativeNotices()} />;
const ServerNotificationDetail = () => <InboxNotificationDetail source={useServiceNotices()} />;

const toReadRecord = (detail: NotificationDetail): ServerNotification => ({
  notificationId: detail.notificationId,
  guid: '',
  category: detail.category,
  notificationSubject: detail.subject,
  notificationDesc: detail.body,
  notificationDate: detail.date,
  status: 'READ',
});

function HubNotificationDetail() {
  const id = Number.parseInt(useSearchParams()[0].get('notificationId') ?? '', 10);
  const { isLoading, detail } = useNotificationDetail(Number.isNaN(id) ? null : id);
  const record = useMemo(() => detail && toReadRecord(detail), [detail]);
  useLeaveWhenEmpty(!isLoading && !record, useNotificationNavigation().goBack);

  const mark = useEffectEvent(useUpdateNotification().markAsOpened);
  useEffect(() => {
    if (record) mark(record);
  }, [record]);

  return (
    <CommonNotificationDetail isLoading={isLoading} notification={record && toLocalNotification(record)} />
  );
}

const VIEWS = {
  NATIVE: NativeNotificationDetail,
  SERVICE: ServerNotificationDetail,
  NOTIFICATION_HUB: HubNotificationDetail,
};

/** The page of a notice whose topic has none of its own. */
export const NotificationDetailRouter = memo(function NotificationDetailRouter() {
  const source = useNotificationDataSource();
  const View = source && VIEWS[source];
  return View ? <View /> : null;
});
