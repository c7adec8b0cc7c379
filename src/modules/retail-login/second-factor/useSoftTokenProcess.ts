/*
 * Runs the soft token's step of the log-in: it gives the SDK the current session, has it process
 * the token for this client, and leaves storing the returned tokens to exchangeTokens. The handler
 * decides whether the step is due; the execute function skips those checks.
 */
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { untilSessionEnds } from '@/services/session/untilSessionEnds';
import { useUserContext } from '@/services/session/useUserContext';
import { useLoginSettings } from '../useLoginSettings';
import { useTokenStep } from './useTokenStep';

export function useSoftTokenProcess() {
  const { isOn } = useLoginSettings();
  const { setCslSession, processSoftToken } = useSoftTokenSdk();
  const { getUserCommonContext, getUserAdditionalContext } = useUserContext();
  const { isSkipped, exchangeTokens } = useTokenStep();

  const executeProcessSoftToken = () =>
    exchangeTokens('SoftToken SDK Error setSoftTokenSession / processSoftToken', async () => {
      const { accessToken = '', refreshToken = '', ...client } = getUserCommonContext();
      const { customerId = '', customerIdType = '', customerEbid = '', userId = '' } = client;
      const { cslBcpMode = '', cslPreferredLogin = '' } = getUserAdditionalContext();
      // Must finish before processSoftToken, which is passed no access or refresh token itself.
      await untilSessionEnds(
        setCslSession({
          cslAccessToken: accessToken,
          cslRefreshToken: refreshToken,
          cslBcpMode,
          cslPreferredLogin,
        }),
      );
      return processSoftToken({ customerId, customerIdType, customerEbid, cslPreferredLogin, userId });
    });

  const handleSoftTokenProcess = async (): Promise<void> => {
    // Takes the flag as a boolean or as text in any case: 'True' becomes 'true' and the step is
    // left out, while a missing flag becomes 'undefined' and it runs.
    const isContinuityMode = String(getUserAdditionalContext().cslBcpMode).toLowerCase() === 'true';
    // isSkipped stands last because it may open a dialog.
    if (!isOn('enableSoftToken') || isContinuityMode || (await isSkipped())) return;
    await executeProcessSoftToken();
  };

  return { handleSoftTokenProcess, executeProcessSoftToken };
}
