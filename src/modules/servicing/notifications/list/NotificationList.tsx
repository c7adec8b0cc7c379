import { useVirtualizer } from '@tanstack/react-virtual';
import { useCallback, useRef, useState } from 'react';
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

/** Up to so many cards are all drawn; of a longer list only those near the view. */
const MOST_WITHOUT_WINDOW = 60;
const USUAL_HEIGHT = 116;

/** The cards, in an area that scrolls. */
export function NotificationList({
  notificationList: list,
  editing,
  activeNotificationId,
  onItemClick,
}: NotificationListProps) {
  const area = useRef<HTMLDivElement>(null);
  const getSummary = useSummaries();
  const isLong = list.length > MOST_WITHOUT_WINDOW;
  const rows = useVirtualizer({
    count: isLong ? list.length : 0,
    getScrollElement: () => area.current,
    getItemKey: useCallback((place: number) => list[place]?.id ?? place, [list]),
    estimateSize: () => USUAL_HEIGHT,
    overscan: 6,
    useFlushSync: false,
  });

  const inView = rows.getVirtualItems();
  const first = inView[0]?.index ?? 0;
  const drawn = isLong ? list.slice(first, first + inView.length) : list;

  return (
    <div ref={area} className={joinClasses(styles.area, isLong && styles.windowed)}>
      <ul style={isLong ? { height: rows.getTotalSize(), paddingTop: inView[0]?.start } : undefined}>
        {drawn.map((notification, offset) => (
          <li
            key={notification.id}
            ref={isLong ? rows.measureElement : undefined}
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
