/*
 * Picks the view of a transaction notice by the source of the data and puts it behind the one-time
 * password. Each view gets its notice in its own way and ends in CommonTransactionDetail. The hub
 * view joins two requests, one for the details and one for the list, and also marks the notice as
 * opened.
 */
import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { useSearchParams } from 'react-router';
import { OtpGuard } from '@/modules/shared/one-time-password/OtpGuard';
import { useNotificationDataSource } from '../NotificationDataSource';
import { useInboxNotice } from '../notice/useInboxNotice';
import { useLeaveWhenEmpty } from '../notice/useLeaveWhenEmpty';
import { type NoticeSource, useNativeNotices, useServiceNotices } from '../noticeSources';
import { toNumericId } from '../payloads';
import { findRecord, isRecordUnread, toLocalNotification } from '../serverNotification';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { useRetrieveNotification } from '../useRetrieveNotification';
import { useUpdateNotification } from '../useUpdateNotification';
import { CommonTransactionDetail } from './CommonTransactionDetail';
import { useTransactionDetail } from './useTransactionDetail';

/**
 * Turns the null of a missing parameter, and an empty one, into undefined to fit the optional
 * prop.
 */
const useCategorySubType = () => useSearchParams()[0].get('categorySubType') || undefined;

/**
 * Passes no onRetry, so a notice without transaction facts shows its description and no failure
 * message.
 */
function InboxTransactionDetail({ source }: { source: NoticeSource }) {
  const { isLoading, notice } = useInboxNotice(source, useNotificationNavigation().leaveForList);
  return (
    <CommonTransactionDetail
      isLoading={isLoading}
      notification={notice}
      categorySubType={useCategorySubType()}
    />
  );
}

/**
 * One component for each source, so that only the hook of the chosen source runs and no hook is
 * called conditionally.
 */
const NativeTransactionDetail = () => <InboxTransactionDetail source={useNativeNotices()} />;
const ServerTransactionDetail = () => <InboxTransactionDetail source={useServiceNotices()} />;

/** Where the details can't be had, the list's entry stands in. */
function HubTransactionDetail() {
  const [query] = useSearchParams();
  const categorySubType = useCategorySubType();
  const list = useRetrieveNotification();
  // The details are asked for by dxaNumericId, while the list's entry below is found by
  // notificationId.
  const detail = useTransactionDetail(toNumericId(query.get('dxaNumericId')), categorySubType);

  const record = findRecord(list.notificationItems, query.get('notificationId') ?? undefined);
  const notice = detail.notice ?? (record ? toLocalNotification(record) : null);
  // The list holds up the page only while the details have given nothing. An entry found early
  // still waits until the details request has ended, so it doesn't flash up first.
  const isLoading = detail.isLoading || (!notice && list.isLoading);
  useLeaveWhenEmpty(!isLoading && !notice, useNotificationNavigation().leaveForList);

  // An effect event sees the latest markAsOpened without being a dependency, so a new function
  // doesn't run the effect again.
  const mark = useEffectEvent(useUpdateNotification().markAsOpened);
  // Limits marking to once per mount, even if the list hands over a new, still unread record
  // object.
  const hasMarked = useRef(false);
  useEffect(() => {
    if (!record || !isRecordUnread(record) || hasMarked.current) return;
    hasMarked.current = true;
    mark(record);
  }, [record]);

  return (
    <CommonTransactionDetail
      isLoading={isLoading}
      notification={notice}
      categorySubType={categorySubType}
      onRetry={detail.retry}
    />
  );
}

/**
 * Leaves in an effect, because navigating while rendering is not allowed.
 */
function BackToList() {
  const { leaveForList } = useNotificationNavigation();
  useEffect(leaveForList, [leaveForList]);
  return null;
}

/**
 * Kept outside the component so that the view types stay the same; a type created on each render
 * would remount the page and lose its state.
 */
const VIEWS = {
  NATIVE: NativeTransactionDetail,
  SERVICE: ServerTransactionDetail,
  NOTIFICATION_HUB: HubTransactionDetail,
};

/** The page of a transaction notice. Nothing is loaded or marked before the one-time password. */
export const TransactionDetailRouter = memo(function TransactionDetailRouter() {
  // Without a source nothing is drawn. A missing id leads back to the list before any password is
  // asked for.
  const source = useNotificationDataSource();
  const [query] = useSearchParams();
  if (!source) return null;
  if (!query.get('notificationId')) return <BackToList />;
  const View = VIEWS[source];
  return (
    <OtpGuard>
      <View />
    </OtpGuard>
  );
});
