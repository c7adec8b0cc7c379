/*
 * Makes the calls that list, add and remove CIFs. An accepted list becomes rows and also sets off
 * a refresh of the account map and then of the product data, so a reload of the list renews those
 * too. Adding and removing only send and return the answer; what follows is left to the caller.
 */
import { useCifPortfolioAccountMap } from '@/modules/login/one-time-password/useCifPortfolioAccountMap';
import { useProductDataRefreshStore } from '@/modules/shared/log-in/useProductDataRefreshStore';
import { describeFailure } from '@/services/logging/describeFailure';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { usePageLoad } from '../common/usePageLoad';
import { type CallResult, useServicingCall } from '../common/useServicingCall';
import { buildCifRows, type CifView } from './cifRows';

const { SEE, MANAGE } = SERVICING_BASE_PATH;

interface AddCifRequest {
  cifNumber: string;
  investmentCentre: string;
  /**
   * The type admits no request without accepted terms.
   */
  tAndCFlag: true;
}

export const CifAction = { ADD: 'ADD', REMOVE: 'REMOVE' } as const;

interface CifActionBodies {
  ADD: AddCifRequest;
  REMOVE: { index: string };
}

type CifActionResult = CallResult<unknown>;

/** Loads what else the application holds of the client's CIFs anew. Never rejects. */
export function useHoldingsRefresh() {
  const { getCifAccountMap } = useCifPortfolioAccountMap();
  return async (): Promise<void> => {
    // Taken before the first wait, so that a log-out during it is noticed and no product data is
    // loaded for another session.
    const session = getSessionNumber();
    await getCifAccountMap();
    if (!isCurrentSession(session)) return;
    await useProductDataRefreshStore
      .getState()
      .refreshProductData()
      .catch((error) => console.error('Holdings not refreshed:', describeFailure(error)));
  };
}

/** The client's CIFs. With each list the rest of the application is brought in step. */
export function useCifView() {
  const { call } = useServicingCall<CifView>(
    SEE,
    SERVICING_API_PATHS.GET_CIF_LIST,
    'Error fetching CIF view:',
  );
  const refreshHoldings = useHoldingsRefresh();
  return usePageLoad(async () => {
    const answer = await call();
    // Without an accepted answer there are no rows, and no refresh is started.
    if (!answer.isAccepted) return undefined;
    // Not awaited: the rows appear without waiting for the refresh.
    void refreshHoldings();
    return buildCifRows(answer.body ?? {});
  });
}

export function useCifAction() {
  // Both hooks run on each render, as React requires; the action only picks between their results.
  const calls = {
    ADD: useServicingCall(MANAGE, SERVICING_API_PATHS.ADD_CIF, 'Error adding cif:'),
    REMOVE: useServicingCall(MANAGE, SERVICING_API_PATHS.REMOVE_CIF, 'Error removing cif:'),
  };
  // The type parameter ties the body to the action: REMOVE takes an index, ADD the full request.
  const handleCifAction = <Action extends keyof typeof CifAction>(
    body: CifActionBodies[Action],
    action: Action,
  ): Promise<CifActionResult> => calls[action].call(body);
  return { handleCifAction };
}
