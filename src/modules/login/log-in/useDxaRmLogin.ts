import { DXA_API_PATHS, type DxaManagerLoginRequest } from '../api';
import type { LoginFormProps } from './LoginForm';
import { MANAGER_ERROR_MESSAGES } from './loginErrorTexts';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useSessionCall } from './useSessionCall';

/** Logs a relationship manager in by his bank id and password. */
export function useDxaRmLogin({ loginForm }: LoginFormProps) {
  const { showLoginRefusal, showIncompleteAnswer } = useDxaLoginErrors({ loginForm });
  const executeRMLogin = useSessionCall<DxaManagerLoginRequest>({
    endpoint: DXA_API_PATHS.RM_LOGIN,
    loginForm,
    onRefused: (code) => showLoginRefusal(code, MANAGER_ERROR_MESSAGES),
    onIncomplete: showIncompleteAnswer,
  });

  return { executeRMLogin };
}
