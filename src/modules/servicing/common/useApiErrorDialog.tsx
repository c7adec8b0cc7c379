/*
 * Offers two ways to the same dialog: one for a code that is already known, and one that first
 * sorts a caught error and then passes its code on to the other.
 */
import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { RsaNotFetchedError } from '@/services/crypto/RsaEncryptUtils';
import { getApiErrorCode, getApiErrorMessage, isSessionOver } from './apiErrors';
import { compactDialog } from './dialogPlacement';

/** Tells the client that the back end did not do what he asked for. */
export function useApiErrorDialog() {
  const { t } = useTranslation();
  const { showGenericDialog, hideAll } = useGenericDialog();
  const { showPoorInternetError } = usePoorInternetError();

  // A missing code, or one without a text of its own such as ERR_ADD_CIF_FULL, gets the general
  // message.
  const showErrorDialog = (code?: string, onOk?: () => void): void => {
    const confirm = () => {
      // Closes first, so that a dialog which onOk opens is not swept away with this one.
      hideAll();
      onOk?.();
    };
    showGenericDialog({
      ...compactDialog,
      ...getApiErrorMessage(t, code),
      icon: <CommonError />,
      actions: [{ label: t('pages.error.ok'), type: 'overlayPrimary', onClick: confirm }],
    });
  };

  // onOk runs only after the client confirms the error dialog; for missing RSA data or an ended
  // session it is never called, so no needed cleanup may rest on it.
  const showErrorDialogFromError = (error: unknown, onOk?: () => void): void => {
    if (error instanceof RsaNotFetchedError) showPoorInternetError();
    else if (!isSessionOver(error)) showErrorDialog(getApiErrorCode(error), onOk);
  };

  return { showErrorDialog, showErrorDialogFromError };
}
