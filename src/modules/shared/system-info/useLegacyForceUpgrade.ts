/*
 * Compares the running app's version with the minimum for its platform, and queues the upgrade
 * dialog with texts in the current language. Both the minimum and the texts are asked of the
 * system information store at the moment of the call.
 */
import { useAppInfo } from '@/services/bridge/useAppInfo';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useLocale } from '@/services/environment/useLocale';
import { isOutdated } from '../system-preferences/blockerRules';
import { useBlockerDialogs } from '../system-preferences/useBlockerDialogs';
import { useSystemInfoStore } from './useSystemInfoStore';

/**
 * Taken from the store once, outside the hook, so using the hook subscribes no component to the
 * store.
 */
const { getForceUpgradeInfo } = useSystemInfoStore.getState();

/** The oldest version of the phone app that the file of system information still allows. */
export function useLegacyForceUpgrade() {
  const { appVersion } = useAppInfo();
  const { isIOSNative, isAndroidNative, isHarmonyNative } = useDeviceInfo();
  const { getLocale } = useLocale();
  const { queueForceUpgradeDialog } = useBlockerDialogs();

  // Undefined when none of the three native platforms applies, or when the file names no minimum
  // for the platform.
  const getMinimum = (): string | undefined => {
    const { miniOSVersion, minAndroidVersion, minHarmonyVersion } = getForceUpgradeInfo();
    if (isIOSNative) return miniOSVersion;
    if (isAndroidNative) return minAndroidVersion;
    return isHarmonyNative ? minHarmonyVersion : undefined;
  };

  return {
    shouldShowForceUpgrade: (): boolean => isOutdated(appVersion, getMinimum()),

    showForceUpgradeDialog: (): void => {
      // Takes the last entry that has a text for the locale. With entries holding only `title-en`
      // and only `title-zh-CN`, the locale `en` maps to the first title and undefined, and
      // `findLast(Boolean)` skips the gap. Without a list or a match the result is undefined.
      const findText = (kind: 'title' | 'message') =>
        getForceUpgradeInfo()
          .forceUpgrade?.map((texts) => texts[`${kind}-${getLocale()}`])
          .findLast(Boolean);
      queueForceUpgradeDialog({ title: findText('title'), message: findText('message') });
    },
  };
}
