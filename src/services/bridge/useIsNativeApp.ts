import { isInsidePhoneApp } from './hostKind';

/** True inside the phone app on iOS, Android and Harmony. */
export function useIsNativeApp(): boolean {
  return isInsidePhoneApp();
}
