/*
 * Wraps the dashboard's three back-end calls as hooks that hand out plain async functions. The two
 * list calls share one helper and differ only in path and log line; they log a failure and pass it
 * on, so that the caller can keep its old rows. Sending a registration link instead turns every
 * failure into `false`, so its caller needs no catch.
 */
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import {
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
  type RmDashboardRequest,
  type RmDashboardResponse,
  type SendClientTokenRequest,
} from '../api';

/** Asks for all of the manager's clients; gives the answer's body, or fails. */
export type FetchDashboard = () => Promise<RmDashboardResponse | undefined>;

function useDashboardCall(path: string, failureLine: string): FetchDashboard {
  const { getPath } = useApiPath();
  const { mutateAsync } = useDxaMutation<RmDashboardResponse | null, RmDashboardRequest>({
    endpoint: getPath(HOLDINGS_BASE_PATH.SEE, path),
  });
  return async () => {
    try {
      // An empty body, null or missing, becomes `undefined`, which `useClientList` takes for an
      // answer without clients.
      const body = (await mutateAsync({ customerGUIDs: [] })).data.data.responseBody ?? undefined;
      // A body without its list counts as a failure, or it would pass for a manager without
      // clients. An empty list is truthy for this check and goes through. Thrown inside the `try`,
      // the error is logged like a failed request.
      if (body && !body.partyCifList) throw new Error('The answer has no list of clients');
      return body;
    } catch (failure) {
      console.error(failureLine, describeFailure(failure));
      // `fetchRows` in `useClientList` relies on this to tell a failure from an empty answer.
      throw failure;
    }
  };
}

export function useRmDashboard() {
  return {
    fetchRmDashboard: useDashboardCall(HOLDINGS_API_PATHS.rmDashboard, 'Failed to fetch RM dashboard data:'),
  };
}

export function useRmDashboardUnregistered() {
  return {
    fetchRmDashboardUnregistered: useDashboardCall(
      HOLDINGS_API_PATHS.rmDashboardUnregistered,
      'Failed to fetch RM dashboard unregistered data:',
    ),
  };
}

export function useSendClientToken() {
  const { getPath } = useApiPath();
  const { mutateAsync } = useDxaMutation<{ status?: string } | null, SendClientTokenRequest>({
    endpoint: getPath(HOLDINGS_BASE_PATH.SEE, HOLDINGS_API_PATHS.sendClientToken),
  });
  return {
    /** Tells whether the link was sent; it never fails. */
    async sendClientToken(customerGuid: string, partyId: string): Promise<boolean> {
      try {
        const { data } = await mutateAsync({ customerGuid, partyId, actionType: 'NEW_REGISTRATION' });
        // An answer without a body, or with any other status, counts as not sent.
        return data.data.responseBody?.status === 'SUCCESS';
      } catch (failure) {
        console.error('Failed to send client registration token:', describeFailure(failure));
        return false;
      }
    },
  };
}
