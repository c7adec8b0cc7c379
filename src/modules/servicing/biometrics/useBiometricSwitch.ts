/*
 * Keeps one on/off flag in step with the status that get() reports. It is read on mount and again
 * when the app returns to the foreground, and is set directly once register or disable has
 * succeeded. Status readings share one latest-request guard, so a reading that is no longer wanted
 * can't overwrite a newer state. Both changes run through the same submission, and their failures
 * end in tell, which turns them into messages.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { clearPhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { BiometricError, BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useBiometricDisable } from '@/modules/shared/biometrics/useBiometricDisable';
import { useBiometricError } from '@/modules/shared/biometrics/useBiometricError';
import { useBiometricRegister } from '@/modules/shared/biometrics/useBiometricRegister';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { isMember } from '@/services/environment/environment';
import { useDeviceInfo } from '@/services/environment/useDeviceInfo';
import { AppEvent } from '@/services/events/AppEvent';
import { useSubscribeEvent } from '@/services/events/useSubscribeEvent';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLatestRequest } from '@/services/session/latestRequest';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useUserContext } from '@/services/session/useUserContext';
import { isFields } from '@/services/unknownValues';
import { useSubmission } from '../common/useSubmission';

/** The client himself has ended the enrolment: nothing needs telling. */
const DECLINED: readonly unknown[] = [
  BiometricError.TNC_DISAGREE,
  BiometricError.AUTHORIZE_CANCEL,
  BiometricError.CANCEL_DETACH_ALL,
];

/**
 * Last stop for failures that reach no dialog, including a failure of the dialog itself.
 */
const logFailure = (error: unknown) =>
  console.error('[SDK Error] Biometric SDK Error', describeFailure(error));

/** Whether this phone logs in by biometrics, and the two ways to change that. */
export function useBiometricSwitch() {
  const { get } = useDxaBiometricStatus();
  const { register } = useBiometricRegister();
  const { disable } = useBiometricDisable();
  const { handleBiometricError } = useBiometricError();
  const { loadInfo } = useBiometricSdk();
  const { getDeviceUUID } = useDeviceInfo();
  const { getUserCommonContext } = useUserContext();
  const { isBusy, submit } = useSubmission();
  const reading = useLatestRequest();
  const [isOn, setOn] = useState(false);
  // The function itself is passed, so React calls it once and the number stays that of the first
  // render.
  const [session] = useState(getSessionNumber);

  /** Also a client who has left the page: he believes that the switch has moved. */
  const tell = (kind: BiometricError, failure?: unknown) => {
    // A call may outlast the session it began in; its message must not appear in the next one.
    if (!isCurrentSession(session)) return;
    const description =
      isFields(failure) && typeof failure.description === 'string' ? failure.description : undefined;
    // Not awaited, so callers go on while the message is up.
    handleBiometricError(kind, { description }).catch(logFailure);
  };

  // A failed reading counts as off, but only an enrolment change is told every time.
  const readStatus = async ({ tellsInactive = false } = {}): Promise<void> => {
    const isWanted = reading.begin();
    try {
      const status = await get();
      if (isWanted()) setOn(status === BiometricRegisterStatus.ENABLE);
    } catch (failure) {
      if (!isWanted()) return;
      setOn(false);
      if (failure === BiometricError.ENROLLMENT_CHANGE) {
        // The registration is gone before the message appears.
        await clearPhoneRegistration();
        tell(failure);
      } else if (failure === BiometricError.INACTIVE && tellsInactive) {
        tell(failure);
      }
    }
  };

  // The effect event sees the latest readStatus without being a dependency, so the reading happens
  // on mount only. void matters: a returned promise would be taken for a clean-up function.
  const readFirst = useEffectEvent(() => void readStatus());
  useEffect(() => readFirst(), []);
  useSubscribeEvent({
    eventType: AppEvent.ApplicationDidEnterForeground,
    // INACTIVE is told here but not on mount.
    listener: () => void readStatus({ tellsInactive: true }),
  });

  const switchOn = () =>
    submit(async () => {
      const deviceId = await getDeviceUUID();
      try {
        await register(getUserCommonContext().userId ?? '', deviceId);
        // The phone's own prompt may have started a reading, which tells of the time before.
        reading.reset();
        setOn(true);
      } catch (failure) {
        if (DECLINED.includes(failure)) return;
        // A known kind keeps its own message; anything else is told as NETWORK, with its
        // description if it has one.
        tell(isMember(BiometricError, failure) ? failure : BiometricError.NETWORK, failure);
      }
    }).catch(logFailure);

  const switchOff = () =>
    submit(async (isWanted) => {
      const { userId, deviceIdentifier } = await loadInfo();
      try {
        await disable({ userId: userId ?? '', identifier: deviceIdentifier ?? '' });
        // A reading begun before the change could otherwise turn the switch on again.
        reading.reset();
        setOn(false);
      } catch (failure) {
        tell(BiometricError.NETWORK, failure);
        // The phone forgets its registration first, so it may be gone all the same.
        if (isWanted()) await readStatus();
      }
    }).catch(logFailure);

  return { isOn, isBusy, switchOn, switchOff };
}
