import { useEffect, useState } from 'react';
import type { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';

/** The phone's sensor, once the phone has named it; `otherwise` when it does not. */
export function useBiometricType(otherwise: BiometricType): BiometricType | undefined {
  const { getType } = useBiometricSdk();
  const [type, setType] = useState<BiometricType>();

  useEffect(() => {
    const read = async () => getType();
    read().then(setType, (error) => {
      console.error('Biometric SDK Error', describeFailure(error));
      setType(otherwise);
    });
  }, [getType, otherwise]);

  return type;
}
