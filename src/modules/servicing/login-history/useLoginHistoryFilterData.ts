import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { usePageLoad } from '../common/usePageLoad';
import { useServicingCall } from '../common/useServicingCall';

interface FilterData {
  device?: string[];
  eventDetails?: string[];
}

/** The devices and the kinds of events that the history knows; none while they are missing. */
export function useLoginHistoryFilterData() {
  const { call } = useServicingCall<{ consolidatedFilterData?: FilterData }>(
    SERVICING_BASE_PATH.SECURITY_REVIEW,
    SERVICING_API_PATHS.LOGIN_HISTORY_FILTER_DATA,
  );
  const { data } = usePageLoad(async () => {
    const answer = await call();
    return answer.isAccepted ? answer.body?.consolidatedFilterData : undefined;
  });
  return { device: data?.device ?? [], event: data?.eventDetails ?? [] };
}
