import { bindToSession } from '@/modules/shared/biometrics/bindToSession';
import type { SessionTokenUpdate } from '@/services/bridge/records';
import { safeSessionStorage } from '@/services/browserStorage';
import { Envs } from '@/services/environment/environment';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { ServiceError, UNREADABLE_ANSWER } from '@/services/http/records';
import { describeFailure } from '@/services/logging/describeFailure';
import { useUpdateAuthToken } from '@/services/session/useUpdateAuthToken';
import { useLoginNotice } from '../log-in/useLoginNotice';
import { useStepFailure } from '../log-in/useStepFailure';
import { useLoginSettings } from '../useLoginSettings';

/** The address parameter, and its copy in session storage, by which a tester asks to skip the tokens. */
export const BYPASS_KEY = 'bypassST';

const LIVE_ENVS: readonly Envs[] = [Envs.PROD, Envs.STAGING];

/** What the soft token and the certificate token have in common. */
export function useTokenStep() {
  const { isOn } = useLoginSettings();
  const { getEnv } = useEnvContext();
  const { updateAuthToken } = useUpdateAuthToken();
  const { showSkipSoftTokenNotice } = useLoginNotice();
  const stopWithDialog = useStepFailure();

  return {
    /** Testers are asked whether to skip the token; clients never are. */
    isSkipped: async (): Promise<boolean> => {
      const isAskedFor = !LIVE_ENVS.includes(getEnv()) && safeSessionStorage.getItem(BYPASS_KEY) === 'true';
      return (isOn('enableBypassSoftTokenModal') || isAskedFor) && bindToSession()(showSkipSoftTokenNotice());
    },

    /** Replaces the session's tokens by those that the phone answers. Fails with the phone's own error, or without both. */
    exchangeTokens: async (
      subject: string,
      process: () => Promise<Partial<SessionTokenUpdate> | undefined>,
    ): Promise<void> => {
      try {
        const { accessToken, refreshToken } = (await bindToSession()(process())) ?? {};
        if (!accessToken || !refreshToken) return stopWithDialog(new ServiceError(UNREADABLE_ANSWER));
        updateAuthToken({ accessToken, refreshToken });
      } catch (error) {
        if (error) console.error(`[SDK Error] ${subject}`, describeFailure(error));
        throw error;
      }
    },
  };
}
