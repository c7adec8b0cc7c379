import { describeFailure } from '@/services/logging/describeFailure';
import { deploymentSettings } from '@/services/settings';
import { getBridge } from './bridge';
import { openExternal } from './useBrowser';

const appToAppSdk = {
  /** Opens the trading app for its store page, and any other address, or after a failure, in the system browser. */
  async openZUVazuvid(address: string): Promise<void> {
    try {
      const { appToApp } = getBridge();
      if (address.includes(deploymentSettings.tradingAppStorePage)) {
        await appToApp.openZUVazuvid();
        return;
      }
    } catch (error) {
      console.error('APP TO APP error', describeFailure(error));
    }
    openExternal(address);
  },
};

export const useAppToAppSdk = () => appToAppSdk;
