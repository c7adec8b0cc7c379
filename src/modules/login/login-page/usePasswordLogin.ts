import type { FormLegacyInstance, FormLegacyValues } from '@/design-system/legacy-form/FormLegacyStore';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import type { BiometricType } from '@/services/bridge/records';
import type { LoginAttempt } from '../attempt/useLoginAttempt';
import { useDxaInitLogin } from '../log-in/useDxaInitLogin';
import { useDxaInitRmLogin } from '../log-in/useDxaInitRmLogin';
import { useDxaLoginParams } from '../log-in/useDxaLoginParams';
import { useDxaManualLogin } from '../log-in/useDxaManualLogin';
import { useDxaRmLogin } from '../log-in/useDxaRmLogin';
import { usePostPasswordFlow } from '../log-in/usePostPasswordFlow';
import { useBiometricOwner } from './useBiometricOwner';

/** Logs a client, or a relationship manager in the phone app, in with what he has typed. */
export function usePasswordLogin(
  loginForm: FormLegacyInstance,
  attempt: LoginAttempt,
  biometricType: BiometricType,
) {
  const { isBusy, begin, whileOpen, resetAttempt, profileSessionId } = attempt;
  const { runPostPasswordFlow } = usePostPasswordFlow(attempt);
  const { executeInitLogin } = useDxaInitLogin({ loginForm });
  const { executeInitRMLogin } = useDxaInitRmLogin({ loginForm });
  const { getManualLoginParams, getRMLoginParams } = useDxaLoginParams({ loginForm });
  const { executeManualLogin } = useDxaManualLogin({ loginForm });
  const { executeRMLogin } = useDxaRmLogin({ loginForm });
  const { forgetOtherOwner } = useBiometricOwner(biometricType);

  const logInClient = async (values: FormLegacyValues) => {
    const [tmxSessionId] = await whileOpen(Promise.all([profileSessionId(), executeInitLogin()]));
    const request = await getManualLoginParams(tmxSessionId, values);
    return { userId: request.userId, response: await executeManualLogin(request) };
  };

  const logInManager = async (values: FormLegacyValues) => {
    const [tmxSessionId] = await whileOpen(Promise.all([profileSessionId(), executeInitRMLogin()]));
    const request = await getRMLoginParams(tmxSessionId, values);
    return { userId: request.userId, response: await executeRMLogin(request) };
  };

  /** A failed call has shown its own dialog. */
  const logIn = async (values: FormLegacyValues): Promise<void> => {
    if (isBusy()) return;
    try {
      begin();
      const { isRMUser } = useDxaLoginStore.getState();
      const { userId, response } = await (isRMUser ? logInManager : logInClient)(values);
      // Not before: a mistyped user name must not cost the phone's owner his registration.
      await forgetOtherOwner(userId);
      await runPostPasswordFlow(response, userId, response.data.data.responseBody.cifNumber ?? '');
      loginForm.resetFields();
    } catch {
      loginForm.resetFields();
      resetAttempt();
    }
  };

  return { logIn };
}
