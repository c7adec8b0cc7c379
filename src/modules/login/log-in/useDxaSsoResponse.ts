import { DXA_API_PATHS, type DxaLoginResponse } from '../api';
import type { LoginFormProps } from './LoginForm';
import { useDxaLoginResponse } from './useDxaLoginResponse';
import { useOpeningCall } from './useOpeningCall';

/** Takes over the session of a client who comes from another of the bank's sites, where he has proved who he is. */
export function useDxaSsoResponse({ loginForm }: LoginFormProps) {
  const open = useOpeningCall<DxaLoginResponse, object>(DXA_API_PATHS.SSO_RESPONSE, { loginForm });
  const { persistLoginResponse } = useDxaLoginResponse();

  const executeSsoResponse = async (body: object = {}) => {
    const response = await open(body);
    persistLoginResponse(response, {
      isNonceOptional: true,
      journeyContext: { otpValidated: true, showOtpScreen: false, postHighlightsFlag: true },
    });
    return response;
  };

  return { executeSsoResponse };
}
