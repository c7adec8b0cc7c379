import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { OtpPageFrame } from '@/modules/login/one-time-password/OtpPageFrame';
import { useOtpPage } from '@/modules/login/one-time-password/useOtpPage';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useSubmission } from '../common/useSubmission';
import {
  GENERAL_EXCEPTION,
  getOtpErrorCode,
  otpErrorDialogConfig,
  type ServicingOtpDetails,
} from './otpRules';
import { useServicingOtp } from './useServicingOtp';

interface ServicingOtpEntryProps {
  /** Read when the step opens; without an id it has a code sent. Another key starts it afresh. */
  otpDetails: ServicingOtpDetails | null;
  /** Why the last attempt failed; empty for no failure. */
  otpErrorCode: string;
  setOtpErrorCode: (code: string) => void;
  /** Receives the six digits, and the id of the code that was sent last. Settles with the change's answer. */
  onOtpComplete: (otp: string, otpId: string) => Promise<void>;
  onClose: () => void;
  /** The guarded change is under way. */
  isLoading?: boolean;
}

/** Asks for the one-time password that the back end wants for a single change. */
export function ServicingOtpEntry({
  otpDetails,
  otpErrorCode,
  setOtpErrorCode,
  onOtpComplete,
  onClose,
  isLoading = false,
}: ServicingOtpEntryProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages' });
  const emit = useEmitEvent();
  const { executeSendOtp, executeResendOtp } = useServicingOtp();
  const page = useOtpPage();
  const { isBusy: isSending, submit } = useSubmission();
  const [details, setDetails] = useState<Partial<ServicingOtpDetails>>(otpDetails ?? {});
  const { otpId = '', maskedMobileNumber = '', maskedEmailId } = details;

  const sendFirst = async (): Promise<boolean> => {
    const sent = await executeSendOtp();
    if (sent) setDetails(sent);
    return Boolean(sent?.otpId);
  };

  const sendOnOpening = useEffectEvent(() => {
    if (otpId) return;
    void submit(async (isWanted) => {
      if (!(await sendFirst()) && isWanted()) setOtpErrorCode(GENERAL_EXCEPTION);
    });
  });
  useEffect(() => sendOnOpening(), []);

  const complete = async (otp: string): Promise<void> => {
    await onOtpComplete(otp, otpId);
    // A page that is still there needs another code.
    page.emptyBoxes();
  };

  /** The step has one new code sent; an attempt that fails does not count. */
  const resend = () =>
    submit(async (isWanted) => {
      setOtpErrorCode('');
      page.emptyBoxes();
      page.setCanResend(false);
      const isSent = await (otpId ? executeResendOtp(otpId) : sendFirst());
      if (isSent || !isWanted()) return;
      setOtpErrorCode(GENERAL_EXCEPTION);
      page.setCanResend(true);
    });

  const dialog = otpErrorDialogConfig.get(otpErrorCode);
  return (
    <OtpPageFrame
      page={page}
      wording={{
        message: otpErrorCode && t(`error.common.${getOtpErrorCode(otpErrorCode)}`),
        isDialogOpen: dialog !== undefined,
        dialog: dialog && {
          title: t(`otp.${dialog.title}`),
          content: t(`otp.${dialog.content}`),
          button: t(`otp.${dialog.button}`),
        },
      }}
      sentTo={{ maskedMobileNumber: ` ${maskedMobileNumber}`, maskedEmailId }}
      progressPercent={0}
      isLoading={isLoading || (isSending && !otpId)}
      onComplete={complete}
      onResend={resend}
      onClose={onClose}
      onGiveUp={() => emit(AppEvent.ForceRedirectLogin)}
    />
  );
}
