import { SERVICING_BASE_PATH } from '../../api';
import { usePageLoad } from '../../common/usePageLoad';
import { useServicingCall } from '../../common/useServicingCall';
import type { NoticeRequest } from '../../records/notificationRecords';

/**
 * Asks the private-bank back end about one notice when its view opens; without a request, nothing. Loading ends with
 * the call, and an answer about another notice counts as none.
 */
export function useNoticeLoad<Answer extends NoticeRequest>(
  operation: string,
  request: NoticeRequest | null,
) {
  const { call } = useServicingCall<Answer, NoticeRequest>(SERVICING_BASE_PATH.NOTIFICATION, operation);
  const { data: result, reload } = usePageLoad(async () => (request ? call(request) : undefined));

  const answer = result?.isAccepted ? result.body : undefined;
  // At the end of the session the view is about to go, and has no failure to tell of.
  const hasEnded = result !== undefined && (result.isAccepted || !result.isSessionOver);
  return {
    isLoading: request !== null && !hasEnded,
    answer: Number(answer?.notificationId) === request?.notificationId ? answer : undefined,
    reload,
  };
}
