/*
 * Shows a question with two answers and keeps the reply in local storage, whose content decides at
 * the next mount whether to ask again. This component only stores the reply and acts on it no
 * further.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { LOGIN_STORAGE_KEY } from '@/modules/shared/log-in/storageKeys';
import { safeLocalStorage } from '@/services/browserStorage';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { DXA_LOGIN_PREFIX_CLASS } from '../prefixClass';

/** Asks once, on Android devices, whether the device profile may tell where the client is. */
export function LocationNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.pre-login.location-notice' });
  const { isAndroidNative } = useDeviceInfo();
  // The storage is read once, at the first render. Only null, meaning no reply yet, opens the
  // dialog: a stored "N" keeps it closed just as "Y" does.
  const [isOpen, setOpen] = useState(
    () => isAndroidNative && safeLocalStorage.getItem(LOGIN_STORAGE_KEY.LOCATION_NOTICE) === null,
  );

  // Returns a handler, so answer(false) in the actions below runs nothing until the button is
  // pressed.
  const answer = (isAccepted: boolean) => () => {
    safeLocalStorage.setItem(LOGIN_STORAGE_KEY.LOCATION_NOTICE, isAccepted ? 'Y' : 'N');
    setOpen(false);
  };

  return (
    <Dialog
      isOpen={isOpen}
      appendToRoot
      prefixClassName={DXA_LOGIN_PREFIX_CLASS}
      dialogAriaLabel={t('title')}
      title={t('title')}
      content={t('description')}
      actions={[
        { label: t('action.reject'), type: 'overlaySecondary', onClick: answer(false) },
        { label: t('action.accept'), type: 'lightPrimary', onClick: answer(true) },
      ]}
    />
  );
}
