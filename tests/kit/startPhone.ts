import { onTestFinished } from 'vitest';
import type { HostControls } from '@/platform/hostControls';
import { type HostKind, installHost } from '@/platform/installHost';
import { hideNativeSheet } from '@/platform/nativeSheet';

/**
 * Puts the page into a freshly installed phone app until the test ends. `getCalls` gives the arguments of each call of
 * a "service.method", or of a method of whatever service.
 */
export function startPhone(controls: Partial<HostControls> = {}, kind: HostKind = 'ios') {
  localStorage.clear();
  sessionStorage.clear();
  window.hostControls = controls;
  const phone = installHost(kind);
  onTestFinished(() => {
    hideNativeSheet();
    localStorage.clear();
    for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
      Reflect.deleteProperty(window, name);
    }
  });
  const getCalls = (name: string) =>
    phone.calls
      .filter(({ service, method }) => name === method || name === `${service}.${method}`)
      .map(({ args }) => args);
  return Object.assign(phone, { getCalls });
}

/** What the phone keeps for the biometric log-in, such as "info" or "token"; null for nothing. */
export const readPhoneBiometrics = (name: string) =>
  JSON.parse(localStorage.getItem(`phone-host:biometric.${name}`) ?? 'null');
