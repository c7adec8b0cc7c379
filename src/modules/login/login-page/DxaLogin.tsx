/*
 * Puts the log-in page together and decides which of its parts are needed. The return from a
 * single sign-on draws only a loader while its answer is dealt with; otherwise the phone's or the
 * browser's page gets the same form, header, fields and actions. A password travels from the
 * form's submit through a ref to PasswordLogin, a manager's sign-on from the button through
 * another ref to ManagerSignOn. Both are components that draw nothing, so that their hooks run
 * only where they are mounted. One log-in attempt is shared by all these ways and tells when the
 * page is busy.
 */
import { type Ref, Suspense, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useLocation } from 'react-router';
import { DotLoading } from '@/design-system/animation/DotLoading';
import type { FormLegacyInstance, FormLegacyValues } from '@/design-system/legacy-form/FormLegacyStore';
import { useFormLegacy } from '@/design-system/legacy-form/useFormLegacy';
import { useDxaBiometricType } from '@/modules/shared/biometrics/useDxaBiometricType';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { refocusScreen } from '@/modules/shared/transitions/screenFocus';
import { BiometricType } from '@/services/bridge/records';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { untilIdle } from '@/services/untilIdle';
import { type LoginAttempt, useLoginAttempt } from '../attempt/useLoginAttempt';
import { SplashScreenLoader } from '../common/SplashScreenLoader';
import { useDxaRedirect } from '../common/useDxaRedirect';
import { useForgottenPassword } from '../log-in/useForgottenPassword';
import { useFormByAddress, useOpenedLoginPage } from '../log-in/useOpenedLoginPage';
import { useIsRmLoginPath } from '../platform/useIsRmLoginPath';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { DxaLoginForm } from './DxaLoginForm';
import { HeaderContent } from './HeaderContent';
import { useManagerSignOn } from './useManagerSignOn';
import { usePasswordLogin } from './usePasswordLogin';
import { useIsSsoReturn, useSsoResponse } from './useSsoResponse';
import { WebLoginPage } from './WebLoginPage';

/** Browsers don't need what it brings. */
export const NativeLoginPage = lazyPage(async () => (await import('./NativeLoginPage')).NativeLoginPage);

/** Where clients and relationship managers log in, and where a single sign-on of another site arrives. */
export function DxaLogin() {
  // A link to the managers' log-in may change no more than this, and opens the page anew like any other.
  return <LoginPage key={useLocation().hash} />;
}

/**
 * Keeps all hooks above the early return for a single sign-on, because their number and order must
 * not change between renders. The effect hands refocusScreen to React as its cleanup, so it runs
 * when loading ends, or when the page goes while still loading, and not when loading starts.
 */
function LoginPage() {
  const isNative = useIsNativeApp();
  const isRmWebUser = useIsRmWebUser();
  const isSsoReturn = useIsSsoReturn();
  const [form] = useFormLegacy();
  const attempt = useLoginAttempt({ loginForm: form, isLoadingAtFirst: isSsoReturn });
  useOpenedLoginPage();
  useFormByAddress();
  const isManagerPage = useIsRmLoginPath();
  // Filled by ManagerSignOn once it is mounted and null until then, hence the optional call in
  // handleLogin.
  const managerSignOn = useRef<() => void>(null);
  const passwordLogin = usePasswordLoginInTime();
  const { biometricType } = useDxaBiometricType(BiometricType.FACE);
  const { openForgottenPassword } = useForgottenPassword();
  const { handleForgotUsernameRedirect, handleRegisterRedirect } = useDxaRedirect();

  // The page is inert meanwhile, and loses the focus.
  useEffect(() => (attempt.isLoading ? refocusScreen : undefined), [attempt.isLoading]);

  const loader = isNative ? <SplashScreenLoader /> : <DotLoading />;
  if (isSsoReturn) {
    return (
      <>
        <SsoReturn attempt={attempt} />
        {loader}
      </>
    );
  }

  // Both pages take the same props. For a manager in a browser there are no fields, and the button
  // signs on directly; for everybody else it submits the form, whose onFinish passes the values to
  // passwordLogin.logIn.
  const Page = isNative ? NativeLoginPage : WebLoginPage;
  return (
    <Suspense>
      {attempt.isLoading && loader}
      {passwordLogin.isThere && (
        <PasswordLogin ref={passwordLogin.ref} form={form} attempt={attempt} biometricType={biometricType} />
      )}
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
              onFinish={passwordLogin.logIn}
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

type PasswordLogIn = (values: FormLegacyValues) => void;

/** The page comes first. What it needs once a client has filled it in follows while he reads, or at the latest then. */
function usePasswordLoginInTime() {
  const ref = useRef<PasswordLogIn>(null);
  const [isThere, setIsThere] = useState(false);
  // Mounts PasswordLogin in the idle time after the first drawing; void keeps the promise from
  // being taken for a cleanup.
  useEffect(() => void untilIdle().then(() => setIsThere(true)), []);
  const logIn: PasswordLogIn = (values) => {
    // Mounts PasswordLogin before the next line runs, if idle time hasn't come yet. With an
    // ordinary update the ref would still be null there, and the client's submit would be lost
    // without a word. It must not be reached while React is rendering.
    flushSync(() => setIsThere(true));
    ref.current?.(values);
  };
  return { ref, isThere, logIn };
}

interface PasswordLoginProps {
  form: FormLegacyInstance;
  attempt: LoginAttempt;
  biometricType: BiometricType;
  ref: Ref<PasswordLogIn>;
}

function PasswordLogin({ form, attempt, biometricType, ref }: PasswordLoginProps) {
  const { logIn } = usePasswordLogin(form, attempt, biometricType);
  // Without a list of dependencies the handle is renewed after each render, so a submit meets the
  // logIn made from the latest attempt and biometric type.
  useImperativeHandle(ref, () => logIn);
  return null;
}

/**
 * A component only so that the hook, which can't be called conditionally, runs on a return from a
 * single sign-on and nowhere else.
 */
function SsoReturn({ attempt }: { attempt: LoginAttempt }) {
  useSsoResponse(attempt);
  return null;
}

/** The relationship managers' road; it draws nothing, and the page of clients comes sooner without it. */
function ManagerSignOn({ attempt, ref }: { attempt: LoginAttempt; ref: Ref<() => void> }) {
  const { signOn } = useManagerSignOn(attempt);
  // Puts signOn itself into the ref, for the page's button to call.
  useImperativeHandle(ref, () => signOn);
  return null;
}
