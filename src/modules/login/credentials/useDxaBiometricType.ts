import { useEffect, useState } from 'react';
import { BiometricType } from '@/services/bridge/records';
import { useBiometricSdk } from '@/services/bridge/useBiometricSdk';
import { describeFailure } from '@/services/logging/describeFailure';

/** What the device recognises its owner by; unsupported until the phone has said so, and in a browser. */
export function useDxaBiometricType() {
  const { getType } = useBiometricSdk();
  const [biometricType, setBiometricType] = useState<BiometricType>(BiometricType.UNSUPPORTED);

  useEffect(() => {
    const askPhone = async () => {
      try {
        setBiometricType(await getType());
      } catch (error) {
        console.error('[SDK Error] Biometric SDK Error', describeFailure(error));
      }
    };
    void askPhone();
  }, [getType]);

  return { biometricType };
}
