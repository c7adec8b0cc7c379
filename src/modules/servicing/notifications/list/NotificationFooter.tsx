import { PillButton } from '@/design-system/button/PillButton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './NotificationFooter.module.css';
import { useListTexts } from './useListTexts';
import type { NotificationEditing } from './useNotificationEditing';

interface NotificationFooterProps {
  editing: NotificationEditing;
  canMarkAsRead: boolean;
  /** The button outside the edit mode. A greyed one can still be pressed, to hear why. */
  action: { label: string; onClick: () => void; isGreyed?: boolean };
  hasBorder?: boolean;
}

export function NotificationFooter({
  editing,
  canMarkAsRead,
  action,
  hasBorder = true,
}: NotificationFooterProps) {
  const t = useListTexts();
  return (
    <div className={styles.footer} data-no-border={!hasBorder || undefined}>
      {editing.isEditing ? (
        <>
          <PillButton
            variant="lightPrimary"
            className={styles.main}
            isDisabled={!canMarkAsRead}
            onClick={editing.markAsRead}
          >
            {t('readButton')}
          </PillButton>
          <PillButton
            variant="lightSecondary"
            className={styles.deleteButton}
            isDisabled={editing.selectedIds.size === 0}
            onClick={editing.askToDelete}
          >
            {t('deleteButton')}
          </PillButton>
        </>
      ) : (
        <PillButton
          // Not the button that was "Mark as read": a second Enter must not press it.
          key="action"
          variant="lightPrimary"
          className={joinClasses(styles.main, action.isGreyed && styles.greyed)}
          aria-disabled={action.isGreyed}
          onClick={() => action.onClick()}
        >
          {action.label}
        </PillButton>
      )}
    </div>
  );
}
