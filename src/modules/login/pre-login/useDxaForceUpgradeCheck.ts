/*
 * Compares the app's version with the oldest one allowed by a settings file on the web, once per
 * mount. The file is fetched, the entry for the platform and the role is picked, and a version
 * below it opens the dialog and turns the result to true. When no requirement can be found, or
 * something fails on the way, the result stays false and the log-in goes on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { toOpenableAddress } from '@/services/bridge/openableAddress';
import { useAppInfo } from '@/services/bridge/useAppInfo';
import { useBrowser } from '@/services/bridge/useBrowser';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { Envs } from '@/services/environment/environment';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { describeFailure } from '@/services/logging/describeFailure';
import { isVersionAtLeast, type PlatformUpgradeSettings, pickPlatformUpgradeSettings } from './upgradeRules';

/** The shared module's dialog of the same kind has it too: the newer one takes the place of the other. */
const FORCE_UPGRADE_DIALOG_TAG = 'force-upgrade-dialog';

/** Whether the phone app is too old to log in with. A dialog that leads to the store then stands before everything. */
export function useDxaForceUpgradeCheck(): boolean {
  // Starts as false and is never set back, so the caller sees false while the file is still being
  // fetched.
  const [isTooOld, setTooOld] = useState(false);
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const { getConfig } = useConfig();
  const { getEnv } = useEnvContext();
  const { appVersion } = useAppInfo();
  const { isIOSNative } = useDeviceInfo();
  const { openExternal } = useBrowser();
  const { showGenericDialog, hide } = useGenericDialog();

  const fetchSettings = async (): Promise<PlatformUpgradeSettings | undefined> => {
    const { forceUpgradeConfigProdUrl, forceUpgradeConfigNonProdUrl } = getConfig(ModuleName.LOGIN);
    const address = getEnv() === Envs.PROD ? forceUpgradeConfigProdUrl : forceUpgradeConfigNonProdUrl;
    // Without a configured address there is no requirement, and nothing is fetched.
    if (!address) return undefined;
    // Goes past the HTTP cache, so a raised minimum version counts at the next check.
    const response = await fetch(address, { cache: 'no-store' });
    // An error status counts as no settings; a body that isn't JSON throws instead and is logged
    // by check.
    return response.ok ? pickPlatformUpgradeSettings(await response.json(), isIOSNative) : undefined;
  };

  const showDialog = (isRMUser: boolean, storePage = ''): void => {
    // One is enough, however often the page is opened.
    hide(FORCE_UPGRADE_DIALOG_TAG);
    showGenericDialog({
      tag: FORCE_UPGRADE_DIALOG_TAG,
      priority: 500,
      autoDismiss: false,
      title: t('pre-login.force-upgrade.title'),
      content: t(`pre-login.force-upgrade.${isRMUser ? 'rmMessage' : 'message'}`),
      parseTextAsHTML: true,
      actions: [
        {
          label: t('pre-login.force-upgrade.button'),
          type: 'lightPrimary',
          // The store page is used only if it is given and toOpenableAddress returns something for
          // it. Otherwise the button leads to the translated web site address, so it has a target
          // either way.
          onClick: () =>
            openExternal(
              (storePage && toOpenableAddress(storePage)) || t('maintenance.action.visit-website-url'),
            ),
        },
      ],
    });
  };

  // As an effect event it sees the current values of the hooks above without being a dependency,
  // which lets the effect below run on mount only.
  const check = useEffectEvent(async () => {
    // Without a version there is nothing to compare, so the file isn't fetched either.
    if (!appVersion) return;
    try {
      const settings = await fetchSettings();
      // Read after the fetch, so the role is the one known at the moment of the decision.
      const { isRMUser } = useDxaLoginStore.getState();
      // A manager's own minimum goes first, and an empty or missing one falls back to the general.
      // With "6.0" for managers and "5.9" for all, version 5.10 is enough for a client but not for
      // a manager.
      const required = (isRMUser && settings?.rmAllowedVersion) || settings?.allowedVersion;
      // An equal version is enough: "5.9.0" passes where "5.9" is required.
      if (!required || isVersionAtLeast(appVersion, required)) return;
      showDialog(isRMUser, settings?.updateURL);
      setTooOld(true);
    } catch (error) {
      console.error('Force upgrade check failed:', describeFailure(error));
    }
  });
  useEffect(() => void check(), []);

  return isTooOld;
}
