import { LOGIN_API_PATHS, type LoginData, type ManualLoginRequest } from '../api';
import type { WithLoginForm } from '../form/useFormInstance';
import { type LoginResponse, useLogin } from '../log-in/useLogin';
import { useLoginErrors } from '../log-in/useLoginErrors';
import { useOpeningPost } from '../log-in/useLoginPost';
import { useRequestFailure } from '../log-in/useRequestFailure';

/** Posts a log-in by password or passcode. */
export function useManualLogin({ loginForm }: WithLoginForm = {}) {
  const post = useOpeningPost<LoginData, ManualLoginRequest>(LOGIN_API_PATHS.LOGIN);
  const { persistLoginResponse } = useLogin();
  const { showLoginError } = useLoginErrors({ loginForm });
  const tellFailure = useRequestFailure({ loginForm });

  const executeManualLogin = async (request: ManualLoginRequest): Promise<LoginResponse> => {
    const response = await post(request).catch((failure) => {
      tellFailure(LOGIN_API_PATHS.LOGIN, failure, ({ code, description }) =>
        showLoginError(code, description),
      );
      throw failure;
    });
    persistLoginResponse(response);
    return response;
  };

  return { executeManualLogin };
}
