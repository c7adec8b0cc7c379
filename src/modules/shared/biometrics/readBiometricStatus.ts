import { getBridge } from '@/services/bridge/bridge';
import { BiometricDeviceStatus, type BiometricInfo } from '@/services/bridge/records';
import { isMigrationRequired } from './earlierRegistration';
import { BiometricError, BiometricRegisterStatus } from './records';

const { ACTIVE, ...UNUSABLE } = BiometricDeviceStatus;

/**
 * Whether this phone can log in by biometrics. Fails with a `BiometricError` when the phone's biometrics cannot be used.
 * `isRegistered` judges the record that the phone keeps.
 */
export async function readBiometricStatus(
  isRegistered: (info: BiometricInfo) => boolean,
): Promise<BiometricRegisterStatus> {
  const { biometric } = getBridge();
  const deviceStatus = await biometric.getDeviceStatus();
  const info = await biometric.loadInfo();
  if (deviceStatus !== ACTIVE) {
    throw Object.values(UNUSABLE).find((status) => status === deviceStatus) ?? BiometricError.UNKNOWN;
  }
  return isRegistered(info) || (await isMigrationRequired())
    ? BiometricRegisterStatus.ENABLE
    : BiometricRegisterStatus.DISABLE;
}
