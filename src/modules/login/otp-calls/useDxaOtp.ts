import { useTranslation } from 'react-i18next';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import type { RestError } from '@/services/http/records';
import { describeFailure } from '@/services/logging/describeFailure';
import type { DxaResponse } from '@/services/private-bank/envelope';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useIsOpen } from '@/services/session/useIsOpen';
import { DXA_API_PATHS } from '../api';
import { type OtpDetails, useCredentialModeStore } from '../stores/useCredentialModeStore';
import type { OtpFeedbackRequest, ResendOtpRequest, SendOtpRequest, ValidateOtpRequest } from './otpRecords';
import { useDxaOtpError } from './useDxaOtpError';

const LIMIT_REACHED = 'ERR_SEND_OTP_LIMIT_REACHED';

/** Keeps what the back end told about the code, so that the page on which it is typed knows it. */
function storeOtpDetails({ data }: DxaResponse<OtpDetails | null>): void {
  const { otpId, keepSession, tmxValidation, maskedMobileNumber, maskedEmailId } =
    data.data.responseBody ?? {};
  useCredentialModeStore.setState({
    otpDetails: { otpId, keepSession, tmxValidation, maskedMobileNumber, maskedEmailId },
    maskedMobile: maskedMobileNumber,
  });
}

/** Sends one-time passwords to the client and has the back end check what he typed. */
export function useDxaOtp() {
  const { t } = useTranslation(undefined, { keyPrefix: 'error.common' });
  const { showOTPError } = useDxaOtpError();

  const send = useOtpCall<SendOtpRequest, OtpDetails | null>(DXA_API_PATHS.SEND_OTP, {
    onSuccess: storeOtpDetails,
    onRefused: ({ code }) =>
      code === LIMIT_REACHED ? showOTPError(t(code), t(`${code}_TITLE`)) : showOTPError(),
  });
  // Whoever has a code checked or sent again shows the refusal on his page.
  const validate = useOtpCall<ValidateOtpRequest>(DXA_API_PATHS.VALIDATE_OTP);
  const resend = useOtpCall<ResendOtpRequest>(DXA_API_PATHS.RESEND_OTP, {
    onSuccess: () => console.log(`[REST API Successful]: ${DXA_API_PATHS.RESEND_OTP}`),
  });
  const feedback = useOtpCall<OtpFeedbackRequest>(DXA_API_PATHS.FEEDBACK_OTP, {
    onRefused: () => showOTPError(),
  });

  return {
    executeSendOtp: (request: SendOtpRequest) => {
      // A code that was asked for earlier, perhaps for somebody else, must not pass for the one that is sent now.
      useCredentialModeStore.getState().resetOtpDetails();
      return send.mutateAsync(request);
    },
    executeOtpValidation: validate.mutateAsync,
    executeResendOtp: resend.mutateAsync,
    /** Tells that the log-in has been confirmed. */
    executeOtpFeedback: feedback.mutateAsync,
    isValidatingOtp: validate.isLoading,
    isSendingFeedback: feedback.isLoading,
  };
}

interface OtpCallHandlers<Answer> {
  onSuccess?: (response: DxaResponse<Answer>) => void;
  onRefused?: (error: RestError) => void;
}

/** Whoever has left the page hears nothing of its call, and what it would store may belong to the next log-in by then. */
function useOtpCall<Request, Answer = unknown>(
  endpoint: string,
  { onSuccess, onRefused }: OtpCallHandlers<Answer> = {},
) {
  const { showPoorInternetError } = usePoorInternetError();
  const isOpen = useIsOpen();
  return useDxaMutation<Answer, Request>(
    { endpoint },
    {
      onSuccess: (response) => {
        if (isOpen()) onSuccess?.(response);
      },
      onPoorInternet: (code) => {
        if (isOpen()) showPoorInternetError(code);
      },
      onError: (error) => {
        console.error(`[REST API Error]: ${endpoint}`, describeFailure(error));
        if (isOpen()) onRefused?.(error);
      },
    },
  );
}
