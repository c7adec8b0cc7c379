import { useState } from 'react';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { AuthStatus, useAuthStatusStore } from '@/services/session/useAuthStatusStore';
import { useProductDataStore } from '../model/useProductDataStore';
import { hasSeenGuideMask, isSeenKeptOnDevice } from './highlightsSeen';

export const FirstVisitTours = lazyPage(async () => (await import('./FirstVisitTours')).FirstVisitTours);

/** Shows a client, but no relationship manager, around on his first visit, once his holdings stand there. */
export function FirstVisit() {
  const isLoggedIn = useAuthStatusStore(({ status }) => status !== AuthStatus.UNAUTHENTICATED);
  const isRMUser = useDxaLoginStore((state) => state.isRMUser);
  const isKnownToBackEnd = useDxaLoginStore((state) => state.commonJourneyContext.postHighlightsFlag);
  const hasHoldings = useProductDataStore((state) => state.productDataLoaded);
  const isSeen = isSeenKeptOnDevice() ? hasSeenGuideMask() : isKnownToBackEnd;

  // Once it has begun it stays, whatever is loaded anew meanwhile.
  const [hasBegun, setBegun] = useState(false);
  if (!hasBegun && isLoggedIn && !isRMUser && hasHoldings && !isSeen) setBegun(true);
  return hasBegun && <FirstVisitTours />;
}
