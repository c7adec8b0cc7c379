/*
 * Tests once, when mounted, whether cookies are kept, and if not opens a dialog through the shared
 * dialog service. The dialog's removal callback is the function that opened it, so it comes back
 * after being dismissed. The component itself draws nothing.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useBrowser } from '@/services/bridge/useBrowser';
import { deploymentSettings } from '@/services/settings';
import styles from './CookieChecker.module.css';
import { isCookieEnabled } from './isCookieEnabled';

const COOKIE_POLICY_URL = deploymentSettings.cookiePolicyAddress;
/**
 * Showing and hiding must use the same tag, or the cleanup would not find this dialog.
 */
const TAG = 'cookie-disabled';

/** Blocks a browser that keeps no cookies, until the page is loaded again with cookies allowed. */
export function CookieChecker() {
  const { t } = useTranslation();
  const { openExternal } = useBrowser();
  const { showGenericDialog, hide } = useGenericDialog();

  // Passes itself on as `onRemoved`. The OK button has an empty handler, and once the dialog is
  // removed this runs again and shows it anew.
  const block = () =>
    showGenericDialog({
      tag: TAG,
      autoDismiss: false,
      icon: <CommonError width={240} height={240} aria-hidden />,
      title: t('error.common.ERR_COOKIE_DISABLED_TITLE'),
      content: (
        <p className={styles.text}>
          {t('error.common.ERR_COOKIE_DISABLED')}{' '}
          <OutsideLink
            address={COOKIE_POLICY_URL}
            onClick={(event) => {
              // Stops the link's own navigation, so that the address is opened by `openExternal`
              // alone.
              event.preventDefault();
              openExternal(COOKIE_POLICY_URL);
            }}
          >
            {t('error.common.ERR_COOKIE_DISABLED_LINK')}
          </OutsideLink>
        </p>
      ),
      actions: [{ label: t('error.common.error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} }],
      onRemoved: block,
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once
  useEffect(() => {
    // Returning here registers no cleanup, so `hide` is called only where the dialog was shown.
    if (isCookieEnabled()) return;
    block();
    return () => hide(TAG);
  }, []);

  return null;
}
