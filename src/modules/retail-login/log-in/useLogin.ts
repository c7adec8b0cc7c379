import type { RestResponse } from '@/services/http/records';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useRestContext } from '@/services/session/useRestContext';
import { useUserContext } from '@/services/session/useUserContext';
import type { LoginData } from '../api';

export type LoginResponse = RestResponse<LoginData | null | undefined>;

export const readLoginData = (response: LoginResponse): LoginData => response.data.data ?? {};

export function useLogin() {
  const { updateRestContext } = useRestContext();
  const { getLegacyContext, setLegacyContext } = useLegacyContext();
  const { updateUserCommonContext, setUserAdditionalContext } = useUserContext();
  const { setAuthStatus } = useAuthStatus();

  /** Opens the session that the back end has granted. */
  const persistLoginResponse = (response: LoginResponse): void => {
    const { headers } = response;
    const data = readLoginData(response);
    const { typeOfAuth } = getLegacyContext();
    updateRestContext({ kopaCookie: headers['kopa-cookie'] ?? '', kopaSessionId: data.sessionId });
    setLegacyContext(typeOfAuth ? { ...data, typeOfAuth } : data);
    updateUserCommonContext({
      communicationType: data.communicationType,
      customerId: data.customerId,
      customerIdType: data.customerIdType ?? '',
      customerEbid: data.customerEBID,
      customerNickName: data.nickName,
      customerName1: data.customerName1,
      customerName2: data.customerName2,
      lastLoginDate: data.lastLoginDate,
      segmentType: data.segmentType,
      userId: data.userId,
      securityConfig: data.securityConfig ?? '',
    });
    setUserAdditionalContext({
      cslBcpMode: headers['csl-bcp-mode'] || data.bcpMode,
      cslPreferredLogin: headers['csl-preferred-login'] || data.preferredLogin,
    });
    setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  };

  return { persistLoginResponse };
}
