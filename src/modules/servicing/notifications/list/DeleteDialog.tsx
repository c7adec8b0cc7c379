import { useState } from 'react';
import { Dialog, type DialogProps } from '@/design-system/dialog/Dialog';
import { compactDialog } from '../../common/dialogPlacement';
import type { NotificationEditing } from './useNotificationEditing';

interface Wording extends Pick<DialogProps, 'icon' | 'isSmallIcon' | 'title' | 'content'> {
  cancel: string;
  confirm: string;
}

interface DeleteDialogProps {
  editing: NotificationEditing;
  word: (count: number) => Wording;
}

export function DeleteDialog({ editing, word }: DeleteDialogProps) {
  const { isAskingToDelete, selectedIds, keep, confirmDelete } = editing;
  // The selection is gone while the dialog fades.
  const [count, setCount] = useState(0);
  if (selectedIds.size > 0 && selectedIds.size !== count) setCount(selectedIds.size);

  const { cancel, confirm, ...message } = word(count);
  return (
    <Dialog
      {...compactDialog}
      {...message}
      isOpen={isAskingToDelete}
      enableKeyboardNavigation
      onClose={keep}
      actions={[
        { label: cancel, type: 'overlaySecondary', onClick: keep },
        { label: confirm, type: 'overlayPrimary', onClick: confirmDelete },
      ]}
    />
  );
}
