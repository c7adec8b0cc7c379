/*
 * Reads the token once, posts it from an effect and reports the outcome as a state that a page can
 * render.
 */
import { useEffect, useRef, useState } from 'react';
import { useSearchParams } from 'react-router';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useIsOpen } from '@/services/session/useIsOpen';
import { DXA_API_PATHS, type UnsubscribeResponse } from '../api';

type UnsubscriptionState = 'loading' | 'success' | 'error';

/** Redeems the token of the link in an e-mail, once, and takes it out of the address. */
export function useUnsubscription(): UnsubscriptionState {
  const [parameters] = useSearchParams();
  // Kept in state because the address loses the token later. Without ref it is empty, the state
  // starts as error and nothing is posted.
  const [token] = useState(() => parameters.get('ref') ?? '');
  const [state, setState] = useState<UnsubscriptionState>(token ? 'loading' : 'error');
  const { mutateAsync } = useDxaMutation<UnsubscribeResponse | null, { token: string }>({
    endpoint: DXA_API_PATHS.UNSUBSCRIBE_MCE,
  });
  const isOpen = useIsOpen();
  // A ref outlasts the second effect run of React's strict mode, which would otherwise spend the
  // token twice.
  const hasBegun = useRef(false);

  const unsubscribe = async (): Promise<void> => {
    try {
      const { data } = await mutateAsync({ token });
      // Upper and lower case count alike; a missing body or status ends as error.
      const isDone = data.data.responseBody?.status?.toUpperCase() === 'SUCCESS';
      setState(isDone ? 'success' : 'error');
    } catch (error) {
      console.error(`[REST API Error]: ${DXA_API_PATHS.UNSUBSCRIBE_MCE}`, describeFailure(error));
      setState('error');
    }
    // Replacing adds no history entry, so going back does not return to the token.
    if (isOpen()) window.history.replaceState(window.history.state, '', '#/unsubscribe');
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a token is good for one call
  useEffect(() => {
    if (!token || hasBegun.current) return;
    hasBegun.current = true;
    void unsubscribe();
  }, []);

  return state;
}
