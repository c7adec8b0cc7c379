import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import { useDisablePreLogin } from '@/modules/shared/biometrics/biometricCalls';
import { clearPhoneRegistration } from '@/modules/shared/biometrics/phoneRegistration';
import { useBiometricMigration } from '@/modules/shared/biometrics/useBiometricMigration';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUserContext } from '@/services/session/useUserContext';
import { useLoginNotice } from '../log-in/useLoginNotice';
import { useMultiFactorStatus } from '../log-in/useMultiFactorStatus';
import { isConsistent } from './biometricConsistency';

const BiometricConsistencyStatus = {
  CONSISTENT: 'consistent',
  INCONSISTENT: 'inconsistent',
  UNKNOWN: 'unknown',
} as const;

/** Switches biometric log-in off when the phone's registrations belong to different users, and says so. */
export function useBiometricConsistency() {
  const { getUserCommonContext } = useUserContext();
  const { loadInfo } = useBiometricSdk();
  const { isMigrationRequired, loadLegacyRegistrationInfo, closeMigration } = useBiometricMigration();
  const disableAtBackEnd = useDisablePreLogin();
  const { getMultiFactorInfo } = useMultiFactorStatus();
  const { showBiometricConsistencyNotice } = useLoginNotice();

  const check = async () => {
    const within = bindToSession();
    const facts = {
      loggedInUserId: getUserCommonContext().userId ?? '',
      ...(await within(getMultiFactorInfo())),
    };

    if (await within(isMigrationRequired())) {
      const biometricUserId = (await within(loadLegacyRegistrationInfo())).registeredUserId ?? '';
      if (isConsistent({ ...facts, biometricUserId, isMigrating: true }))
        return BiometricConsistencyStatus.CONSISTENT;
      await closeMigration();
      return BiometricConsistencyStatus.INCONSISTENT;
    }

    const { userId, deviceIdentifier, registerStatus } = await within(loadInfo());
    const biometricUserId = userId ?? '';
    if (!registerStatus || isConsistent({ ...facts, biometricUserId, isMigrating: false })) {
      return BiometricConsistencyStatus.CONSISTENT;
    }
    // Without its key the registration is of no use, whatever the back end answers.
    disableAtBackEnd({ userId: biometricUserId, identifier: deviceIdentifier }).catch(() => {});
    await clearPhoneRegistration();
    return BiometricConsistencyStatus.INCONSISTENT;
  };

  const showBiometricConsistency = async (): Promise<void> => {
    const status = await bindToSession()(
      check().catch((error) => {
        if (error) console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
        return BiometricConsistencyStatus.UNKNOWN;
      }),
    );
    if (status === BiometricConsistencyStatus.INCONSISTENT) await showBiometricConsistencyNotice();
  };

  return { showBiometricConsistency };
}
