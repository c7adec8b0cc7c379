/*
 * Runs the certificate token's step of the log-in: it hands the session's tokens and the user's
 * identity to the phone's SDK, and exchangeTokens stores the tokens that come back.
 */
import { useCfcaSdk } from '@/services/bridge/useCfcaSdk';
import { useLegacyContext } from '@/services/session/useLegacyContext';
import { useUserContext } from '@/services/session/useUserContext';
import { useLoginSettings } from '../useLoginSettings';
import { useTokenStep } from './useTokenStep';

/** The certificate-based token of mainland China. */
export function useCfcaProcess() {
  const { isOn } = useLoginSettings();
  const { processCFCA } = useCfcaSdk();
  const { getUserCommonContext } = useUserContext();
  const { getLegacyContext } = useLegacyContext();
  const { isSkipped, exchangeTokens } = useTokenStep();

  const executeProcessCFCA = () =>
    exchangeTokens('CFCA SDK Error processCFCA', () => {
      // Read when the step runs, not when the hook renders, because the soft token's step may have
      // replaced the tokens just before.
      const { accessToken = '', refreshToken = '', userId = '' } = getUserCommonContext();
      const { identityHash = '' } = getLegacyContext();
      return processCFCA({
        cslAccessToken: accessToken,
        cslRefreshToken: refreshToken,
        identityHash,
        userId,
      });
    });

  const handleCFCAProcess = async (): Promise<void> => {
    // The setting comes first, so nobody is asked about skipping a step that is off.
    if (isOn('enableCFCA') && !(await isSkipped())) await executeProcessCFCA();
  };

  return { handleCFCAProcess, executeProcessCFCA };
}
