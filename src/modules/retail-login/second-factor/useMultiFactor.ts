/*
 * Runs the second factors of a log-in in two separate parts. One asks for a one-time code when the
 * log-in's answer requires it. The other takes the phone through soft token, certificate token and
 * key binding, strictly in that order, and a failure stops the steps after it.
 */
import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import { OtpType } from '@/modules/shared/multi-factor/records';
import { useMultiFactorAuthentication } from '@/modules/shared/multi-factor/useMultiFactorAuthentication';
import { type LoginResponse, readLoginData } from '../log-in/useLogin';
import { useLoginErrors } from '../log-in/useLoginErrors';
import { readTokenError, TokenError } from '../log-in/useTokenErrors';
import { useCfcaProcess } from './useCfcaProcess';
import { useLoginZvKeyProcess } from './useLoginZvKeyProcess';
import { useSoftTokenProcess } from './useSoftTokenProcess';

/** The second factors of a log-in. Each rejects when the client has not passed it. */
export function useMultiFactor() {
  const { requestMultiFactorVerification } = useMultiFactorAuthentication();
  const { handleSoftTokenProcess } = useSoftTokenProcess();
  const { handleCFCAProcess } = useCfcaProcess();
  const { handleZvKey } = useLoginZvKeyProcess();
  const { handleSoftTokenError, handleCFCAError } = useLoginErrors();

  const handleSMSMultiFactor = async (response: LoginResponse): Promise<void> => {
    const { isOTPRequired, pageCheckId, webId, phoneNum, otpTitle } = readLoginData(response);
    if (!isOTPRequired) return;
    await requestMultiFactorVerification({
      type: OtpType.COMMON,
      additionalField: { pageCheckId, webId, phoneNum, title: otpTitle },
    });
  };

  /** The phone's own tokens. True when a new soft token needs a new log-in; else the client has passed them. */
  const handleSoftTokenMultiFactor = async (): Promise<boolean> => {
    // Made once, before the first step, so that all three steps are bound to the same session.
    const within = bindToSession();
    try {
      await within(handleSoftTokenProcess());
    } catch (error) {
      await handleSoftTokenError(error);
      // The error has been handled by now. Returning true skips the certificate and the key
      // binding, which have to wait for the new log-in; any other error goes on to the caller.
      if (readTokenError(error) === TokenError.RE_LOGIN) return true;
      throw error;
    }
    try {
      await within(handleCFCAProcess());
    } catch (error) {
      await handleCFCAError(error);
      throw error;
    }
    // Outside any try block, since this step brings its own failure dialog; its rejection reaches
    // the caller as it is.
    await within(handleZvKey());
    return false;
  };

  return { handleSMSMultiFactor, handleSoftTokenMultiFactor };
}
