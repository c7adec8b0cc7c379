import { useLocation } from 'react-router';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { isInsidePhoneApp } from '@/services/bridge/hostKind';

/** The relationship managers' own log-in page. */
export const RM_LOGIN_PATH = '/login/rm';

/** Where whoever was refused or has logged out tries again. In a browser the directory brings managers to their page. */
export const getLoginPath = (): string =>
  isInsidePhoneApp() && useDxaLoginStore.getState().isRMUser ? RM_LOGIN_PATH : '/login';

export function useIsRmLoginPath(): boolean {
  const { pathname, hash } = useLocation();
  return pathname.toLowerCase().startsWith(RM_LOGIN_PATH) || hash.toLowerCase().includes(RM_LOGIN_PATH);
}
