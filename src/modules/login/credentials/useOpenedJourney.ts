import { useEffect, useState } from 'react';
import { endEarlierSession } from '../log-in/endEarlierSession';
import { type DxaJourneyType, useCredentialModeStore } from '../stores/useCredentialModeStore';

/**
 * The journey that a page begins: the one that led to it, or its own for a client who comes by the address alone. The
 * pages after it read it from the store.
 */
export function useOpenedJourney(
  possible: readonly DxaJourneyType[],
  ownJourney: DxaJourneyType,
): DxaJourneyType {
  const [journey] = useState(() => {
    const stored = useCredentialModeStore.getState().getCredentialMode();
    return stored && possible.includes(stored) ? stored : ownJourney;
  });
  useEffect(() => {
    // A link may lead here from somebody's session.
    endEarlierSession();
    const { setCredentialMode, getOtpDetails, resetOtpDetails } = useCredentialModeStore.getState();
    setCredentialMode(journey);
    // What a passed code allows belongs to the journey before.
    if (getOtpDetails().passedAt) resetOtpDetails();
  }, [journey]);
  return journey;
}
