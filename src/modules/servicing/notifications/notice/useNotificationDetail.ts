import { useMemo } from 'react';
import { SERVICING_API_PATHS } from '../../api';
import type { OpenNotificationResponse } from '../../records/notificationRecords';
import { useNoticeLoad } from './useNoticeLoad';

export interface NotificationDetail {
  notificationId: number;
  category: string;
  subject: string;
  date: string;
  body: string;
}

function toNotificationDetail(answer: OpenNotificationResponse | undefined): NotificationDetail | null {
  const summary = answer?.notificationSummaryListVOList?.[0];
  if (!answer || !summary) return null;
  const detail = summary.notificationSummaryDetailsListVOS?.[0];
  return {
    notificationId: answer.notificationId,
    category: answer.category ?? '',
    subject: summary.notificationSubject ?? '',
    date: summary.notificationDate ?? '',
    body: detail?.summaryList?.join('\n\n') || (detail?.notificationDesc ?? ''),
  };
}

/** The full text of a notice. */
export function useNotificationDetail(notificationId: number | null) {
  const { isLoading, answer } = useNoticeLoad<OpenNotificationResponse>(
    SERVICING_API_PATHS.OPEN_NOTIFICATION,
    notificationId === null ? null : { notificationId },
  );
  return { isLoading, detail: useMemo(() => toNotificationDetail(answer), [answer]) };
}
