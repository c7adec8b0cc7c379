/*
 * Draws the face icon for FACE and the fingerprint for any other type, hidden from screen readers.
 */
import { FaceID } from '@/icons/FaceID';
import { Fingerprint } from '@/icons/Fingerprint';
import { BiometricType } from '@/services/bridge/records';

export function BiometricIcon({ type }: { type: BiometricType }) {
  const Icon = type === BiometricType.FACE ? FaceID : Fingerprint;
  return <Icon width={24} height={24} aria-hidden />;
}
