import { useRestAdapter } from '@/services/http/AdapterContext';
import { useApiPath } from '@/services/http/useApiPath';
import { useRestPost } from '@/services/http/useRestPost';
import { describeFailure, type FailureDescription } from '@/services/logging/describeFailure';

type Outcome = { data: unknown } | { failure: FailureDescription; errorMsg: string };

/** The screens tell of a failure in place, so no dialog does. */
const WITHOUT_DIALOG = { onError: () => {} };

/** One of `DISCOVER_CALLS`. It never rejects, and answers also after its caller has gone. */
export function useDiscoverPost([basePath, path]: readonly [string, string]) {
  const { getPath } = useApiPath();
  const adapter = useRestAdapter();
  const { mutateAsync } = useRestPost<unknown, object>({ endpoint: getPath(basePath, path) }, WITHOUT_DIALOG);

  return async (body: object): Promise<Outcome> => {
    try {
      return { data: (await mutateAsync(body)).data.data };
    } catch (failure) {
      return {
        failure: describeFailure(failure),
        errorMsg: adapter.extractError?.(failure)?.description ?? '',
      };
    }
  };
}
