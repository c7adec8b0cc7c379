import { useNavigate } from 'react-router';
import { useMoxtraSdk } from '@/services/bridge/useMoxtraSdk';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { useRelvoSecondValidation } from './useRelvoSecondValidation';

export const RELVO_LANDING_PATH = '/landing/holdings';
const RELVO_OTP_ENTRY_PATH = '/moxtra-otp-entry';

/** Answers the phone's own chat, which lies over the page and makes room while the client types a code. */
export function useRelvoMobile2FACheck() {
  const navigate = useNavigate();
  const { hide, set2FAStatus, showChat } = useMoxtraSdk();

  return useRelvoSecondValidation({
    logLabel: 'RELVO-MOBILE',
    approve2FA: () => set2FAStatus(true),
    onOtpRequired: async () => {
      const session = getSessionNumber();
      await hide();
      if (isCurrentSession(session)) navigate(RELVO_OTP_ENTRY_PATH, { replace: true });
    },
    onSecondValidationSuccess: async () => {
      navigate(RELVO_LANDING_PATH);
      await set2FAStatus(true);
      await showChat();
    },
  });
}
