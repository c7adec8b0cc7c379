import type { FunctionComponent, MouseEvent, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { DxaBellIllustration } from '@/assets/login/DxaBellIllustration';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { DxaSadFaceIllustration } from '@/assets/login/DxaSadFaceIllustration';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import type { IconProps } from '@/icons/IconProps';
import type { GenericDialogOptions } from '@/modules/shared/dialogs/dialogQueue';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { BiometricType } from '@/services/bridge/records';
import { useBrowser } from '@/services/bridge/useBrowser';
import { isMember } from '@/services/environment/environment';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import { useDxaLoginStore } from '../stores/useDxaLoginStore';
import { createErrorMessage } from './createErrorMessage';
import type { LoginFormProps } from './LoginForm';
import { DXA_FORGOT_ACTION_ERRORS, LOGIN_ATTEMPT_FAILED, type LoginErrorTexts } from './loginErrorTexts';
import { useDxaRedirect } from './useDxaRedirect';
import { usePasswordReset } from './usePasswordReset';

const ACTION = 'pages.login.error-modal.action';

interface LoginDialog extends Pick<GenericDialogOptions, 'tag' | 'actions'> {
  illustration?: FunctionComponent<IconProps>;
  title?: ReactNode;
  content?: ReactNode;
}

/** The dialogs through which every road of the log-in tells why it does not go on, each with a way on. */
export function useDxaLoginErrors({ loginForm }: LoginFormProps = {}) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const isNative = useIsNativeApp();
  const { open } = useBrowser();
  const { showGenericDialog, hide } = useGenericDialog();
  const { openForgottenPassword, changePassword } = usePasswordReset();
  const { handleMfaVerifiedRedirect, handlePreLoginRedirect, handleUnauthenticatedRedirect } =
    useDxaRedirect();

  const resetForm = () => loginForm?.resetFields();
  const exit = isNative ? handlePreLoginRedirect : handleUnauthenticatedRedirect;

  const openLink = (event: MouseEvent<HTMLElement>) => {
    event.preventDefault();
    event.stopPropagation();
    const link = event.target instanceof Element && event.target.closest('a');
    if (link) open(link.href);
  };

  const showDialog = ({ illustration: Illustration = DxaErrorIllustration, ...dialog }: LoginDialog) => {
    const { title, content } = createErrorMessage(t);
    const message = { title: dialog.title ?? title, content: dialog.content ?? content };
    const hasLink = Object.values(message).some((text) => typeof text === 'string' && /<a\s/i.test(text));
    showGenericDialog({
      ...dialog,
      ...message,
      icon: <Illustration width={240} height={240} />,
      dialogClassName: isDesktop ? 'desktop-dialog' : undefined,
      parseTextAsHTML: true,
      onMessageClick: hasLink ? openLink : undefined,
    });
  };

  const showLoginError = (code?: string, content?: ReactNode, title?: ReactNode): void => {
    const ok = {
      label: t(`${ACTION}.ok`),
      type: 'lightPrimary',
      onClick: () => {
        resetForm();
        handleUnauthenticatedRedirect();
      },
    };
    const resetPassword = {
      label: t(`${ACTION}.forgot`),
      type: 'overlaySecondary',
      onClick: () => {
        resetForm();
        openForgottenPassword();
      },
    };
    const later = {
      label: t(`${ACTION}.maybe-later`),
      type: 'lightPrimary',
      onClick: () => {
        resetForm();
        if (isNative) handlePreLoginRedirect();
      },
    };
    showDialog({
      content,
      title,
      actions: DXA_FORGOT_ACTION_ERRORS.has(code) ? [resetPassword, later] : [ok],
    });
  };

  /** For a log-in that the back end refused: the texts of its code. */
  const showLoginRefusal = (code: string | undefined, texts: LoginErrorTexts): void => {
    const { content, title } = createErrorMessage(t, texts.get(code ?? ''));
    showLoginError(code, content, title);
  };

  /** For an answer that accepts the password but opens no session. */
  const showIncompleteAnswer = (): void => {
    const { content, title } = createErrorMessage(t, LOGIN_ATTEMPT_FAILED);
    showLoginError(undefined, content, title);
  };

  /** Leaves the relationship manager where he is: his sign-on begins with a page of its own. */
  const showRmSsoLoginError = (content?: ReactNode, title?: ReactNode): void => {
    const tag = 'rmLoginErrorTag';
    showDialog({
      tag,
      content,
      title,
      actions: [{ label: t(`${ACTION}.ok`), type: 'lightPrimary', onClick: () => hide(tag) }],
    });
  };

  const showRmSsoRefusal = (code: string | undefined, texts: LoginErrorTexts): void => {
    const { content, title } = createErrorMessage(t, texts.get(code ?? ''));
    showRmSsoLoginError(content, title);
  };

  const showExpiryDialog = (
    dialog: Omit<LoginDialog, 'actions'> & { tag: string },
    refusal: { label: string; onClick: () => void },
  ): void => {
    const session = getSessionNumber();
    // The check may have run twice: an answer to one copy of the dialog is the answer to both.
    const answer = (run: () => void) => () => {
      hide(dialog.tag);
      resetForm();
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
      { label: 'exit', onClick: exit },
    );

  const showPasswordAboutToExpireAlert = (content?: ReactNode, title?: ReactNode): void =>
    showExpiryDialog(
      { tag: 'passwordAboutToExpireAlertTag', illustration: DxaBellIllustration, content, title },
      { label: 'later', onClick: handleMfaVerifiedRedirect },
    );

  /** The device's risk is too high: nobody logs in from here. */
  const showTmxStatusHighError = (): void =>
    showDialog({
      ...createErrorMessage(t, 'ERR_SEC_INVALID_USER_CONTEXT'),
      actions: [
        {
          label: t('error.common.error-modal.action.ok'),
          type: 'lightPrimary',
          onClick: () => {
            resetForm();
            exit();
          },
        },
      ],
    });

  /** A change of password has switched biometric log-in off. */
  const showBiometricLoginError = (type = ''): void => {
    const name = type.trim().toLowerCase();
    const kind = isMember(BiometricType, name) ? name : BiometricType.UNSUPPORTED;
    showGenericDialog({
      icon: <DxaErrorIllustration />,
      title: t('biometric.error.login-change.title'),
      content: t('biometric.error.login-change.message', { key: t(`biometric.key.${kind}`) }),
      dialogClassName: isDesktop ? 'desktop-dialog' : undefined,
      actions: [
        {
          label: t('biometric.error.login-change.action.ok'),
          type: 'overlayPrimary',
          onClick: resetForm,
        },
      ],
    });
  };

  return {
    showLoginError,
    showLoginRefusal,
    showIncompleteAnswer,
    showRmSsoRefusal,
    showRmSsoLoginError,
    showPasswordExpiryAlert,
    showPasswordAboutToExpireAlert,
    showTmxStatusHighError,
    showBiometricLoginError,
  };
}
