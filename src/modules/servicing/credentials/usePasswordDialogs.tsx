import { useTranslation } from 'react-i18next';
import { MaintenanceIllustration } from '@/assets/login/MaintenanceIllustration';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { getApiErrorCode } from '../common/apiErrors';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { useMessageDialog } from '../common/useMessageDialog';

/** Groups of texts; "apiError" is the one for a password that was used before. */
type PasswordDialog = 'samePasswordError' | 'apiError' | 'invalidPasswordError' | 'logoutRequiredError';

const DIALOG_BY_CODE: readonly (readonly [RegExp, PasswordDialog])[] = [
  [/^ERR_DXO_LOGOUT_REQUIRED$/, 'logoutRequiredError'],
  [/^ERR_DXO_OLD_PWD_FAIL$/, 'invalidPasswordError'],
  [/^ERR_DXO_TEMPPWD_NEWPWD_SAME$|ERR_SEC_PWD_REUSE|password reuse/, 'apiError'],
];

/** Tells the client why his password stays as it was. */
export function usePasswordDialogs() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.changePassword' });
  const showMessage = useMessageDialog();
  const { showErrorDialogFromError } = useApiErrorDialog();
  const emit = useEmitEvent();

  const showDialog = (dialog: PasswordDialog): void =>
    showMessage({
      icon: <MaintenanceIllustration width={241} height={240} />,
      title: t(`${dialog}.title`),
      content: t(`${dialog}.content`),
      button: t(`${dialog}.ok`),
      onOk: dialog === 'logoutRequiredError' ? () => emit(AppEvent.ForceRedirectLogin) : undefined,
    });

  const showFailure = (error: unknown): void => {
    const code = getApiErrorCode(error);
    const [, dialog] = DIALOG_BY_CODE.find(([pattern]) => pattern.test(code)) ?? [];
    if (dialog) showDialog(dialog);
    else showErrorDialogFromError(error);
  };

  return { showDialog, showFailure };
}
