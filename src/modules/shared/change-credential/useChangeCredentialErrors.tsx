import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import { useGenericDialog } from '../dialogs/useGenericDialog';
import type { PasswordForm, UsernameForm } from './useChangeUsernamePasswordForm';

/** Tells the client that a change failed. He then enters everything anew. */
export function useChangeCredentialErrors({
  passwordForm,
  usernameForm,
}: {
  passwordForm: PasswordForm;
  usernameForm: UsernameForm;
}) {
  const { t } = useTranslation();
  const { showGenericDialog } = useGenericDialog();

  const showChangePasswordError = (description?: string): void => {
    showGenericDialog({
      icon: <CommonError width={240} height={240} />,
      // The module around the flow may have its own general text.
      content:
        description || t(['error.common.GENERAL_EXCEPTION', 'shared-modules.error.common.GENERAL_EXCEPTION']),
      actions: [
        {
          label: t('shared-modules.change-password.error-modal.action.ok'),
          type: 'lightPrimary',
          onClick: () => {
            passwordForm.resetForm();
            usernameForm.resetForm();
          },
        },
      ],
    });
  };

  return { showChangePasswordError };
}
