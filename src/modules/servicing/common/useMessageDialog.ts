/*
 * Shapes a message into the shared generic dialog, with one button in the module's compact
 * placement.
 */
import type { ReactNode } from 'react';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { compactDialog } from './dialogPlacement';

interface Message {
  icon: ReactNode;
  title: string;
  content: string;
  button: string;
  onOk?: () => void;
}

/** Queues a message that the client only confirms. */
export function useMessageDialog() {
  const { showGenericDialog } = useGenericDialog();
  // The default gives the button a function even when the caller has nothing to do afterwards.
  // Icon, title and content pass through unchanged.
  return ({ button, onOk = () => {}, ...message }: Message): void => {
    showGenericDialog({
      ...compactDialog,
      ...message,
      actions: [{ label: button, type: 'overlayPrimary', onClick: onOk }],
    });
  };
}
