/*
 * Draws a dialog that is open from its first render and offers two ways on: leaving the
 * application or opening a store. Platform flags and the common configuration section decide which
 * store that is, and on Android a second one may be offered within the text. No state is held
 * here, so the dialog goes only when its parent stops rendering it.
 */
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { CommonError } from '@/icons/CommonError';
import { useBrowser } from '@/services/bridge/useBrowser';
import { useExitApp } from '@/services/bridge/useExitApp';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import styles from './CertificatePinningErrorDialog.module.css';

const TEXTS = 'modules.certificate-pinning-dialog';

/** Blocks an application that cannot trust its connection: it can only be left or upgraded. */
export function CertificatePinningErrorDialog() {
  const { t } = useTranslation();
  const { openExternal } = useBrowser();
  const { exitApp } = useExitApp();
  const { isAndroidNative, isIOSNative, isHarmonyNative } = useDeviceInfo();
  // On Android the upgrade button leads to Google Play, and the gallery is offered besides, in the
  // text, if its address is configured.
  const {
    googlePlayStoreHome,
    appleAppStoreHome,
    huaweiHarmonyAppGalleryHome,
    huaweiAndroidAppGalleryHome: gallery,
  } = useConfig().getConfig(ModuleName.COMMON);

  // The first platform that matches and has an address wins. On iOS the Android test yields false
  // and the App Store address is taken; if no platform matches, or its address is empty, `store`
  // ends up falsy.
  const store =
    (isAndroidNative && googlePlayStoreHome) ||
    (isIOSNative && appleAppStoreHome) ||
    (isHarmonyNative && huaweiHarmonyAppGalleryHome);

  return (
    <Dialog
      isOpen
      dialogClassName={styles['cert-pinning-error-dialog']}
      icon={
        <CommonError
          className={styles['cert-pinning-error-dialog-icon']}
          width={240}
          height={240}
          aria-hidden
        />
      }
      title={t(`${TEXTS}.title`)}
      content={
        <div className={styles.dialogContent}>
          {t(`${TEXTS}.description`)}
          {isAndroidNative && gallery && (
            <>
              <br />
              {t(`${TEXTS}.huawei-note`)}
              <button type="button" className={styles.link} onClick={() => openExternal(gallery)}>
                {t(`${TEXTS}.click-here`)}
              </button>
            </>
          )}
        </div>
      }
      actions={[
        {
          label: t(`${TEXTS}.ok`),
          type: 'overlaySecondary',
          onClick: exitApp,
        },
        {
          label: t(`${TEXTS}.upgrade-app`),
          type: 'overlayPrimary',
          // Without an address the press does nothing, and the dialog stays open in either case.
          onClick: () => {
            if (store) openExternal(store);
          },
        },
      ]}
    />
  );
}
