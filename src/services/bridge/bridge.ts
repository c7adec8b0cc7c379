import type { NativeBridge } from './NativeBridge';
import type { AppInfo, DeviceRecord } from './records';

declare global {
  interface Window {
    /** Present only inside the phone app. */
    zvBridge?: NativeBridge | null;
    appInfo?: AppInfo;
    device?: DeviceRecord;
  }
}

export const BRIDGE_INJECT_ERROR = 'BRIDGE_INJECT_ERROR';

export function assertBridge(): void {
  getBridge();
}

/** The phone app's bridge; throws "BRIDGE_INJECT_ERROR" in a browser. */
export function getBridge(): NativeBridge {
  if (!window.zvBridge) throw new Error(BRIDGE_INJECT_ERROR);
  return window.zvBridge;
}
