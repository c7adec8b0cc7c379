import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { PopupOops } from '@/icons/PopupOops';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';

interface SendRegistrationDialogProps {
  isOpen: boolean;
  /** Nothing can be pressed then, and the dialog stays. */
  isSubmitting?: boolean;
  onClose: () => void;
  onAgreeAndProceed: () => void;
}

export function SendRegistrationDialog({
  isOpen,
  isSubmitting = false,
  onClose,
  onAgreeAndProceed,
}: SendRegistrationDialogProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.clientManagement.sendRegistrationDialog' });
  return (
    <Dialog
      appendToRoot
      prefixClassName={HOLDINGS_PREFIX_CLASS}
      isOpen={isOpen}
      enableKeyboardNavigation={!isSubmitting}
      dialogAriaLabel={t('ariaLabel')}
      icon={<PopupOops />}
      title={t('title')}
      actions={[
        { label: t('noCancelIt'), type: 'overlaySecondary', isDisabled: isSubmitting, onClick: onClose },
        {
          label: t('agreeAndProceed'),
          type: 'overlayPrimary',
          isDisabled: isSubmitting,
          onClick: onAgreeAndProceed,
        },
      ]}
      onClose={onClose}
    />
  );
}
