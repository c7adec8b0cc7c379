/*
 * Draws a dialog with a single button and keeps no state: whether it is open rests with the
 * caller.
 */
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { PopupGoodbye } from '@/icons/PopupGoodbye';
import { compactDialog } from './dialogPlacement';

interface RmErrorDialogProps {
  showDialogError: boolean;
  /**
   * Runs for the button as well as for the dialog's own closing; the caller has to turn
   * showDialogError false here, or the dialog stays open.
   */
  onClose: () => void;
}

/** Tells a relationship manager that what he chose is for clients only. */
export function RmErrorDialog({ showDialogError, onClose }: RmErrorDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'components.rmErrorDialog' });
  return (
    <Dialog
      {...compactDialog}
      isOpen={showDialogError}
      icon={<PopupGoodbye width={240} height={240} />}
      title={t('title')}
      actions={[{ label: t('button'), type: 'overlayPrimary', onClick: onClose }]}
      enableKeyboardNavigation
      onClose={onClose}
    />
  );
}
