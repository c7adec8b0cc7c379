import { useDxaRequestHeaderStore } from '@/services/private-bank/useDxaRequestHeaderStore';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { usePageLoad } from '../common/usePageLoad';
import { useServicingCall } from '../common/useServicingCall';
import {
  emptyPersonalDetailUpdate,
  hasChoiceOfLanguage,
  type StatementLanguageCif,
  type StatementLanguageRequest,
} from './statementLanguages';

/** The CIFs whose statements' language the client can choose. */
export function useStatementLanguageCifs() {
  const { call } = useServicingCall<{ cifList?: Partial<StatementLanguageCif>[] }>(
    SERVICING_BASE_PATH.MANAGE,
    SERVICING_API_PATHS.STATEMENT_LANGUAGE_CIFS,
    'Failed to fetch CIF list:',
  );
  return usePageLoad(async () => {
    const answer = await call();
    return answer.isAccepted ? (answer.body?.cifList ?? []).filter(hasChoiceOfLanguage) : undefined;
  });
}

export function useSubmitStatementLanguage() {
  const { call } = useServicingCall(
    SERVICING_BASE_PATH.PERSONAL_DETAIL,
    SERVICING_API_PATHS.SUBMIT_STATEMENT_LANGUAGE,
  );

  /** The one-time password travels in the header that all calls share, and stands there for this call alone. */
  const submitLanguageChange = async ({ otpId, otpToken, nonce, ...lists }: StatementLanguageRequest) => {
    const { updateRequestHeader, removeOtp } = useDxaRequestHeaderStore.getState();
    updateRequestHeader({ otpId, otpToken, ...(nonce && { nonce }) });
    const answer = await call({ ...emptyPersonalDetailUpdate, ...lists });
    removeOtp();
    return answer;
  };

  return { submitLanguageChange };
}
