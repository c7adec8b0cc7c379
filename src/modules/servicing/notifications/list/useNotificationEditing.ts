import { useCallback, useEffect, useMemo, useState } from 'react';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { describeFailure } from '@/services/logging/describeFailure';
import { isSessionOver } from '../../common/apiErrors';
import { useApiErrorDialog } from '../../common/useApiErrorDialog';
import { useSubmission } from '../../common/useSubmission';
import { isUnread } from '../topics';

/** Both reject when the change was not made. */
export interface NotificationChanges {
  onMarkAsRead: (ids: readonly string[]) => Promise<void>;
  onDelete: (ids: readonly string[]) => Promise<void>;
}

export type NotificationEditing = ReturnType<typeof useNotificationEditing>;

const TOAST_TIME = 2000;

/** Selecting, marking and deleting in a list. Only what is among the `shown` notices counts as selected. */
export function useNotificationEditing(shown: readonly InboxNotification[], changes: NotificationChanges) {
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { isBusy, submit } = useSubmission();
  /** Null outside the edit mode. */
  const [ticked, setTicked] = useState<ReadonlySet<string> | null>(null);
  const [isAskingToDelete, setAskingToDelete] = useState(false);
  const [deleted, setDeleted] = useState<readonly string[]>();

  useEffect(() => {
    if (!deleted) return;
    const timer = setTimeout(() => setDeleted(undefined), TOAST_TIME);
    return () => clearTimeout(timer);
  }, [deleted]);

  const selected = useMemo(() => shown.filter(({ id }) => ticked?.has(id)), [shown, ticked]);
  const selectedIds = useMemo(() => new Set(selected.map(({ id }) => id)), [selected]);
  const unreadIds = selected.filter(isUnread).map(({ id }) => id);
  const isAllSelected = selected.length === shown.length;
  const stop = () => {
    setTicked(null);
    setAskingToDelete(false);
  };

  /** After a failure all stays as it was, so that the client may try again. */
  const change = (work: () => Promise<void>) =>
    submit(async (isWanted) => {
      try {
        await work();
        stop();
      } catch (error) {
        if (!error || isSessionOver(error)) return;
        console.error('Notifications not changed:', describeFailure(error));
        if (isWanted()) showErrorDialogFromError(error);
      }
    });

  return {
    isEditing: ticked !== null && shown.length > 0,
    isBusy,
    selectedIds,
    isAllSelected,
    hasUnreadSelected: unreadIds.length > 0,
    isAskingToDelete,
    /** Above 0 for a moment after a deletion. */
    deletedCount: deleted?.length ?? 0,
    start: () => setTicked(new Set()),
    startWith: useCallback((id: string) => setTicked((now) => now ?? new Set([id])), []),
    stop,
    select: useCallback((id: string, isSelected: boolean) => {
      setTicked((now) => {
        const next = new Set(now);
        if (isSelected) next.add(id);
        else next.delete(id);
        return next;
      });
    }, []),
    toggleAll: () => setTicked(new Set(isAllSelected ? [] : shown.map(({ id }) => id))),
    markAsRead: () => change(() => changes.onMarkAsRead(unreadIds)),
    askToDelete: () => setAskingToDelete(true),
    keep: () => {
      // A deletion that is under way can't be called off, and must not look so.
      if (!isBusy) setAskingToDelete(false);
    },
    confirmDelete: () =>
      change(async () => {
        const ids = [...selectedIds];
        if (ids.length === 0) return;
        await changes.onDelete(ids);
        setDeleted(ids);
      }),
  };
}
