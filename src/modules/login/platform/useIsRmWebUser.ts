import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';

/** A relationship manager in a browser: he logs in by single sign-on. */
export function useIsRmWebUser(): boolean {
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  return !useIsNativeApp() && isRMUser;
}
