import { useEffect } from 'react';
import { useSearchParams } from 'react-router';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import type { ServerNotification } from '../../records/notificationRecords';
import { toNumericId } from '../payloads';
import { findRecord } from '../serverNotification';
import { fetchNoticeSanitizer, NoticeText } from '../text/NoticeText';
import { formatServiceNotificationBody } from '../text/notificationBody';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { useRetrieveNotification } from '../useRetrieveNotification';
import { NoticeFrame } from './NoticeFrame';
import { useLeaveWhenEmpty } from './useLeaveWhenEmpty';
import { useNotificationDetail } from './useNotificationDetail';

const toLetter = (record: ServerNotification) => ({
  subject: record.notificationSubject ?? '',
  date: record.notificationDate ?? '',
  body: record.notificationDesc ?? '',
});

/** A letter about the client's services. Where its full text can't be had, the list's text stands in. */
export function ServiceNotificationDetail() {
  const [query] = useSearchParams();
  const id = toNumericId(query.get('dxaNumericId')) ?? toNumericId(query.get('notificationId'));
  const { isLoading: isOpening, detail } = useNotificationDetail(id);
  const list = useRetrieveNotification();
  useEffect(() => void fetchNoticeSanitizer(), []);

  const record = findRecord(list.notificationItems, String(id));
  const found = detail?.body && detail.category !== 'Trade' ? detail : record && toLetter(record);
  const isLoading = isOpening || (!found && list.isLoading);
  useLeaveWhenEmpty(!isLoading && !found, useNotificationNavigation().leaveForList);

  const letter = isLoading ? undefined : found;
  return (
    <NoticeFrame title={letter?.subject} date={letter?.date}>
      {isLoading && (
        <div>
          <Skeleton height={64} />
          <Skeleton width={180} height={24} />
        </div>
      )}
      {letter && <NoticeText isLetter html={formatServiceNotificationBody(letter.body)} />}
    </NoticeFrame>
  );
}
