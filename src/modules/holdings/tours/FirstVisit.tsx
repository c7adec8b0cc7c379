import { useState } from 'react';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useProductDataStore } from '../model/useProductDataStore';
import { pages } from '../pages';
import { hasSeenGuideMask, isSeenKeptOnDevice } from './highlightsSeen';

/** Shows a client around who has not been here before, once his holdings stand there. */
export function FirstVisit() {
  const isLoggedIn = useAuthStatusStore(({ status }) => status !== AuthStatus.UNAUTHENTICATED);
  const { isRMUser, commonJourneyContext } = useDxaLoginStore();
  const hasHoldings = useProductDataStore(
    ({ productDataLoaded, rmCifView }) =>
      productDataLoaded && (!isRMUser || Boolean(rmCifView.cifList?.length)),
  );
  const isSeen = isSeenKeptOnDevice() ? hasSeenGuideMask() : commonJourneyContext.postHighlightsFlag;

  // Once it has begun it stays, whatever is loaded anew meanwhile.
  const [hasBegun, setBegun] = useState(false);
  if (!hasBegun && isLoggedIn && hasHoldings && !isSeen) setBegun(true);
  return hasBegun && <pages.FirstVisitTours />;
}
