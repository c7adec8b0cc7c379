import { useTranslation } from 'react-i18next';
import { IllustrationError } from '@/icons/IllustrationError';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';

export function useLoginNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login.biometric-disabled-notice-modal' });
  const { choose } = useDialogChoice();

  return {
    /** Only testers see it, so it is not translated. Answers whether to skip. */
    showSkipSoftTokenNotice: (): Promise<boolean> =>
      choose(
        { content: 'Skip Soft Token ?' },
        [
          { label: 'No', type: 'overlaySecondary', answer: false },
          { label: 'Yes', type: 'lightPrimary', answer: true },
        ],
        false,
      ),

    showBiometricConsistencyNotice: (): Promise<void> =>
      choose(
        {
          icon: <IllustrationError width={240} height={240} aria-hidden />,
          title: t('title'),
          content: t('content'),
        },
        [{ label: t('action.ok'), type: 'overlayPrimary', answer: undefined }],
        undefined,
      ),
  };
}
