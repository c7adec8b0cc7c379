import { useCallback } from 'react';
import type { RestError, SecondFactorProof } from '@/services/http/records';
import { useLoading } from '../dialogs/useLoading';
import { useMultiFactorAuthentication } from './useMultiFactorAuthentication';
import { useMultiFactorFormStore } from './useMultiFactorFormStore';

/** Closes the form that gave the proof. One that waits for another call's code stays. */
function completeMultiFactor(proof: SecondFactorProof): void {
  const { handedOver, close } = useMultiFactorFormStore.getState();
  if (handedOver === proof) close();
}

/** What the REST client does with a call that is refused for want of a second factor; the same at every drawing. */
export function useMultiFactorForbiddenHandler() {
  const { hide: hideLoading } = useLoading();
  const { requestMultiFactorCode } = useMultiFactorAuthentication();

  const processMultiFactor = useCallback(
    (error: RestError): Promise<SecondFactorProof> => {
      hideLoading();
      return requestMultiFactorCode(error);
    },
    [hideLoading, requestMultiFactorCode],
  );

  return { processMultiFactor, completeMultiFactor };
}
