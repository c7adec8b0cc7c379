import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';

/** The user name belongs to somebody else. The back end spells it so. */
export const DxaRegistrationErrorCode = {
  ERR_REGISTATION_REGISTERED_USER: 'ERR_REGISTATION_REGISTERED_USER',
} as const;

/** Tells the client why the bank does not take his new user name or password. */
export function useDxaCredentialErrorDialog() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showGenericDialog } = useGenericDialog();

  const showUpdateError = (
    content: string = t('GENERAL_EXCEPTION'),
    title: string = t('GENERAL_EXCEPTION_TITLE'),
  ): void => {
    showGenericDialog({
      icon: <DxaErrorIllustration width={240} height={240} />,
      title,
      content,
      actions: [{ label: t('error-modal.action.ok'), type: 'lightPrimary', onClick: () => {} }],
    });
  };

  return {
    showUpdateError,
    /** Shows the texts of the back end's code if they are among the known ones, else the general texts. */
    showRefusal: (code: string | undefined, knownCodes: readonly string[]): void => {
      if (code && knownCodes.includes(code)) showUpdateError(t(code), t(`${code}_TITLE`));
      else showUpdateError();
    },
  };
}
