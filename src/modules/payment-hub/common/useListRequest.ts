import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { describeFailure } from '@/services/logging/describeFailure';
import { useReportLog } from '@/services/reporting/useReportLog';
import type { LatestRequest } from '@/services/session/latestRequest';
import type { RequestState } from '../stores/requestState';
import { LOADED, LOADING, toFailedState, usePaymentCall } from './usePaymentCall';

interface ListRequestOptions<Data> {
  path: string;
  /** The list's name in the log. */
  name: string;
  latest: LatestRequest;
  setRequest: (request: RequestState) => void;
  setLoaded: (isLoaded: boolean) => void;
  /** Stores an answer. One that it cannot read, so that it throws, is a failure. */
  keep: (data: Partial<Data>) => void;
  onFailure?: () => void;
  failureLevel?: LogLevel;
  skipDefaultErrorHook?: boolean;
}

/**
 * Loads a list into its store. The list's last request alone decides what it shows: an earlier one, or one of an ended
 * session, changes nothing. The operation rejects when its request fails.
 */
export function useListRequest<Data extends object>(options: ListRequestOptions<Data>) {
  const {
    path,
    name,
    latest,
    setRequest,
    setLoaded,
    keep,
    onFailure,
    failureLevel = LogLevel.ERROR,
  } = options;
  const call = usePaymentCall<Data>(path, options);
  const { reportLog } = useReportLog(ModuleName.PAYMENT);

  return async (body?: object): Promise<void> => {
    const isWanted = latest.begin();
    setRequest(LOADING);
    try {
      const data = await call(body);
      if (!isWanted()) return;
      keep(data);
      setLoaded(true);
      setRequest(LOADED);
      reportLog(`Request ${name} - onSuccess response`);
    } catch (failure) {
      if (!isWanted()) return;
      onFailure?.();
      setRequest(toFailedState(failure));
      setLoaded(false);
      reportLog(`Request ${name} - onError response`, { error: describeFailure(failure) }, failureLevel);
      throw failure;
    }
  };
}
