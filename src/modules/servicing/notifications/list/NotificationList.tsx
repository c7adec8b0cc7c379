import { useRef, useState } from 'react';
import { useListWindow } from '@/design-system/list/useListWindow';
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { htmlToPlainText } from '../text/notificationBody';
import { NotificationCard } from './NotificationCard';
import styles from './NotificationList.module.css';
import type { NotificationEditing } from './useNotificationEditing';

interface NotificationListProps {
  notificationList: readonly InboxNotification[];
  editing: NotificationEditing;
  activeNotificationId?: string;
  onItemClick: (notification: InboxNotification) => void;
}

const getKey = ({ id }: InboxNotification) => id;

/** The cards, in an area that scrolls. */
export function NotificationList({
  notificationList: list,
  editing,
  activeNotificationId,
  onItemClick,
}: NotificationListProps) {
  const area = useRef<HTMLDivElement>(null);
  const getSummary = useSummaries();
  const { isLong, drawn, first, listStyle, measure } = useListWindow(list, getKey, {
    mostWithoutWindow: 60,
    usualHeight: 116,
    getScroller: () => area.current,
  });

  return (
    <div ref={area} className={joinClasses(styles.area, isLong && styles.windowed)}>
      <ul style={listStyle}>
        {drawn.map((notification, offset) => (
          <li
            key={notification.id}
            ref={measure}
            className={styles.row}
            data-index={first + offset}
            aria-posinset={first + offset + 1}
            aria-setsize={list.length}
          >
            <NotificationCard
              notification={notification}
              summary={getSummary(notification.description ?? '')}
              enableSelect={editing.isEditing}
              selected={editing.selectedIds.has(notification.id)}
              isActive={notification.id === activeNotificationId}
              onSelect={editing.select}
              onLongPress={editing.startWith}
              onItemClick={onItemClick}
            />
          </li>
        ))}
      </ul>
    </div>
  );
}

/** Parsing is slow: each description is turned into text once, however often its card is drawn. */
function useSummaries(): (description: string) => string {
  const [known] = useState(() => new Map<string, string>());
  return (description) => {
    const summary = known.get(description) ?? htmlToPlainText(description);
    known.set(description, summary);
    return summary;
  };
}
