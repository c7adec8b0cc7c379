import { getBridge } from '@/services/bridge/bridge';
import { DevicePlatform } from '@/services/bridge/records';
import { wrapService } from '@/services/bridge/wrapService';
import { useConfigStore } from './useConfigStore';

const deviceInfoSdk = {
  ...wrapService('deviceInfo', [
    'getDeviceType',
    'getDeviceVersion',
    'getDeviceModel',
    'getDeviceManufacturer',
  ]),
  /** The device's identifier, which differs by market; without a market, that of the current one. */
  getDeviceUUID: (market: string = useConfigStore.getState().getMarket()) =>
    getBridge().deviceInfo.getDeviceUUID(market),
};

/** The device's facts, as the phone app gives them when this is called; in a browser absent, and every flag false. */
export function useDeviceInfo() {
  const { manufacturer, model, platform, OSVersion } = window.device ?? {};
  return {
    ...deviceInfoSdk,
    deviceManufacturer: manufacturer,
    deviceModel: model,
    OSType: platform,
    OSVersion,
    isIOSNative: platform === DevicePlatform.iOS,
    isAndroidNative: platform === DevicePlatform.ANDROID,
    isHarmonyNative: platform === DevicePlatform.Harmony,
  };
}
