import { getBridge } from './bridge';

const screenshotSettingSdk = {
  /** Allows or blocks screenshots on Android. */
  setAndroidStatus: (status: { enable: boolean }) => getBridge().screenshotSetting.set(status),
  /** Switches the screenshot warning on iOS. */
  setIOSAlert: (alert: { isShow: boolean }) => getBridge().screenshotSetting.setAlert(alert),
};

export const useScreenshotSettingSdk = () => screenshotSettingSdk;
