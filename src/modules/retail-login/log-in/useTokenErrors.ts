import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useUserContext } from '@/services/session/useUserContext';
import { isFields } from '@/services/unknownValues';
import type { WithLoginForm } from '../form/useFormInstance';
import { useOptionalAction } from '../register-reset/useOptionalAction';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useRedirect } from '../useRedirect';
import { useMultiFactorStatus } from './useMultiFactorStatus';

export const TokenError = {
  LOCKED: 'ERR_SOFT_TOKEN_ACCOUNT_LOCKED',
  CLOSED: 'ERR_SOFT_TOKEN_CLOSE',
  RE_LOGIN: 'ERR_SOFT_TOKEN_RE_LOGIN',
  CERTIFICATE_CLOSED: 'ERR_CFCA_CLOSE',
} as const;

export const readTokenError = (error: unknown): unknown => (isFields(error) ? error.errorCode : undefined);

/** What follows from a failure of the phone's tokens. They have told the client themselves. */
export function useTokenErrors({ loginForm }: WithLoginForm) {
  const { updateOfflinePinStatus, updateCFCARegistrationStatus } = useMultiFactorStatus(loginForm);
  const { handleUnauthenticatedRedirect } = useRedirect();
  const { handleForgotPass } = useOptionalAction();
  const { setUserInfo } = useUserInfo();
  const { updateUserAdditionalContext } = useUserContext();

  const handleSoftTokenError = async (error: unknown): Promise<void> => {
    if (!error) return;
    const session = getSessionNumber();
    await updateOfflinePinStatus();
    const code = readTokenError(error);
    if (!isCurrentSession(session) || code === TokenError.CLOSED) return;
    if (code === TokenError.RE_LOGIN) {
      updateUserAdditionalContext({ cslPreferredLogin: 'ST' });
      await setUserInfo();
      return;
    }
    handleUnauthenticatedRedirect();
    if (code === TokenError.LOCKED) handleForgotPass();
  };

  const handleCFCAError = async (error: unknown): Promise<void> => {
    if (!error) return;
    const session = getSessionNumber();
    await updateCFCARegistrationStatus();
    if (isCurrentSession(session) && readTokenError(error) !== TokenError.CERTIFICATE_CLOSED) {
      handleUnauthenticatedRedirect();
    }
  };

  return { handleSoftTokenError, handleCFCAError };
}
