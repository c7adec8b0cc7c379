import { useDxaCredentialErrorDialog } from '../common/useDxaCredentialErrorDialog';

/** Tells the client that something about his one-time password went wrong. */
export function useDxaOtpError() {
  const { showUpdateError } = useDxaCredentialErrorDialog();
  return { showOTPError: showUpdateError };
}
