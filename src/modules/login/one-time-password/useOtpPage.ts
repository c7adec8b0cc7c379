import { useEffect, useState } from 'react';
import type { OtpFailure } from './otpFailure';

const RESEND_WAIT_MS = 20_000;

/** What a code page shows beside the code's own data. It lives as long as the code: give the page the code's id as key. */
export interface OtpPageState {
  failure: OtpFailure;
  isDialogOpen: boolean;
  /** Another number gives empty boxes. */
  attempt: number;
  canResend: boolean;
  showFailure: (failure: OtpFailure, options?: { keepsDigits?: boolean }) => void;
  clearFailure: () => void;
  closeDialog: () => void;
  emptyBoxes: () => void;
  setCanResend: (canResend: boolean) => void;
}

export function useOtpPage(): OtpPageState {
  const [failure, setFailure] = useState<OtpFailure>({});
  const [isDialogOpen, setDialogOpen] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [canResend, setCanResend] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setCanResend(true), RESEND_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  const emptyBoxes = () => setAttempt((count) => count + 1);
  return {
    failure,
    isDialogOpen,
    attempt,
    canResend,
    showFailure: (newFailure, { keepsDigits = false } = {}) => {
      setFailure(newFailure);
      setDialogOpen(newFailure.dialog !== undefined);
      if (!keepsDigits) emptyBoxes();
    },
    clearFailure: () => setFailure({}),
    closeDialog: () => setDialogOpen(false),
    emptyBoxes,
    setCanResend,
  };
}
