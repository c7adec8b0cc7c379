import { useEffect, useState } from 'react';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { useIsNativeApp } from '@/services/bridge/useIsNativeApp';
import { describeFailure } from '@/services/logging/describeFailure';

/**
 * What the phone recognises its owner by; unsupported until it has said so, and in a browser, which has nothing of the
 * kind. `unreadable` stands for a phone that does not tell.
 */
export function useDxaBiometricType(unreadable: BiometricType = BiometricType.UNSUPPORTED) {
  const isNative = useIsNativeApp();
  const { getType } = useBiometricSdk();
  const [biometricType, setBiometricType] = useState<BiometricType>(BiometricType.UNSUPPORTED);

  useEffect(() => {
    if (!isNative) return;
    getType().then(setBiometricType, (error) => {
      console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      setBiometricType(unreadable);
    });
  }, [isNative, getType, unreadable]);

  return { biometricType };
}
