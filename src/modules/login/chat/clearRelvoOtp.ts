import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { useRelvoOtpDialogStore } from './useRelvoOtpDialogStore';

/** Forgets the code that the chat waits for, and closes the page on which it is typed. The chat gets no answer. */
export function clearRelvoOtp(): void {
  useDxaLoginStore.setState({ relvoOtpToken: null, relvoOtpContext: null, relvoOtpErrorCode: null });
  useRelvoOtpDialogStore.getState().hideOtpDialog();
}
