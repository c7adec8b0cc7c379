import { useTranslation } from 'react-i18next';
import { CommonError } from '@/icons/CommonError';
import type { DialogAction } from '@/modules/shared/dialogs/dialogQueue';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useExternalLinkHandler } from '@/modules/shared/frame/useExternalLinkHandler';
import { usePreferenceForceUpgrade } from '@/modules/shared/system-preferences/usePreferenceForceUpgrade';
import { usePreferenceMaintenance } from '@/modules/shared/system-preferences/usePreferenceMaintenance';
import type { WithLoginForm } from '../form/useFormInstance';
import { useOptionalAction } from '../register-reset/useOptionalAction';
import { useTokenErrors } from './useTokenErrors';

const SystemBlockingErrors = {
  ERR_SEC_FORCE_UPGRADE: 'ERR_SEC_FORCE_UPGRADE',
  ERR_SEC_MAINTENANCE: 'ERR_SEC_MAINTENANCE',
} as const;

/** The refusals that a new password may mend. */
const InvalidCredential: readonly unknown[] = [
  'ERR_SEC_USER_ROLE_NOT_FOUND',
  'ERR_SEC_INVALID_CREDENTIALS',
  'ERR_SEC_LOGIN_FAILED',
  'ERR_SEC_USER_LOCKED',
];

/** How the failures of a log-in reach the client. */
export function useLoginErrors({ loginForm }: WithLoginForm = {}) {
  const { t } = useTranslation();
  const { showGenericDialog } = useGenericDialog();
  const { handleLinkClick } = useExternalLinkHandler();
  const { showForceUpgradeDialog } = usePreferenceForceUpgrade();
  const { showMaintenanceDialog } = usePreferenceMaintenance();
  const { handleForgotPass } = useOptionalAction();
  const tokenErrors = useTokenErrors({ loginForm });

  const createAction = (name: string, onClick: () => void, type = 'lightPrimary'): DialogAction => ({
    label: t(`pages.login.error-modal.action.${name}`),
    type,
    onClick,
  });

  const showError = (text: string | undefined, ...actions: DialogAction[]): void => {
    showGenericDialog({
      icon: <CommonError width={240} height={240} aria-hidden />,
      content: text || t('error.common.GENERAL_EXCEPTION'),
      parseTextAsHTML: true,
      onMessageClick: handleLinkClick,
      actions,
    });
  };

  const showSystemBlockingError = (code?: string, title?: string, description?: string): void => {
    const texts = [title || undefined, description || undefined] as const;
    if (code === SystemBlockingErrors.ERR_SEC_FORCE_UPGRADE) showForceUpgradeDialog(...texts);
    else if (code === SystemBlockingErrors.ERR_SEC_MAINTENANCE) void showMaintenanceDialog(...texts);
    else
      showError(
        description,
        createAction('ok', () => {}),
      );
  };

  const showLoginError = (code?: string, text?: string): void => {
    const resetForm = () => loginForm?.resetForm();
    const forgot = () => {
      resetForm();
      handleForgotPass();
    };
    if (InvalidCredential.includes(code)) {
      showError(
        text,
        createAction('forgot', forgot, 'overlaySecondary'),
        createAction('try-again', resetForm),
      );
    } else {
      showError(text, createAction('ok', resetForm));
    }
  };

  return { showSystemBlockingError, showLoginError, ...tokenErrors };
}
