import { DXA_API_PATHS, type DxaManagerSsoLoginRequest } from '../api';
import type { LoginFormProps } from './LoginForm';
import { MANAGER_SSO_ERROR_MESSAGES } from './loginErrorTexts';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useSessionCall } from './useSessionCall';

/** Logs a relationship manager in whom the bank's directory has signed in. */
export function useDxaRmSsoLogin({ loginForm }: LoginFormProps) {
  const { showRmSsoLoginError, showRmSsoRefusal } = useDxaLoginErrors({ loginForm });
  const executeRmSsoLogin = useSessionCall<DxaManagerSsoLoginRequest>({
    endpoint: DXA_API_PATHS.RM_SSO_LOGIN,
    isSignedOn: true,
    loginForm,
    onRefused: (code) => showRmSsoRefusal(code, MANAGER_SSO_ERROR_MESSAGES),
    onIncomplete: () => showRmSsoLoginError(),
  });

  return { executeRmSsoLogin };
}
