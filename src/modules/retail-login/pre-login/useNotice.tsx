/*
 * Shows two notices before the log-in, one about location and one about privacy, and keeps each
 * answer in local storage so that an answered notice stays away. Each function first checks the
 * market's settings and the stored answer, and returns at once when nothing needs asking.
 * Otherwise it waits for the dialog's choice and stores it. The two share no state and may be
 * called in either order.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { useBrowser } from '@/services/bridge/useBrowser';
import { safeLocalStorage } from '@/services/browserStorage';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useLoginSettings } from '../useLoginSettings';

const { LOCATION_NOTICE, PRIVACY_NOTICE } = LOGIN_STORAGE_KEY;

/** The notices that a device shows until they have been answered once. Each waits for its answer. */
export function useNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login' });
  const { isOn } = useLoginSettings();
  const { isAndroidNative } = useDeviceInfo();
  const { open } = useBrowser();
  const { choose } = useDialogChoice();

  const showLocationNotice = async (): Promise<void> => {
    // Where terms are accepted before the log-in, they cover this.
    if (safeLocalStorage.getItem(LOCATION_NOTICE) !== null || !isAndroidNative || isOn('enableAppFilling'))
      return;
    // Both answers are stored and the check above is for null alone, so a stored 'N' silences this
    // notice just as 'Y' does.
    const answer = await choose(
      { title: t('location-notice.title'), content: t('location-notice.description') },
      [
        { label: t('location-notice.action.reject'), type: 'overlaySecondary', answer: 'N' },
        { label: t('location-notice.action.accept'), type: 'lightPrimary', answer: 'Y' },
      ],
      '',
    );
    if (answer) safeLocalStorage.setItem(LOCATION_NOTICE, answer);
  };

  const showPrivacyNotice = async (): Promise<void> => {
    // Unlike the location notice, only a stored 'Y' counts here; any other value shows the notice
    // again.
    if (!isOn('enablePrivacyNotice') || safeLocalStorage.getItem(PRIVACY_NOTICE) === 'Y') return;
    const isAnswered = await choose(
      {
        icon: <CoinBell width={240} height={240} aria-hidden />,
        title: t('privacy-notice.title'),
        content: t('privacy-notice.description'),
      },
      [
        { label: t('privacy-notice.action.not-now'), type: 'overlaySecondary', answer: true },
        {
          label: t('privacy-notice.action.read-more.button'),
          type: 'lightPrimary',
          answer: true,
          // Opening the page is an extra: this button answers true like the other, so reading more
          // also settles the notice.
          onClick: () => open(t('privacy-notice.action.read-more.link')),
        },
      ],
      false,
    );
    // A false result leaves storage untouched, and the next call asks again.
    if (isAnswered) safeLocalStorage.setItem(PRIVACY_NOTICE, 'Y');
  };

  return { showLocationNotice, showPrivacyNotice };
}
