/*
 * Sends in-app events through Cordova without waiting for an outcome: both callbacks are `ignore`,
 * so neither success nor failure reaches the caller.
 */
import type { InAppEvent } from '../AnalyticsPageConfig';
import { host } from '../hostGlobals';
import { quietly } from '../quietly';

const ignore = () => undefined;

/** Hands an event to the attribution plug-in of the phone app. */
export function setAppsFlyerInAppEvents({ platform, eventName, eventParams = {} }: InAppEvent): void {
  const { cordova } = host;
  console.log('========== cordova check ========== : ', cordova);
  // An event that names no platform is dropped, as is every event on a page without `cordova`.
  if (!cordova || !eventName || !platform?.includes(cordova.platformId)) return;
  quietly(() => {
    const values = [eventName, JSON.stringify(eventParams)];
    cordova.exec(ignore, ignore, 'AppsFlyerCordovaPlugin', 'logEvent', values);
    console.log('========== inapp event fired ========== : ', eventName);
  });
}
