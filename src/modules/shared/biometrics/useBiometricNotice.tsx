import { useTranslation } from 'react-i18next';
import { IllustrationFace } from '@/icons/IllustrationFace';
import { IllustrationTouch } from '@/icons/IllustrationTouch';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { useDialogChoice } from '../dialogs/useDialogChoice';

/** Tells the client that whoever is enrolled on the phone can log in, and asks whether he wants that. */
export function useBiometricNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'shared-modules.biometric.authorize-dialog' });
  const { getType } = useBiometricSdk();
  const { isIOSNative } = useDeviceInfo();
  const { choose } = useDialogChoice();

  const showUserAuthorizeNotice = async (): Promise<boolean> => {
    const type = await getType();
    return choose(
      {
        icon: type === BiometricType.FACE ? <IllustrationFace /> : <IllustrationTouch />,
        title: t('title'),
        content: t(`subtitle.${isIOSNative ? type : BiometricType.BIOMETRIC}`),
      },
      [
        { label: t('action.cancel'), type: 'overlaySecondary', answer: false },
        { label: t('action.enable'), type: 'overlayPrimary', answer: true },
      ],
      false,
    );
  };

  return { showUserAuthorizeNotice };
}
