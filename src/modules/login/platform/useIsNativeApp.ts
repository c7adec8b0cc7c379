import { isInsidePhoneApp } from '@/services/bridge/hostKind';

/** True inside the phone app on iOS, Android and Harmony. */
export function useIsNativeApp(): boolean {
  return isInsidePhoneApp();
}
