import { API_PATHS, type SsoTokenAnswer, type SsoTokenRequest } from '../api';
import { useEquitiesCall } from './useEquitiesCall';

/** `onPoorInternet` hears, before the call rejects, that the client has been told of his connection. */
export function useGetSSOToken(onPoorInternet?: () => void) {
  const { call, isLoading } = useEquitiesCall<SsoTokenAnswer, SsoTokenRequest>(
    API_PATHS.getSSOToken,
    onPoorInternet,
  );
  return { executeGetSSOToken: call, getSSOTokenLoading: isLoading };
}
