/*
 * Asks the phone for its biometric type and for the client's registration, and returns the type
 * once both are known and the registration is enabled. Outside the native app it asks nothing and
 * stays undefined.
 */
import { useEffect, useState } from 'react';
import { BiometricRegisterStatus } from '@/modules/shared/biometrics/records';
import { useDxaBiometricStatus } from '@/modules/shared/biometrics/useDxaBiometricStatus';
import type { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { describeFailure } from '@/services/logging/describeFailure';

/** What the client logs in with on this phone; nothing while it is unknown, and where he doesn't log in so. */
export function useEnabledBiometricType(): BiometricType | undefined {
  const isNative = useIsNativeApp();
  const { get } = useDxaBiometricStatus();
  const { getType } = useBiometricSdk();
  const [type, setType] = useState<BiometricType>();

  useEffect(() => {
    if (!isNative) return;
    const read = async () => {
      // Both questions are asked at once. If either fails, the error is logged and the type stays
      // as it was, so the biometric item isn't offered on a guess.
      const [status, phoneType] = await Promise.all([get(), getType()]);
      if (status === BiometricRegisterStatus.ENABLE) setType(phoneType);
    };
    read().catch((error) => console.error('[SDK Error] Biometric SDK Error', describeFailure(error)));
  }, [isNative, get, getType]);

  return type;
}
