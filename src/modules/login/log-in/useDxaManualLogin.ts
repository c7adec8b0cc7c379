import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { DXA_API_PATHS, type DxaClientLoginRequest } from '../api';
import type { LoginFormProps } from './LoginForm';
import { DXA_ACCOUNT_ERROR_MESSAGES } from './loginErrorTexts';
import { useDxaLoginErrors } from './useDxaLoginErrors';
import { useDxaUserInfo } from './useDxaUserInfo';
import { useSessionCall } from './useSessionCall';

/** Logs a client in by his password. */
export function useDxaManualLogin({ loginForm }: LoginFormProps) {
  const { isConfigEnabled } = useConfig();
  const { setUserInfo } = useDxaUserInfo();
  const { showLoginRefusal, showIncompleteAnswer } = useDxaLoginErrors({ loginForm });
  const openSession = useSessionCall<DxaClientLoginRequest>({
    endpoint: DXA_API_PATHS.LOGIN,
    loginForm,
    onRefused: (code) => showLoginRefusal(code, DXA_ACCOUNT_ERROR_MESSAGES),
    onIncomplete: showIncompleteAnswer,
  });

  const executeManualLogin = async (request: DxaClientLoginRequest) => {
    const response = await openSession(request);
    if (isConfigEnabled(ModuleName.LOGIN, 'enableRememberMe')) void setUserInfo();
    return response;
  };

  return { executeManualLogin };
}
