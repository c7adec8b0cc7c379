import { useEffect, useEffectEvent } from 'react';
import { type RelvoOtpContext, useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { useLatestRequest } from '@/services/session/latestRequest';
import { clearRelvoOtp } from './clearRelvoOtp';
import { logWithLabel } from './logWithLabel';
import { type RelvoTransaction, readRelvo2FACheck } from './relvo2FACheck';
import { useMoxtraOtp } from './useMoxtraOtp';
import { useRelvoErrors } from './useRelvoErrors';

const RELVO_OTP_REQUIRED_CODE = 'ERR_SEC_OTP_REQUIRED';

interface RelvoSecondValidationOptions {
  /** Stands before its lines on the console. */
  logLabel: string;
  /** Whether typed codes are checked here. One at a time may: the phone's chat or the browser's. */
  enabled?: boolean;
  /** Tells the chat that it may go on. */
  approve2FA: () => unknown;
  /** Shows the page on which the client types his code. */
  onOtpRequired: () => unknown;
  /** Leaves that page after a right code, and tells the chat. */
  onSecondValidationSuccess: () => unknown;
}

/** Decides whether the chat may carry out what the client confirmed in it: some transactions need a one-time password. */
export function useRelvoSecondValidation({
  logLabel,
  enabled = true,
  approve2FA,
  onOtpRequired,
  onSecondValidationSuccess,
}: RelvoSecondValidationOptions) {
  const { askMoxtraOtp } = useMoxtraOtp();
  const { showTransactionError } = useRelvoErrors();
  const lastCheck = useLatestRequest();

  const refuse = (): void => {
    clearRelvoOtp();
    showTransactionError();
  };

  /** The chat waits for an answer or the client for a message: no step may fail in silence. */
  const orRefuse = async (step: () => unknown): Promise<void> => {
    try {
      await step();
    } catch (error) {
      console.error(`[${logLabel}] The chat was not answered:`, describeFailure(error));
      refuse();
    }
  };

  const askWhetherCodeIsNeeded = async (transaction: RelvoTransaction): Promise<void> => {
    // A newer check takes the place of one that still waits: the chat takes any approval for its latest question.
    clearRelvoOtp();
    const isWanted = lastCheck.begin();
    const { isAccepted, type, errorCode, ...code } = await askMoxtraOtp(transaction);
    if (!isWanted()) return;

    if (isAccepted && type === 'SUCCESS') {
      logWithLabel(logLabel, 'first moxtraOTP success -> approve2FA');
      await approve2FA();
    } else if (errorCode === RELVO_OTP_REQUIRED_CODE && code.otpId) {
      useDxaLoginStore.getState().setRelvoOtpContext({ ...code, ...transaction });
      await onOtpRequired();
    } else {
      logWithLabel(logLabel, 'first moxtraOTP non-success -> show error dialog', { errorCode });
      refuse();
    }
  };

  /** Takes whatever the chat sent. Never rejects. */
  const checkRelvo2FAStatus = (payload: unknown): Promise<void> => {
    const { event, decision, transaction } = readRelvo2FACheck(payload);
    logWithLabel(logLabel, 'checkRelvo2FAStatus event received', event);
    const steps = { approve: approve2FA, ask: () => askWhetherCodeIsNeeded(transaction), refuse };
    return orRefuse(steps[decision]);
  };

  const validate = useEffectEvent(async (context: RelvoOtpContext, otpToken: string): Promise<void> => {
    const { otpId } = context;
    const { isAccepted, errorCode } = await askMoxtraOtp(context, { otpId, otpToken });
    // The client has closed the page or logged out, or the chat asks about something else by now.
    if (useDxaLoginStore.getState().relvoOtpContext !== context) return;

    logWithLabel(logLabel, isAccepted ? 'second validation success' : 'second validation refused', {
      errorCode,
    });
    if (isAccepted) {
      clearRelvoOtp();
      await orRefuse(onSecondValidationSuccess);
    } else {
      useDxaLoginStore.getState().setRelvoOtpErrorCode(errorCode);
    }
  });

  const context = useDxaLoginStore(({ relvoOtpContext }) => relvoOtpContext);
  const token = useDxaLoginStore(({ relvoOtpToken }) => relvoOtpToken);
  useEffect(() => {
    if (!enabled || !context || !token) return;
    // Taken at once, so that each typed code is sent once.
    useDxaLoginStore.getState().clearRelvoOtpToken();
    void validate(context, token);
  }, [enabled, context, token]);

  return { checkRelvo2FAStatus };
}
