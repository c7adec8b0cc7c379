/*
 * Builds the force upgrade dialog and the maintenance dialog and hands them to the generic dialog
 * queue, where a fixed tag identifies each of the two. The callers decide when a dialog is due and
 * which texts it gets. The upgrade dialog offers the stores that suit the device. The maintenance
 * dialog offers an exit and, where the phone can make one, an offline PIN, and it counts taps to
 * let testers past.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useExitApp } from '@/services/bridge/useExitApp';
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { describeFailure } from '@/services/logging/describeFailure';
import type { DialogAction } from '../dialogs/dialogQueue';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import { useExternalLinkHandler } from '../frame/useExternalLinkHandler';
import { createTapCounter } from './blockerRules';
import type { BlockerText } from './systemPreferences';

const forceUpgradeDialogTag = 'force-upgrade-dialog';
const maintenanceDialogTag = 'maintenance-dialog';

/**
 * The two dialogs that keep the client out of the app. Their buttons leave them in place; a new one takes the place of
 * the one before it. A text that is absent is replaced by the usual one.
 */
export function useBlockerDialogs() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.system-info' });
  const { showGenericDialog, hide } = useGenericDialog();
  const { handleLinkClick } = useExternalLinkHandler();
  const { getConfig, isConfigEnabled } = useConfig();
  const { isIOSNative, isHarmonyNative } = useDeviceInfo();
  const { openExternal } = useBrowser();
  const { exitApp } = useExitApp();
  const softToken = useSoftTokenSdk();

  // An iPhone and a Harmony phone get one button for their own store. Other devices get Google
  // Play, preceded by Huawei's gallery if the configuration has an address for it.
  const getStoreButtons = (): DialogAction[] => {
    const stores = getConfig(ModuleName.COMMON);
    const button = (label: string, address = ''): DialogAction => ({
      label: t(`force-upgrade.${label}`),
      onClick: () => openExternal(address),
    });
    if (isIOSNative) return [button('appStoreUpgrade', stores.appleAppStoreHome)];
    if (isHarmonyNative) return [button('appGalleryUpgrade', stores.huaweiHarmonyAppGalleryHome)];

    const gallery = stores.huaweiAndroidAppGalleryHome;
    return [
      ...(gallery ? [button('appGalleryUpgrade', gallery)] : []),
      button('playStoreUpgrade', stores.googlePlayStoreHome),
    ];
  };

  const canGenerateOfflinePin = async (): Promise<boolean> => {
    // Where soft tokens are switched off, the phone is not asked at all.
    if (!isConfigEnabled(ModuleName.LOGIN, 'enableSoftToken')) return false;
    try {
      return await softToken.checkOfflinePinStatus();
    } catch (error) {
      console.error('SoftToken SDK Error', describeFailure(error));
      // A failure counts as having no PIN, so that the maintenance dialog still opens, without
      // that button.
      return false;
    }
  };

  const generateOfflinePin = async (): Promise<void> => {
    try {
      await softToken.generateOfflinePin();
    } catch (error) {
      // The failure is logged and goes no further; the dialog stays open and the button can be
      // pressed again.
      console.error('SoftToken SDK Error', describeFailure(error));
    }
  };

  const hideMaintenanceDialog = (): void => hide(maintenanceDialogTag);

  return {
    queueForceUpgradeDialog: ({ title, message }: BlockerText): void => {
      // Taking the old dialog out first keeps repeated checks from queueing the same tag twice.
      hide(forceUpgradeDialogTag);
      showGenericDialog({
        tag: forceUpgradeDialogTag,
        priority: 500,
        autoDismiss: false,
        icon: <CoinBell aria-hidden />,
        title: title ?? t('force-upgrade.default-title'),
        content: message ?? t('force-upgrade.default-message'),
        parseTextAsHTML: true,
        actions: getStoreButtons(),
        onMessageClick: handleLinkClick,
      });
    },

    queueMaintenanceDialog: async (
      { title, message }: BlockerText,
      onManyTaps: () => void,
    ): Promise<void> => {
      // This wait comes before the old dialog is hidden. Hiding and showing then follow each other
      // without a pause, so two overlapping calls still end with one dialog.
      const offersPin = await canGenerateOfflinePin();
      // The counter belongs to this one dialog, so a replacement starts again from zero taps.
      const countTap = createTapCounter(() => {
        // The dialog goes before the callback runs, since the callback may open another one, such
        // as the request for a passcode.
        hideMaintenanceDialog();
        onManyTaps();
      });
      hideMaintenanceDialog();
      showGenericDialog({
        tag: maintenanceDialogTag,
        priority: 800,
        autoDismiss: false,
        icon: <CoinBell aria-hidden />,
        title: title ?? t('maintenance.default-title'),
        content: message ?? t('maintenance.default-message'),
        parseTextAsHTML: true,
        actions: [
          ...(offersPin ? [{ label: t('maintenance.offline-pin'), onClick: generateOfflinePin }] : []),
          { label: t('maintenance.close'), onClick: exitApp },
        ],
        onMessageClick: (event) => {
          // A tap on a link counts too, and the link handler still receives the event afterwards.
          countTap();
          handleLinkClick(event);
        },
      });
    },

    hideMaintenanceDialog,
  };
}
