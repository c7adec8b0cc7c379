import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { PillButton } from '@/design-system/button/PillButton';
import { reachWhileScrolling } from '@/design-system/overlay/reachWhileScrolling';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { CloseButton } from '../CloseButton';
import {
  hasPrimaryCta,
  hasSecondaryCta,
  parsePayloadSafely,
  type RichNotificationPayload,
} from '../payloads';
import { formatNotificationTimestamp } from '../text/formatNotificationTimestamp';
import { fetchNoticeSanitizer, NoticeText } from '../text/NoticeText';
import { useDescriptionFormatter } from '../text/useDescriptionFormatter';
import { useNotificationLink } from '../text/useNotificationLink';
import { useNotificationNavigation } from '../useNotificationNavigation';
import styles from './CommonNotificationDetail.module.css';
import { NotificationMedia } from './NotificationMedia';

interface CommonNotificationDetailProps {
  isLoading: boolean;
  notification: InboxNotification | null;
  /** One step back unless given. */
  onClose?: () => void;
}

/** A notice with its picture, text and buttons: a page, or the side panel of the bell's list. */
export function CommonNotificationDetail({
  isLoading,
  notification,
  onClose,
}: CommonNotificationDetailProps) {
  const { t } = useTranslation();
  const { goBack } = useNotificationNavigation();
  const { formatDescription } = useDescriptionFormatter();
  const shown = isLoading ? null : notification;
  const payload: RichNotificationPayload = parsePayloadSafely(shown?.payload) ?? {};
  useEffect(() => void fetchNoticeSanitizer(), []);

  return (
    <article className={styles.container} aria-busy={isLoading}>
      <CloseButton className={styles.close} onClick={onClose ?? goBack} />
      <div className={styles.notification__header}>
        <p className={styles.notification__title}>{t('pages.notification.notificationDetail.title')}</p>
        {isLoading && <Skeleton height={32} containerClassName={styles.notification__subject} />}
        {shown?.subject && <h2 className={styles.notification__subject}>{shown.subject}</h2>}
      </div>
      {isLoading && <NotificationDetailSkeleton />}
      {shown && (
        <div ref={reachWhileScrolling} className={styles.content}>
          <p className={styles.notification__date}>{formatNotificationTimestamp(shown.timestamp)}</p>
          <NotificationMedia notificationPayload={payload} />
          <NoticeText html={formatDescription(shown)} />
          <div className={styles.clientFooter}>
            <LandingClientFooter />
          </div>
        </div>
      )}
      <Actions payload={payload} />
    </article>
  );
}

function NotificationDetailSkeleton() {
  return (
    <div className={styles.content}>
      <Skeleton width={132} containerClassName={styles.notification__date} />
      <Skeleton count={4} />
    </div>
  );
}

function Actions({ payload }: { payload: RichNotificationPayload }) {
  const openLink = useNotificationLink();
  if (!hasPrimaryCta(payload) && !hasSecondaryCta(payload)) return null;
  return (
    <div className={styles.footer}>
      {hasSecondaryCta(payload) && (
        <PillButton variant="lightSecondary" onClick={() => openLink(payload.richSecondaryCTAURL ?? '')}>
          {payload.richSecondaryCTALabel}
        </PillButton>
      )}
      {hasPrimaryCta(payload) && (
        <PillButton
          variant="lightPrimary"
          className={styles.primary}
          onClick={() => openLink(payload.richPrimaryCTAURL ?? '')}
        >
          {payload.richPrimaryCTALabel}
        </PillButton>
      )}
    </div>
  );
}
