import { useRestContext } from './useRestContext';
import { useUserContext } from './useUserContext';

export interface AuthTokens {
  accessToken: string;
  refreshToken: string;
}

/** Puts new tokens where the calls and the client's context read them. */
export function useUpdateAuthToken() {
  const { updateRestContext } = useRestContext();
  const { updateUserCommonContext } = useUserContext();
  const updateAuthToken = ({ accessToken, refreshToken }: AuthTokens): void => {
    updateRestContext({ accessToken });
    updateUserCommonContext({ accessToken, refreshToken });
  };
  return { updateAuthToken };
}
