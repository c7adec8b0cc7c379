/*
 * Runs the steps that follow accepted credentials one after another, from the duplicate session to
 * the redirect. Each awaited step is bound to the session that was current at the start, and a
 * rejection in one of them skips all the later ones. The soft-token step yields the flag for a new
 * log-in, which decides when the client becomes verified and is handed on to the notification step
 * and the redirect.
 */
import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import { BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useBiometricStatus } from '@/modules/shared/biometrics/useBiometricStatus';
import { useChangeUsernamePassword } from '@/modules/shared/change-credential/useChangeUsernamePassword';
import { isUserRemembered } from '@/modules/shared/log-in/rememberedUser';
import { useModularMaintenance } from '@/modules/shared/log-in/useModularMaintenance';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useBiometricConsistency } from '../biometrics/useBiometricConsistency';
import { useBiometricEntry } from '../biometrics/useBiometricEntry';
import { useBiometricRegistration } from '../biometrics/useBiometricRegistration';
import { LoginType } from '../log-in/records';
import type { LoginResponse } from '../log-in/useLogin';
import { useUserInfo } from '../remembered-user/useUserInfo';
import { useMultiFactor } from '../second-factor/useMultiFactor';
import { LoginPageType, useLoginStore } from '../stores/useLoginStore';
import { useRedirect } from '../useRedirect';
import { useAppFilling } from './useAppFilling';
import { useCustomerProfile } from './useCustomerProfile';
import { useDuplicateLogin } from './useDuplicateLogin';
import { useNotification } from './useNotification';

/** Everything between accepted credentials and the landing. */
export function useRedirectPrerequisite() {
  const { handleDuplicateLogin } = useDuplicateLogin();
  const { handleAppFilling } = useAppFilling();
  const { handleChangePass } = useChangeUsernamePassword();
  const { handleSMSMultiFactor, handleSoftTokenMultiFactor } = useMultiFactor();
  const { setUserInfo } = useUserInfo();
  const biometricStatus = useBiometricStatus();
  const { showBiometricConsistency } = useBiometricConsistency();
  const { showBiometricEntry } = useBiometricEntry();
  const { doBiometricRegistration } = useBiometricRegistration();
  const { fetchModularMaintenanceList } = useModularMaintenance();
  const { fetchCustomerProfile } = useCustomerProfile();
  const { doNotificationRegistration } = useNotification();
  const { handleMfaRedirect } = useRedirect();
  const { setAuthStatus } = useAuthStatus();

  /** He said so before he logged in, or says so now; only a device's first user is asked. */
  const wantsBiometrics = async (wasRemembered: boolean): Promise<boolean> => {
    // Read from the store at the time of the call, because a value taken at render could be out of
    // date after the steps before this one.
    if (useLoginStore.getState().loginPageType === LoginPageType.BIOMETRIC) return true;
    if (wasRemembered) return false;
    // A status that cannot be read becomes undefined, which is not DISABLE, so the client is not
    // asked and the log-in goes on.
    const status = await untilSessionEnds(biometricStatus.get()).catch(() => undefined);
    return status === BiometricRegisterStatus.DISABLE && showBiometricEntry();
  };

  /** Rejects when a step stops the log-in, and with no value when the session ends during one. */
  const handleRedirectPrerequisite = async (response: LoginResponse, loginType: LoginType): Promise<void> => {
    const within = bindToSession();
    // Must be read before setUserInfo runs below: the question is whether a user was remembered
    // before this log-in, not after it.
    const wasRemembered = isUserRemembered();

    await within(handleDuplicateLogin(response));
    await within(handleAppFilling('login'));
    await within(handleChangePass());
    await within(handleSMSMultiFactor(response));
    await within(setUserInfo());
    await within(showBiometricConsistency());
    const reLogin = await within(handleSoftTokenMultiFactor());
    // A biometric log-in needs no registration. A client who chose the biometric page but logged
    // in by password passes both tests and is registered without being asked again.
    if (loginType !== LoginType.BIOMETRIC && (await within(wantsBiometrics(wasRemembered)))) {
      await within(doBiometricRegistration());
    }
    // The two do not depend on each other, so they run together. A profile that cannot be fetched
    // does not reject, but a rejected change of password does and ends the log-in here.
    await within(Promise.all([fetchModularMaintenanceList(), fetchCustomerProfile()]));
    // No earlier: the profile may force a change of password, and a verified client could type his way past it.
    if (!reLogin) setAuthStatus(AuthStatus.MFA_VERIFIED);
    // After a new log-in the status has not been set above; this step sets it once the soft token
    // is processed, and only if the registration is to be shown.
    await within(doNotificationRegistration(reLogin));
    handleMfaRedirect(reLogin);
  };

  return { handleRedirectPrerequisite };
}
