import { useRelvoOtpDialogStore } from './useRelvoOtpDialogStore';
import { useRelvoSecondValidation } from './useRelvoSecondValidation';

interface RelvoWeb2FACheckOptions {
  /** Answers the chat's latest question. */
  set2FAStatus: (status: boolean) => void;
  enabled?: boolean;
}

/** Answers the browser's chat; the client types his code on a page over the application. */
export function useRelvoWeb2FACheck({ set2FAStatus, enabled }: RelvoWeb2FACheckOptions) {
  const approve2FA = () => set2FAStatus(true);
  return useRelvoSecondValidation({
    logLabel: 'RELVO-WEB',
    enabled,
    approve2FA,
    onOtpRequired: useRelvoOtpDialogStore.getState().showOtpDialog,
    onSecondValidationSuccess: approve2FA,
  });
}
