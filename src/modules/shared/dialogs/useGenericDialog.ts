import { completeDialog, enqueue, type GenericDialogOptions } from './dialogQueue';
import { useGlobalComponentsStore } from './useGlobalComponentsStore';

const { getPendingActionDialogs, setPendingActionDialogs, clearDialogs } =
  useGlobalComponentsStore.getState();

const operations = {
  /** Queues a dialog and returns it as queued, with its tag; it does not wait for the user. */
  showGenericDialog: (options: GenericDialogOptions) => {
    const dialog = completeDialog(options);
    setPendingActionDialogs(enqueue(dialog, getPendingActionDialogs()));
    return dialog;
  },
  /** Removes every dialog with this tag. */
  hide: (tag: string): void => {
    setPendingActionDialogs(getPendingActionDialogs().filter((dialog) => dialog.tag !== tag));
  },
  /** Empties the queue; callers that wait for a button get the answer that their dialog names. */
  hideAll: (): void => {
    const removed = getPendingActionDialogs();
    clearDialogs();
    for (const dialog of removed) dialog.onRemoved?.();
  },
};

/** The application's one queue of dialogs. The operations are the same at every drawing. */
export function useGenericDialog() {
  return operations;
}
