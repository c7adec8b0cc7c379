import { useMemo } from 'react';
import { useMultiFactorAuthentication } from '@/modules/shared/multi-factor/useMultiFactorAuthentication';
import { useMultiFactorForbiddenHandler } from '@/modules/shared/multi-factor/useMultiFactorForbiddenHandler';
import { isFields } from '@/services/unknownValues';

/**
 * Has the REST client ask for the second factor that the back end demands: by refusing a call, or, as the identity
 * provider does, in an answer that counts only once the code has been entered.
 */
export function useSecondFactorHandlers() {
  const { processMultiFactor, completeMultiFactor } = useMultiFactorForbiddenHandler();
  const { requestMultiFactorIDPVerification } = useMultiFactorAuthentication();

  return useMemo(
    () => ({
      onRestForbiddenHandler: { authenticate: processMultiFactor, complete: completeMultiFactor },
      onRestSuccessHandler: {
        authTokenElevationHandler: (data: unknown) =>
          requestMultiFactorIDPVerification(isFields(data) ? data : {}),
      },
    }),
    [processMultiFactor, completeMultiFactor, requestMultiFactorIDPVerification],
  );
}
