import { type ReactNode, useEffect, useRef } from 'react';
import { EditPencilIcon } from '../artwork/inboxIcons';
import styles from './NotificationActionBar.module.css';
import { useListTexts } from './useListTexts';
import type { NotificationEditing } from './useNotificationEditing';

interface NotificationActionBarProps {
  editing: NotificationEditing;
  /** What stands before "Edit". */
  children: ReactNode;
}

/** The row over a list that begins and ends the edit mode. */
export function NotificationActionBar({ editing, children }: NotificationActionBarProps) {
  const t = useListTexts();
  const { isEditing, isAllSelected, toggleAll, start, stop } = editing;
  const toggle = useRef<HTMLButtonElement>(null);
  const wasEditing = useRef(false);

  // The footer's buttons and the question of a deletion go with the edit mode; the keyboard must not lose its place.
  useEffect(() => {
    if (wasEditing.current && document.activeElement?.matches('body, [role="dialog"] *'))
      toggle.current?.focus();
    wasEditing.current = isEditing;
  }, [isEditing]);

  return (
    <div className={styles.actions}>
      {isEditing ? (
        <button type="button" className={styles.action} onClick={toggleAll}>
          {t(isAllSelected ? 'unselectAllButton' : 'selectAllButton')}
        </button>
      ) : (
        children
      )}
      <button ref={toggle} type="button" className={styles.action} onClick={isEditing ? stop : start}>
        {!isEditing && <EditPencilIcon aria-hidden />}
        {t(isEditing ? 'cancelButton' : 'editButton')}
      </button>
    </div>
  );
}
