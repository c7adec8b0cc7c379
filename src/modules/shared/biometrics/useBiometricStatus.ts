import type { BiometricInfo } from '@/services/bridge/records';
import { readBiometricStatus } from './readBiometricStatus';

/** Whether the record names a registration: without one the phone keeps empty texts. */
export const namesRegistration = ({ deviceIdentifier, userId }: BiometricInfo) =>
  Boolean(deviceIdentifier && userId);

const operations = {
  get: () => readBiometricStatus((info) => info.registerStatus === true && namesRegistration(info)),
};

export const useBiometricStatus = () => operations;
