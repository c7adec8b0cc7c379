import { type DxaCommonJourneyContext, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { ServiceError } from '@/services/http/records';
import type { DxaResponse } from '@/services/private-bank/envelope';
import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { useAuthStatus } from '@/services/session/useAuthStatus';
import { AuthStatus } from '@/services/session/useAuthStatusStore';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useRestContext } from '@/services/session/useRestContext';
import { useRestRequestHeaderStore } from '@/services/session/useRestRequestHeaderStore';
import { useUserContext, useUserContextStore } from '@/services/session/useUserContext';
import type { DxaLoginResponse } from '../api';

interface PersistOptions {
  /** Who logged in; most answers don't repeat it. */
  userId?: string;
  /** What this road changes of the journey context that follows from the answer. */
  journeyContext?: Partial<DxaCommonJourneyContext>;
  /** The answer to a single sign-on may come without a nonce. */
  isNonceOptional?: boolean;
}

/** Takes over the session that a log-in has opened. */
export function useDxaLoginResponse() {
  const { setAuthStatus } = useAuthStatus();
  const { updateRestContext } = useRestContext();
  const { getLegacyContext, setLegacyContext } = useLegacyContext();
  const { setUserCommonContext } = useUserContext();

  /**
   * Stores the answer once, and raises the status to PASSWORD_VERIFIED. An answer that opens no session is refused
   * before anything of it is stored: this throws "LOGIN_ANSWER_INCOMPLETE".
   */
  const persistLoginResponse = (
    { data, headers }: DxaResponse<DxaLoginResponse | null | undefined>,
    { userId, journeyContext, isNonceOptional = false }: PersistOptions = {},
  ): void => {
    const answer = data.data.responseBody;
    if (!answer || !(answer.sessionNonce || isNonceOptional)) {
      throw new ServiceError('LOGIN_ANSWER_INCOMPLETE');
    }
    if (answer.sessionNonce) useDxaRequestHeaderStore.getState().setSessionNonce(answer.sessionNonce);

    const accessToken: string | undefined = headers['csl-access-token'];
    const refreshToken: string | undefined = headers['csl-refresh-token'];
    // An earlier bearer token must not speak for this client.
    useRestRequestHeaderStore.getState().updateRestRequestHeader({ Authorization: undefined });
    updateRestContext({ kopaCookie: headers['kopa-cookie'], accessToken });
    setUserCommonContext({ userId: userId || answer.userId || undefined, accessToken, refreshToken });
    setLegacyContext({ ...answer, typeOfAuth: getLegacyContext().typeOfAuth });

    const { isRMUser, setCommonJourneyContext, setMoxtraAccessToken } = useDxaLoginStore.getState();
    if (answer.accessToken) setMoxtraAccessToken(answer.accessToken);
    setCommonJourneyContext({ ...createJourneyContext(answer, isRMUser), ...journeyContext });

    // Last: with this the keep-alive starts, and it sends what stands in the stores now.
    setAuthStatus(AuthStatus.PASSWORD_VERIFIED);
  };

  return { persistLoginResponse, persistSmsMultiFactorSetupResponse };
}

/** The set-up of a second factor by text message renews the client's tokens. */
function persistSmsMultiFactorSetupResponse({
  data,
}: DxaResponse<{ accessToken?: string; refreshToken?: string }>): void {
  const { accessToken, refreshToken } = data.data.responseBody;
  useUserContextStore.getState().updateUserCommonContext({ accessToken, refreshToken });
}

/** Relationship managers need no one-time password. */
function createJourneyContext(answer: DxaLoginResponse, isManager: boolean): DxaCommonJourneyContext {
  return {
    otpValidated: isManager,
    showOtpScreen: false,
    otpRedirectedFrom: '',
    sorvikDisabled: answer.sorvikDisabled ?? false,
    enableEquityTrade: answer.enableEquityTrade ?? false,
    enableIncomeExpense: answer.enableIncomeExpense ?? false,
    enableWhiteListUser: answer.enableWhiteListUser ?? false,
    postHighlightsFlag: answer.postHighlightsFlag ?? false,
    lastLoginDate: answer.lastLoginTime ?? '',
    preferedLanguage: '',
  };
}
