/*
 * Asks the soft token SDK for an offline PIN and deals with a failure on the spot.
 */
import { useSoftTokenSdk } from '@/services/bridge/useSoftTokenSdk';
import { describeFailure } from '@/services/logging/describeFailure';
import type { WithLoginForm } from '../form/useFormInstance';
import { useLoginErrors } from '../log-in/useLoginErrors';

/** Has the soft token show a PIN for use elsewhere, which needs no connection. */
export function useGenerateOfflinePin(loginForm: WithLoginForm['loginForm']) {
  const { generateOfflinePin } = useSoftTokenSdk();
  const { handleSoftTokenError } = useLoginErrors({ loginForm });

  const handleGenerateOfflinePin = async (): Promise<void> => {
    try {
      await generateOfflinePin();
    } catch (error) {
      console.error('[SDK Error] SoftToken SDK generateSoftTokenOfflinePin Error', describeFailure(error));
      // The error is not thrown again: the caller's promise resolves once the handler has
      // finished, so it cannot tell failure from success.
      await handleSoftTokenError(error);
    }
  };

  return { handleGenerateOfflinePin };
}
