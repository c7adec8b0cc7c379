/*
 * Sends the register check through the shared log-in call and turns a refusal code into a dialog.
 */
import { useTranslation } from 'react-i18next';
import { DXA_API_PATHS, type RegisterCheckRequest, type RegisterCheckResponse } from '../api';
import { useDxaForgotCredentialErrorDialog } from '../common/useDxaForgotCredentialErrorDialog';
import { useLoginCall } from '../log-in/useLoginCall';

const UNSAFE_DEVICE = 'ERR_TMX_SEC_FAILED_FORGOT_USERNAME';

/** Has the back end check who signs up or has forgotten his user name. Every failure is shown here. */
export function useDxaRegisterCheck() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showTMXDetailsError, showGeneralExceptionError } = useDxaForgotCredentialErrorDialog();

  const { mutateAsync, isLoading } = useLoginCall<RegisterCheckResponse | null, RegisterCheckRequest>(
    DXA_API_PATHS.REGISTER_CHECK,
    {
      onRefused: (code) => {
        // The code doubles as the key of its text, and with _TITLE added, of its title; both must
        // stand below error.common. A code not known here falls through to the general dialog.
        if (code === UNSAFE_DEVICE) showTMXDetailsError(t(UNSAFE_DEVICE), t(`${UNSAFE_DEVICE}_TITLE`));
        else showGeneralExceptionError();
      },
    },
  );

  return { executeRegisterCheck: mutateAsync, registerCheckLoading: isLoading };
}
