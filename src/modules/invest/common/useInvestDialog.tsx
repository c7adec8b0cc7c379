/*
 * Keeps the description of one dialog in state and draws it where the page calls `renderDialog`.
 * `showDialog` replaces whatever is open, and closing empties the state.
 */
import { useState } from 'react';
import { Dialog, type DialogProps } from '@/design-system/dialog/Dialog';
import { INVEST_PREFIX_CLASS } from '../prefixClass';

interface InvestDialog
  extends Pick<DialogProps, 'icon' | 'title' | 'content' | 'parseTextAsHTML' | 'dialogClassName'> {
  /**
   * An action without `onClick` only closes the dialog.
   */
  actions: readonly { label: string; type?: string; onClick?: () => void }[];
}

/** One dialog at a time that belongs to a page, and goes with it. */
export function useInvestDialog() {
  const [dialog, setDialog] = useState<InvestDialog>();
  const closeDialog = () => setDialog(undefined);

  const renderDialog = () =>
    dialog && (
      <Dialog
        {...dialog}
        isOpen
        appendToRoot
        prefixClassName={INVEST_PREFIX_CLASS}
        enableKeyboardNavigation
        onClose={closeDialog}
        actions={dialog.actions.map(({ label, type = 'overlayPrimary', onClick }) => ({
          label,
          type,
          onClick: () => {
            // Closing comes first so that an `onClick` may show the next dialog; in the other
            // order, closing would wipe the new one at once.
            closeDialog();
            onClick?.();
          },
        }))}
      />
    );

  return { showDialog: (next: InvestDialog) => setDialog(next), closeDialog, renderDialog };
}
