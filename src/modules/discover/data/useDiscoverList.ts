import { type StoreApi, useStore } from 'zustand';
import type { LatestRequest } from '@/services/session/latestRequest';
import { readFields } from '../records/wireFields';
import type { ListState } from '../stores/listState';
import { useDiscoverPost } from './useDiscoverPost';

export interface ListSource {
  call: readonly [string, string];
  store: Pick<StoreApi<ListState>, 'getState' | 'getInitialState' | 'subscribe'> & {
    setState: (state: Partial<ListState>) => void;
  };
  request: LatestRequest;
  /** Stores what the answer holds. False when it holds nothing to show, which counts as a failure. */
  keep: (data: Record<string, unknown>) => boolean;
  failureLine: string;
}

/** Fetches one of the lists that the back end chooses for the client. Callers share a request under way. */
export function useDiscoverList({ call, store, request, keep, failureLine }: ListSource) {
  const post = useDiscoverPost(call);
  const status = useStore(store, (state) => state.status);
  const errorMsg = useStore(store, (state) => state.errorMsg);

  const fetchList = async (extra: object = {}): Promise<void> => {
    if (store.getState().status === 'loading') return;
    const isWanted = request.begin();
    store.setState({ status: 'loading', errorMsg: '' });
    const outcome = await post({ placeholder: 'discover', ...extra });
    if (!isWanted()) return;

    if ('failure' in outcome) {
      console.error(failureLine, outcome.failure);
      store.setState({ status: 'failed', errorMsg: outcome.errorMsg });
    } else {
      store.setState({ status: keep(readFields(outcome.data)) ? 'loaded' : 'failed' });
    }
  };

  return { isLoading: status === 'loading', isError: status === 'failed', errorMsg, fetchList };
}
