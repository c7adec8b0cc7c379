import { readBiometricStatus } from './readBiometricStatus';

const operations = {
  /** Fails with a `BiometricError` when the phone's biometrics cannot be used. */
  get: () =>
    readBiometricStatus(
      ({ registerStatus, deviceIdentifier }) => registerStatus === true && Boolean(deviceIdentifier),
    ),
};

/** Whether this phone can log in by biometrics. */
export function useDxaBiometricStatus() {
  return operations;
}
