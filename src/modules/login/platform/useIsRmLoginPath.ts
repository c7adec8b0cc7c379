import { useLocation } from 'react-router';

/** The relationship managers' own log-in page. */
export const RM_LOGIN_PATH = '/login/rm';

export function useIsRmLoginPath(): boolean {
  const { pathname, hash } = useLocation();
  return pathname.toLowerCase().startsWith(RM_LOGIN_PATH) || hash.toLowerCase().includes(RM_LOGIN_PATH);
}
