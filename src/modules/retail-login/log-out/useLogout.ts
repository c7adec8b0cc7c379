import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { LOGIN_API_PATHS, type SessionSummary } from '../api';
import { useForgetSession } from '../log-in/useForgetSession';
import { takeTurn } from '../log-in/useLoginAttempt';
import { useLoginPost } from '../log-in/useLoginPost';
import { usePluginConfig } from '../native/usePluginConfig';
import { useClearLoginCache } from '../stores/useClearLoginCache';

export function useLogout() {
  const post = useLoginPost<SessionSummary>(LOGIN_API_PATHS.LOGOUT);
  const forgetSession = useForgetSession();
  const { clearLoginCache } = useClearLoginCache();
  const { setupBiometricStatus } = usePluginConfig();

  /** Leaves nothing of the client on this side that could ride on the next log-in. */
  const endSession = (): void => {
    forgetSession();
    clearLoginCache();
    void setupBiometricStatus();
  };

  /** Ends the session at the back end, and then here however that went. */
  const execute = async (body: object) => {
    const session = getSessionNumber();
    const isOvertaken = takeTurn();
    try {
      return (await post(body)).data;
    } finally {
      if (isCurrentSession(session) && !isOvertaken()) endSession();
    }
  };

  return { execute, endSession };
}
