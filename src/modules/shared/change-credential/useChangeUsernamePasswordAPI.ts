import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import type { PasswordChange, UsernameChange } from './useGetChangeUsernamePasswordParams';

interface ChangeAnswer {
  /** Whether the client has to log in again. */
  reLoginRequired?: boolean;
}

/** Puts the notice of an old password off for three months. */
interface DelayedChange {
  type: 'delay';
}

/** The callers show the failures themselves. */
const options = { onError: () => {} };

function usePost<Data, Body>(basePath: string, operationPath: string) {
  const { getPath } = useApiPath();
  const endpoint = getPath(basePath, operationPath);
  const { mutateAsync, isLoading } = useRestPost<Data | undefined, Body>({ endpoint }, options);
  return { isLoading, execute: async (body: Body) => (await mutateAsync(body)).data.data };
}

/** The back end's part in changing a password or user name. */
export function useChangeUsernamePasswordAPI() {
  const { SECURITY, COMMON_PREFERENCE } = BASE_PATH;
  const { VALIDATE_PASSWORD, CHANGE_PASSWORD, CHANGE_USERNAME, TIPS_FETCH } = SHARED_API_PATHS;
  const validation = usePost<unknown, PasswordChange>(SECURITY, VALIDATE_PASSWORD);
  const passwordChange = usePost<ChangeAnswer, (PasswordChange & { passType: string }) | DelayedChange>(
    SECURITY,
    CHANGE_PASSWORD,
  );
  const usernameChange = usePost<ChangeAnswer, UsernameChange>(SECURITY, CHANGE_USERNAME);
  const tips = usePost<{ tips?: string }, { tipsId: string }>(COMMON_PREFERENCE, TIPS_FETCH);

  return {
    executeValidatePass: validation.execute,
    executeChangePass: passwordChange.execute,
    executeChangeUsername: usernameChange.execute,
    /** Gives HTML. */
    getTips: async (body: { tipsId: string }) => (await tips.execute(body))?.tips ?? '',
    isLoading: validation.isLoading || passwordChange.isLoading || usernameChange.isLoading,
  };
}
