import { useEffect, useState } from 'react';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import { useIsNativeApp } from '../platform/useIsNativeApp';

/** What the phone recognises its owner by; a browser has nothing of the kind. */
export function useBiometricType(): BiometricType {
  const isNative = useIsNativeApp();
  const { getType } = useBiometricSdk();
  const [type, setType] = useState<BiometricType>(BiometricType.UNSUPPORTED);

  useEffect(() => {
    if (!isNative) return;
    getType().then(setType, (error) => {
      console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      setType(BiometricType.FACE);
    });
  }, [isNative, getType]);

  return type;
}
