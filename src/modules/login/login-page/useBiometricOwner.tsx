import { useTranslation } from 'react-i18next';
import { IllustrationError } from '@/icons/IllustrationError';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsOpen } from '@/services/session/useIsOpen';

/** The phone logs one person in by biometrics. */
export function useBiometricOwner(biometricType: BiometricType) {
  const { t } = useTranslation();
  const isNative = useIsNativeApp();
  const { loadInfo } = useBiometricSdk();
  const { choose } = useDialogChoice();
  const isOpen = useIsOpen();

  /** When somebody else logs in by password, the phone forgets its owner; the client reads so before he goes on. */
  const forgetOtherOwner = async (userId: string): Promise<void> => {
    if (!isNative) return;
    try {
      const owner = await loadInfo();
      if (!isOpen() || !owner.registerStatus || owner.userId === userId) return;
      const { clearPhoneRegistration } = await import('@/modules/shared/biometrics/phoneRegistration');
      await clearPhoneRegistration();
    } catch (error) {
      console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      return;
    }
    const key = t(`biometric.key.${biometricType}`);
    const message = useDxaLoginStore.getState().isRMUser ? 'RM.message' : 'message';
    await choose(
      {
        icon: <IllustrationError />,
        title: t('biometric.error.register-change.title'),
        content: t(`biometric.error.register-change.${message}`, { key }),
      },
      [
        {
          label: t('pages.login.biometric-disabled-notice-modal.action.ok'),
          type: 'overlayPrimary',
          answer: undefined,
        },
      ],
      undefined,
    );
  };

  return { forgetOtherOwner };
}
