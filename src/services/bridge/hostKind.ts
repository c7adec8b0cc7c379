import { DevicePlatform } from './records';

const PHONE_PLATFORMS: readonly unknown[] = Object.values(DevicePlatform);

/** Inside the phone app on iOS, Android or Harmony. */
export function isInsidePhoneApp(): boolean {
  return PHONE_PLATFORMS.includes(window.device?.platform);
}

/** Inside the phone app on iOS or Android; a Harmony device does not count. */
export function isIOSOrAndroidApp(): boolean {
  return isInsidePhoneApp() && window.device?.platform !== DevicePlatform.Harmony;
}
