import { lazy, type Ref, Suspense, useImperativeHandle, useRef } from 'react';
import { useFormLegacy } from '@/design-system/legacy-form/useFormLegacy';
import { BiometricType } from '@/services/bridge/records';
import { useDxaBiometricType } from '../biometrics/useDxaBiometricType';
import { DotLoading } from '../loading/DotLoading';
import { useDxaRedirect } from '../log-in/useDxaRedirect';
import { useForgottenPassword } from '../log-in/useForgottenPassword';
import { useIsNativeApp } from '../platform/useIsNativeApp';
import { useIsRmLoginPath } from '../platform/useIsRmLoginPath';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { DxaLoginForm } from './DxaLoginForm';
import { HeaderContent } from './HeaderContent';
import { SplashScreenLoader } from './SplashScreenLoader';
import { type LoginAttempt, useLoginAttempt } from './useLoginAttempt';
import { useManagerSignOn } from './useManagerSignOn';
import { useOpenedLoginPage } from './useOpenedLoginPage';
import { usePasswordLogin } from './usePasswordLogin';
import { useIsSsoReturn, useSsoResponse } from './useSsoResponse';
import { WebLoginPage } from './WebLoginPage';

/** Browsers don't need what it brings. */
const NativeLoginPage = lazy(async () => ({ default: (await import('./NativeLoginPage')).NativeLoginPage }));

/** Where clients and relationship managers log in, and where a single sign-on of another site arrives. */
export function DxaLogin() {
  const isNative = useIsNativeApp();
  const isRmWebUser = useIsRmWebUser();
  const isSsoReturn = useIsSsoReturn();
  const [form] = useFormLegacy();
  const attempt = useLoginAttempt({ loginForm: form, isLoadingAtFirst: isSsoReturn });
  useOpenedLoginPage();
  useSsoResponse(attempt);
  const isManagerPage = useIsRmLoginPath();
  const managerSignOn = useRef<() => void>(null);
  const { biometricType } = useDxaBiometricType(BiometricType.FACE);
  const { logIn } = usePasswordLogin(form, attempt, biometricType);
  const { openForgottenPassword } = useForgottenPassword();
  const { handleForgotUsernameRedirect, handleRegisterRedirect } = useDxaRedirect();

  const loader = isNative ? <SplashScreenLoader /> : <DotLoading />;
  if (isSsoReturn) return loader;

  const Page = isNative ? NativeLoginPage : WebLoginPage;
  return (
    <Suspense>
      {attempt.isLoading && loader}
      {(isManagerPage || isRmWebUser) && <ManagerSignOn ref={managerSignOn} attempt={attempt} />}
      <Page
        form={form}
        attempt={attempt}
        biometricType={biometricType}
        header={
          <HeaderContent biometricActionType={biometricType} formInstance={form} isRMUser={isRmWebUser} />
        }
        fields={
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
        actions={{
          form,
          handleRegister: handleRegisterRedirect,
          handleLogin: isRmWebUser ? () => managerSignOn.current?.() : form.submit,
        }}
      />
    </Suspense>
  );
}

/** The relationship managers' road; it draws nothing, and the page of clients comes sooner without it. */
function ManagerSignOn({ attempt, ref }: { attempt: LoginAttempt; ref: Ref<() => void> }) {
  const { signOn } = useManagerSignOn(attempt);
  useImperativeHandle(ref, () => signOn);
  return null;
}
