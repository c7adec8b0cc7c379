/*
 * Draws the phone's log-in page and owns the form that the manual and the biometric log-in share.
 * The layer below calls `doLogin`, which picks the handler by type and passes it to `attempt`;
 * when the attempt ends, the fields are reset. As the page opens it also updates the status of the
 * second factors and renews the gate of the attempts.
 */
import { useEffect, useEffectEvent } from 'react';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { ModuleName } from '@/services/configuration/moduleName';
import { useConfig } from '@/services/configuration/useConfig';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { useHandleBiometricLogin } from '../attempt/useHandleBiometricLogin';
import { useHandleManualLogin } from '../attempt/useHandleManualLogin';
import { BiometricEntry } from '../biometrics/BiometricEntry';
import { useFormInstance } from '../form/useFormInstance';
import { LoginType } from '../log-in/records';
import { useLoginAttempt } from '../log-in/useLoginAttempt';
import { useMultiFactorStatus } from '../log-in/useMultiFactorStatus';
import { useTmx } from '../native/useTmx';
import { PageLoading } from '../parts/PageLoading';
import { Passcode } from '../passcode/Passcode';
import { useLoginStore } from '../stores/useLoginStore';
import { Username } from './Username';

/** The phone's log-in page: a keypad or a form, as the market has it. */
export function MobileLogin() {
  const { form: loginForm } = useFormInstance();
  const { isConfigEnabled } = useConfig();
  const { handleManualLogin } = useHandleManualLogin({ loginForm });
  const { handleBiometricLogin } = useHandleBiometricLogin({ loginForm });
  const { updateOfflinePinStatus, updateCFCARegistrationStatus } = useMultiFactorStatus(loginForm);
  const { profileSessionId } = useTmx();

  // Reads the store directly, because an attempt may have changed `returningCustomer` since this
  // render. A returning client keeps his other values and loses the password; for anyone else all
  // fields go back to their defaults.
  const doResetFields = () => {
    const kept = useLoginStore.getState().returningCustomer
      ? { ...loginForm.getValues(), password: '' }
      : undefined;
    // Keeps the original defaults; otherwise the values passed in would become what a later plain
    // reset returns to.
    loginForm.reset(kept, { keepDefaultValues: true });
  };

  const { loading, attempt, renewGate } = useLoginAttempt({
    profile: profileSessionId,
    onEnd: doResetFields,
  });
  // Every type but the biometric one takes the manual path.
  const doLogin = (type: LoginType) =>
    attempt(type === LoginType.BIOMETRIC ? handleBiometricLogin : handleManualLogin);

  // An effect event sees the latest render without being a dependency, so the effect below can run
  // on mounting alone. The two updates are not awaited, and the page draws without them.
  const start = useEffectEvent(() => {
    void updateOfflinePinStatus();
    void updateCFCARegistrationStatus();
    renewGate();
  });
  useEffect(() => start(), []);
  useSubscribeEvent({ eventType: AppEvent.SoftTokenStatusChanged, listener: updateOfflinePinStatus });

  const Layer = isConfigEnabled(ModuleName.COMMON, 'enablePasscode') ? Passcode : Username;
  return (
    <PageLayout enableBottomSafeArea={false}>
      <PageLoading loading={loading} />
      <Layer loginForm={loginForm} doLogin={doLogin} doResetFields={doResetFields} />
      <BiometricEntry />
    </PageLayout>
  );
}
