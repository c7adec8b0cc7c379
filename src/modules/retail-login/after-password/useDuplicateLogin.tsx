/*
 * Looks in the log-in's answer for the mark of a second session and, if it is set, lets the client
 * choose between cancelling and confirming. Without the mark it returns at once, with no dialog
 * and no request.
 */
import { useTranslation } from 'react-i18next';
import { CoinBell } from '@/icons/CoinBell';
import { useDialogChoice } from '@/modules/shared/dialogs/useDialogChoice';
import { LOGIN_API_PATHS } from '../api';
import { type LoginResponse, readLoginData } from '../log-in/useLogin';
import { useLoginPost } from '../log-in/useLoginPost';
import { useStepFailure } from '../log-in/useStepFailure';

/** Asks a client who still has a session elsewhere whether this one shall replace it. */
export function useDuplicateLogin() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.login.duplicate-login-modal' });
  const { choose } = useDialogChoice();
  const confirm = useLoginPost(LOGIN_API_PATHS.DUPLICATE_LOGIN);
  const stopWithDialog = useStepFailure();

  const handleDuplicateLogin = async (response: LoginResponse): Promise<void> => {
    if (!readLoginData(response).isDuplicateLogin) return;
    const isConfirmed = await choose(
      { icon: <CoinBell width={240} height={240} aria-hidden />, title: t('title'), content: t('content') },
      [
        { label: t('action.cancel'), type: 'overlaySecondary', answer: false },
        { label: t('action.confirm'), type: 'overlayPrimary', answer: true },
      ],
      false,
    );
    // The rejection keeps the caller from its later steps; a plain return would let the log-in go
    // on unconfirmed.
    if (!isConfirmed) throw new Error('User cancelled duplicate login');
    // Sent only after the client has confirmed; a failed request is handed to the shared step
    // failure.
    await confirm({}).catch(stopWithDialog);
  };

  return { handleDuplicateLogin };
}
