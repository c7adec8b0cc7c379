import { deploymentSettings } from '@/services/settings';

const exit = {
  /** Leaves the web layer: the phone app intercepts the exit address, a browser closes the window. */
  exitApp(): void {
    // biome-ignore lint/plugin/noUncheckedAddress: the address is a setting
    if (window.zvBridge) window.location.href = deploymentSettings.exitAddress;
    else window.close();
  },
};

export const useExitApp = () => exit;
