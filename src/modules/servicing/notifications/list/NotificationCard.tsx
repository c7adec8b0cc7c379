import { memo } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { Envelope } from '@/icons/Envelope';
import { EnvelopeOpen } from '@/icons/EnvelopeOpen';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { useNotificationServiceSdk } from '@/services/bridge/useNotificationServiceSdk';
import { CheckboxCheckedIcon, CheckboxUncheckedIcon } from '../artwork/inboxIcons';
import { formatNotificationTimestamp } from '../text/formatNotificationTimestamp';
import { isUnread } from '../topics';
import styles from './NotificationCard.module.css';
import { useListTexts } from './useListTexts';
import { useLongPress } from './useLongPress';

interface NotificationCardProps {
  notification: InboxNotification;
  /** Its description without markup. */
  summary: string;
  enableSelect: boolean;
  selected: boolean;
  /** It is open in the side panel. */
  isActive: boolean;
  onSelect: (id: string, isSelected: boolean) => void;
  onLongPress: (id: string) => void;
  onItemClick: (notification: InboxNotification) => void;
}

export const NotificationCard = memo(function NotificationCard({
  notification,
  summary,
  enableSelect,
  selected,
  isActive,
  onSelect,
  onLongPress,
  onItemClick,
}: NotificationCardProps) {
  const t = useListTexts();
  const { trackACMOpenEventByNotificationID } = useNotificationServiceSdk();
  const { id, subject, timestamp } = notification;
  const longPress = useLongPress(() => onLongPress(id));
  const unread = isUnread(notification);
  const className = joinClasses(styles.card, unread && styles.unread, isActive && styles.active);

  const reportOpening = async () => trackACMOpenEventByNotificationID(id);
  const open = () => {
    onItemClick(notification);
    // The report serves statistics only, and a browser has nobody to send it to.
    if (id) reportOpening().catch(() => {});
  };

  const text = (
    <span className={styles.textContent}>
      <span className={styles.title}>{subject}</span>
      <span className={styles.subTitle}>{summary}</span>
      <span className={styles.date}>{formatNotificationTimestamp(timestamp)}</span>
    </span>
  );

  if (enableSelect) {
    return (
      <div className={className}>
        <span className={styles.checkbox}>
          <input
            type="checkbox"
            aria-label={subject}
            checked={selected}
            onChange={() => onSelect(id, !selected)}
          />
          {selected ? <CheckboxCheckedIcon aria-hidden /> : <CheckboxUncheckedIcon aria-hidden />}
        </span>
        {text}
      </div>
    );
  }
  return (
    <button type="button" className={className} aria-current={isActive} onClick={open} {...longPress}>
      <span className={styles.icon}>
        {unread ? <Envelope role="img" aria-label={t('unreadOption')} /> : <EnvelopeOpen aria-hidden />}
      </span>
      {text}
      {isActive && <span className={styles.arrowIndicator} />}
    </button>
  );
});
