import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { DxaErrorIllustration } from '@/assets/login/DxaErrorIllustration';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { useGenericDialog } from '@/modules/shared/dialogs/useGenericDialog';
import { BiometricType } from '@/services/bridge/records';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { isMember } from '@/services/environment/environment';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { createErrorMessage } from './createErrorMessage';
import type { LoginFormProps } from './LoginForm';
import { DXA_FORGOT_ACTION_ERRORS, LOGIN_ATTEMPT_FAILED, type LoginErrorTexts } from './loginErrorTexts';
import { useForgottenPassword } from './useForgottenPassword';
import { useLoginDialog } from './useLoginDialog';

const ACTION = 'pages.login.error-modal.action';

/** The dialogs through which every road of the log-in tells why it does not go on, each with a way on. */
export function useDxaLoginErrors({ loginForm }: LoginFormProps = {}) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const isNative = useIsNativeApp();
  const { showGenericDialog, hide } = useGenericDialog();
  const { showDialog } = useLoginDialog();
  const { openForgottenPassword } = useForgottenPassword();
  const { handlePreLoginRedirect, handleUnauthenticatedRedirect } = useDxaRedirect();

  const resetForm = () => loginForm?.resetFields();
  const exit = isNative ? handlePreLoginRedirect : handleUnauthenticatedRedirect;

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
    showTmxStatusHighError,
    showBiometricLoginError,
  };
}
