import { useEffect, useEffectEvent, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { type IsWanted, type LoadStatus, useLatestRequest } from '@/services/session/latestRequest';

interface PageLoad<Data> {
  status: LoadStatus;
  data?: Data;
}

/**
 * What one page loads when it opens, and forgets when it closes. `load` gives nothing for a failure, and one that it did
 * not foresee, such as an answer of another form, counts as the same; `isWanted` tells it whether the page still waits.
 */
export function usePageLoad<Data>(load: (isWanted: IsWanted) => Promise<Data | undefined>) {
  const request = useLatestRequest();
  const [state, setState] = useState<PageLoad<Data>>({ status: 'loading' });

  const reload = async (): Promise<void> => {
    const isWanted = request.begin();
    setState({ status: 'loading' });
    const data = await load(isWanted).catch((error) => {
      console.error('Failed to load the page:', describeFailure(error));
      return undefined;
    });
    if (isWanted()) setState({ status: data === undefined ? 'failed' : 'loaded', data });
  };

  const loadFirst = useEffectEvent(() => void reload());
  useEffect(() => loadFirst(), []);

  return { ...state, reload };
}
