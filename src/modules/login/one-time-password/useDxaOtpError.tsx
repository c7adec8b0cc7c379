/*
 * Shows a one-button error dialog with a general title and text unless the caller gives others.
 */
import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';

/** Tells the client that something about his one-time password went wrong. */
export function useDxaOtpError() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showGenericDialog } = useGenericDialog();
  return {
    // The defaults replace undefined only, so a caller can pass a text alone and keep the general
    // title, while an empty string is shown as given.
    showOTPError: (
      content: string = t('GENERAL_EXCEPTION'),
      title: string = t('GENERAL_EXCEPTION_TITLE'),
    ): void => {
      showGenericDialog({
        icon: <DxaErrorIllustration width={240} height={240} />,
        title,
        content,
        actions: [{ label: t('error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} }],
      });
    },
  };
}
