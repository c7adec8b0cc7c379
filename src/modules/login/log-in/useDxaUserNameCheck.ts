import { useTranslation } from 'react-i18next';
import { DXA_API_PATHS, type UserNameCheckRequest } from '../api';
import { useDxaForgotCredentialErrorDialog } from '../common/useDxaForgotCredentialErrorDialog';
import { useLoginCall } from './useLoginCall';

/** The device is no safe place for a new password or user name; by the stem of the texts that say so. */
const SECURITY_FAILURES: Readonly<Record<string, string | undefined>> = {
  ERR_TMX_SEC_FAILED_FORGOT_PASSWORD: 'ERR_TMX_SEC_FAILED_FORGOT_PASSKEY',
  ERR_TMX_SEC_FAILED_FORGOT_USERNAME: 'ERR_TMX_SEC_FAILED_FORGOT_USERNAME',
};

/** Has the back end check who wants a new password. Resolves when he may have one; every failure is shown here. */
export function useDxaUserNameCheck() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showInvalidDetailsError, showTMXDetailsError, showGeneralExceptionError } =
    useDxaForgotCredentialErrorDialog();

  const showRefusal = (code = ''): void => {
    const securityFailure = SECURITY_FAILURES[code];
    if (securityFailure) {
      showTMXDetailsError(t(securityFailure), t(`${securityFailure}_TITLE`));
    } else if (code === 'ERR_FORGOT_PWD_INVALID_INPUT') {
      showInvalidDetailsError();
    } else {
      showGeneralExceptionError();
    }
  };

  const { mutateAsync, isLoading } = useLoginCall<unknown, UserNameCheckRequest>(
    DXA_API_PATHS.USER_NAME_CHECK,
    { onRefused: showRefusal },
  );

  return { executeUserNameCheck: mutateAsync, userNameCheckLoading: isLoading };
}
