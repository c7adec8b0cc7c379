import { toTypeOfAuth } from '@/modules/shared/log-in/typeOfAuth';
import type { BiometricType } from '@/services/bridge/records';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import type { LoginRequestBase } from '../api';
import { useRequestBase } from '../log-in/useRequestBase';

export function useBiometricLoginParams() {
  const { updateLegacyContext } = useLegacyContext();
  const describeLogin = useRequestBase();

  /** Who logs in, and with what, is known only after the phone's prompt. */
  const getBiometricLoginParams = (type: BiometricType): LoginRequestBase => {
    const typeOfAuth = toTypeOfAuth(type);
    updateLegacyContext({ typeOfAuth });
    return describeLogin(typeOfAuth);
  };

  return { getBiometricLoginParams };
}
