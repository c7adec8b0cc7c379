import { BiometricError } from '@/modules/shared/biometrics/records';
import { isMember } from '@/services/environment/environment';

export const isBiometricError = (failure: unknown): failure is BiometricError =>
  isMember(BiometricError, failure);
