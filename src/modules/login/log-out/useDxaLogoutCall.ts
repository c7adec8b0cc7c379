import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { DXA_API_PATHS, type DxaLogoutResponse } from '../api';

/** Tells the back end of the log-out. A failure shows only as the rejected promise. */
export function useDxaLogoutCall() {
  const { mutateAsync, isLoading } = useDxaMutation<DxaLogoutResponse, Record<string, never>>({
    endpoint: DXA_API_PATHS.LOGOUT,
  });
  return { executeLogout: mutateAsync, logoutLoading: isLoading };
}
