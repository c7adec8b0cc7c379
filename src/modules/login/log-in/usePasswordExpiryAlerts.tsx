import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { DxaBellIllustration } from '@/assets/login/DxaBellIllustration';
import { DxaSadFaceIllustration } from '@/assets/login/DxaSadFaceIllustration';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useDxaRedirect } from '../common/useDxaRedirect';
import type { LoginFormProps } from './LoginForm';
import { useChangePassword } from './useChangePassword';
import { type LoginDialog, useLoginDialog } from './useLoginDialog';

const ACTION = 'pages.login.error-modal.action';

/** Tells a client who has logged in that his password has ended, or soon will. */
export function usePasswordExpiryAlerts({ loginForm }: LoginFormProps) {
  const { t } = useTranslation();
  const isNative = useIsNativeApp();
  const { hide } = useGenericDialog();
  const { showDialog } = useLoginDialog();
  const { changePassword } = useChangePassword();
  const { handleMfaVerifiedRedirect, handlePreLoginRedirect, handleUnauthenticatedRedirect } =
    useDxaRedirect();

  const showExpiryDialog = (
    dialog: Omit<LoginDialog, 'actions'> & { tag: string },
    refusal: { label: string; onClick: () => void },
  ): void => {
    const session = getSessionNumber();
    // The check may have run twice: an answer to one copy of the dialog is the answer to both.
    const answer = (run: () => void) => () => {
      hide(dialog.tag);
      loginForm?.resetFields();
      // It was asked of this session's client; the next one may have more to prove.
      if (isCurrentSession(session)) run();
    };
    const refuse = () => {
      useDxaLoginStore.getState().clearPasswordExpiryInfo();
      refusal.onClick();
    };
    showDialog({
      ...dialog,
      actions: [
        { label: t(`${ACTION}.${refusal.label}`), type: 'overlaySecondary', onClick: answer(refuse) },
        {
          label: t(`${ACTION}.changePasswordNowButton`),
          type: 'lightPrimary',
          onClick: answer(changePassword),
        },
      ],
    });
  };

  const showPasswordExpiryAlert = (content?: ReactNode, title?: ReactNode): void =>
    showExpiryDialog(
      { tag: 'passwordExpiryAlertTag', illustration: DxaSadFaceIllustration, content, title },
      { label: 'exit', onClick: isNative ? handlePreLoginRedirect : handleUnauthenticatedRedirect },
    );

  const showPasswordAboutToExpireAlert = (content?: ReactNode, title?: ReactNode): void =>
    showExpiryDialog(
      { tag: 'passwordAboutToExpireAlertTag', illustration: DxaBellIllustration, content, title },
      { label: 'later', onClick: handleMfaVerifiedRedirect },
    );

  return { showPasswordExpiryAlert, showPasswordAboutToExpireAlert };
}
