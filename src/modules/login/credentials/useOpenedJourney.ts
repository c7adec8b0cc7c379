import { useEffect, useState } from 'react';
import { useTesterModeStore } from '@/services/private-bank/useTesterModeStore';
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
    useCredentialModeStore.getState().setCredentialMode(journey);
    // A link may lead here from the log-in of a tester, who gave it up.
    useTesterModeStore.getState().resetTesterMode();
  }, [journey]);
  return journey;
}
