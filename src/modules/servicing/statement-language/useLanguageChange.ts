import { useState } from 'react';
import { useNavigate } from 'react-router';
import { useDxaUnreadNotificationCount } from '@/modules/login/log-in/useDxaUnreadNotificationCount';
import { usePoorInternetError } from '@/modules/shared/internet/usePoorInternetError';
import { reportPoorInternet } from '@/services/http/reportPoorInternet';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { readResponseHeader } from '../common/apiErrors';
import { SuccessResultType } from '../common/SuccessResultType';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { useSubmission } from '../common/useSubmission';
import { useSuccessReport } from '../common/useSuccessReport';
import type { ServicingOtpDetails } from '../one-time-password/otpRules';
import { useSubmitStatementLanguage } from './statementLanguageCalls';
import {
  buildStatementLanguageRequest,
  type LanguageSelections,
  StatementLanguageErrorCode,
  StatementLanguageRoute,
} from './statementLanguages';

const NO_OTP: ServicingOtpDetails = { otpId: '', otpToken: '' };

function readOtpDetails(refusal: unknown): ServicingOtpDetails {
  const header = readResponseHeader(refusal);
  const read = (field: string) => (typeof header[field] === 'string' ? header[field] : '');
  return {
    otpId: read('otpId'),
    otpToken: '',
    nonce: read('nonce'),
    maskedMobileNumber: read('maskedMobileNumber'),
    maskedEmailId: read('maskedEmailId'),
  };
}

/** Sends the client's choice, and once more with the one-time password when the back end asks for one. */
export function useLanguageChange(selections: LanguageSelections) {
  const { goto } = useRouterDirection(useNavigate());
  const { submitLanguageChange } = useSubmitStatementLanguage();
  const { fetchUnreadNotificationCount } = useDxaUnreadNotificationCount();
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { showPoorInternetError } = usePoorInternetError();
  const { isBusy, submit } = useSubmission();
  const reportSuccess = useSuccessReport(SuccessResultType.STATEMENT_LANGUAGE);
  // Each demand for a code has a number of its own.
  const [step, setStep] = useState<{ number: number; details: ServicingOtpDetails }>();
  const [otpErrorCode, setOtpErrorCode] = useState('');

  const send = (otp = NO_OTP) =>
    submit(async (isWanted) => {
      const answer = await submitLanguageChange(buildStatementLanguageRequest(selections, otp));
      if (answer.isAccepted) {
        setStep(undefined);
        await fetchUnreadNotificationCount();
        reportSuccess(isWanted, () => goto(StatementLanguageRoute.success));
      } else if (answer.code === StatementLanguageErrorCode.SEC_OTP_REQUIRED && isWanted()) {
        setOtpErrorCode('');
        setStep({ number: (step?.number ?? 0) + 1, details: readOtpDetails(answer.error) });
      } else if (step && answer.code && isWanted()) {
        setOtpErrorCode(answer.code);
      } else if (!step || !reportPoorInternet(answer.error, showPoorInternetError)) {
        showErrorDialogFromError(answer.error);
      }
    });

  const otpStep = step && {
    number: step.number,
    properties: {
      otpDetails: step.details,
      otpErrorCode,
      setOtpErrorCode,
      isLoading: isBusy,
      onOtpComplete: (otpToken: string, otpId: string) => send({ ...step.details, otpId, otpToken }),
      onClose: () => {
        if (!isBusy) setStep(undefined);
      },
    },
  };

  return { isBusy, otpStep, change: () => send() };
}
