import type { FormLegacyInstance } from '@/design-system/legacy-form/FormLegacyStore';
import { useFormLegacy } from '@/design-system/legacy-form/useFormLegacy';
import { DotLoading } from '../loading/DotLoading';
import { useDxaRedirect } from '../log-in/useDxaRedirect';
import { usePasswordReset } from '../log-in/usePasswordReset';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { DxaLoginForm } from './DxaLoginForm';
import { FooterAction, type FooterActionProps } from './FooterAction';
import { HeaderContent } from './HeaderContent';
import { NativeLoginPage } from './NativeLoginPage';
import { SplashScreenLoader } from './SplashScreenLoader';
import { useBiometricButton } from './useBiometricButton';
import { useBiometricType } from './useBiometricType';
import { useCanLogIn } from './useCanLogIn';
import { useLoginAttempt } from './useLoginAttempt';
import { useManagerSignOn } from './useManagerSignOn';
import { useOpenedLoginPage } from './useOpenedLoginPage';
import { usePasswordLogin } from './usePasswordLogin';
import { useIsSsoReturn, useSsoResponse } from './useSsoResponse';
import { WebLoginPage } from './WebLoginPage';

/** Where clients and relationship managers log in, and where a single sign-on of another site arrives. */
export function DxaLogin() {
  const isNative = useIsNativeApp();
  const isRmWebUser = useIsRmWebUser();
  const isSsoReturn = useIsSsoReturn();
  const [form] = useFormLegacy();
  const attempt = useLoginAttempt({ loginForm: form, isLoadingAtFirst: isSsoReturn });
  useOpenedLoginPage();
  useSsoResponse(attempt);
  const { signOn } = useManagerSignOn(attempt);
  const biometricType = useBiometricType();
  const { logIn } = usePasswordLogin(form, attempt, biometricType);
  const { handleBiometricLogin } = useBiometricButton(form, attempt, biometricType);
  const { openForgottenPassword } = usePasswordReset();
  const { handleForgotUsernameRedirect, handleRegisterRedirect } = useDxaRedirect();

  const loader = isNative ? <SplashScreenLoader /> : <DotLoading />;
  if (isSsoReturn) return loader;

  const Page = isNative ? NativeLoginPage : WebLoginPage;
  return (
    <>
      {attempt.isLoading && loader}
      <Page
        isLoading={attempt.isLoading}
        onClose={() => form.resetFields()}
        header={
          <HeaderContent biometricActionType={biometricType} formInstance={form} isRMUser={isRmWebUser} />
        }
        form={
          !isRmWebUser && (
            <DxaLoginForm
              formInstance={form}
              isWebLayout={!isNative}
              onFinish={logIn}
              onForgotPass={openForgottenPassword}
              onForgotUsername={handleForgotUsernameRedirect}
            />
          )
        }
        footer={
          <LoginActions
            form={form}
            biometricActionType={biometricType}
            handleRegister={handleRegisterRedirect}
            handleLogin={isRmWebUser ? signOn : form.submit}
            handleBiometricLogin={handleBiometricLogin}
          />
        }
      />
    </>
  );
}

interface LoginActionsProps extends Omit<FooterActionProps, 'loginButtonDisabled'> {
  form: FormLegacyInstance;
}

/** Apart, so that typing redraws no more than it has to. */
function LoginActions({ form, ...actions }: LoginActionsProps) {
  const isRmWebUser = useIsRmWebUser();
  const canLogIn = useCanLogIn(form);
  return <FooterAction loginButtonDisabled={!isRmWebUser && !canLogIn} {...actions} />;
}
