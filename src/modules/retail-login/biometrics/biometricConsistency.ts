import type { MultiFactorInfo } from '../log-in/useMultiFactorStatus';

interface Registrations extends MultiFactorInfo {
  loggedInUserId: string;
  /** Whose biometrics the phone holds; empty when it does not say. */
  biometricUserId: string;
  /** The biometric registration is still that of the earlier app. */
  isMigrating: boolean;
}

/** Whether the biometric registration may stay. A token of its owner vouches for it, whoever else logs in. */
export function isConsistent({
  loggedInUserId,
  biometricUserId,
  isMigrating,
  isMultiFactorRegistered,
  multiFactorRegisteredUserId,
}: Registrations): boolean {
  const isTokenOfOwner = isMultiFactorRegistered && multiFactorRegisteredUserId === biometricUserId;
  if (biometricUserId && biometricUserId !== loggedInUserId) return isTokenOfOwner;
  if (isMigrating) return biometricUserId !== '' || isMultiFactorRegistered;
  return !isMultiFactorRegistered || isTokenOfOwner;
}
