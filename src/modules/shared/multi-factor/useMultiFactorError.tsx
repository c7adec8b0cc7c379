/*
 * Turns a refusal code and its text into what the client sees. A plain wrong entry only marks the
 * boxes. Every other code opens a dialog, and what follows from it, a log-out or the closing of
 * the form, waits until OK is pressed. The form is reached through its store at the time of the
 * call, so the hook does not redraw when the form changes.
 */
import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { IDErrorCode, OtpErrorCode } from './records';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

/** The client may try again at once; the boxes say so. */
const WRONG_ENTRY: readonly string[] = [
  IDErrorCode.ERR_SEC_INVALID_ID_PIN,
  OtpErrorCode.ERR_SEC_INVALID_OTP_PIN,
];

/** No further code will be accepted. */
const END_OF_PROMPT: readonly string[] = [
  OtpErrorCode.ERR_SEC_OTP_EXPIRED,
  OtpErrorCode.ERR_SEC_OTP_AUTHZ_COUNTER_EXCEEDED,
  OtpErrorCode.EAPI_OTP_COUNTER_EXCEEDED,
];

/** Tells the client why a code was refused, and does what follows from it. */
export function useMultiFactorError() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.multi-factor-form' });
  const { showGenericDialog } = useGenericDialog();
  const emitEvent = useEmitEvent();

  const handleVerificationError = (code = '', description = ''): void => {
    const { close, setErrMessage } = useMultiFactorFormStore.getState();
    if (WRONG_ENTRY.includes(code)) {
      setErrMessage(description);
      return;
    }
    // A lockout does both: the boxes are marked at once, and OK in the dialog logs the client out.
    const isLockedOut = code === IDErrorCode.ERR_SEC_MAX_ID_VALIDATE_FAIL;
    if (isLockedOut) setErrMessage(t('identity.wrong_input'));

    showGenericDialog({
      icon: <CommonError />,
      content: description || t('error.GENERAL_EXCEPTION'),
      actions: [
        {
          label: t('error-modal.action.ok'),
          type: 'lightPrimary',
          onClick: () => {
            if (isLockedOut) emitEvent(AppEvent.LogoutAction);
            // Closing fails a prompt without an answer as cancelled, so its caller stops waiting.
            // A code that meets neither condition leaves the form open behind the dialog.
            if (END_OF_PROMPT.includes(code)) close();
          },
        },
      ],
    });
  };

  return { handleVerificationError };
}
