import { restAdapter } from '@/services/http/RestAdapter';
import { useLoginErrors } from './useLoginErrors';
import { isAbandoned } from './useLoginPost';

/** For the `catch` of a call without which the log-in cannot go on: tells the client, and fails on. */
export function useStepFailure(): (failure: unknown) => never {
  const { showLoginError } = useLoginErrors();
  return (failure) => {
    if (!isAbandoned(failure)) {
      const { code, description } = restAdapter.extractError(failure);
      showLoginError(code, description);
    }
    throw failure;
  };
}
