import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { useAcceptanceReport } from '@/modules/shared/dialogs/useAcceptanceReport';
import { useLatestRequest } from '@/services/session/latestRequest';
import { useOneAtATime } from '@/services/session/useOneAtATime';
import { InterimStatus, StatementType } from '../api';
import { readPortfolio } from '../filters/accountOptions';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { INTERIM_RESULT_ROUTE } from '../routes';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';

/** Orders an interim statement, one at a time, and leads on to the result. */
export function useInterimRequest() {
  const navigate = useNavigate();
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components.interimStatements' });
  const { reportAcceptance, reportRefusal } = useAcceptanceReport();
  const { getInterimStatement, getEStatementHistory } = useGetActivitiesHistory();
  const request = useLatestRequest();
  const { isRunning, run } = useOneAtATime();

  const send = async (portfolioValue: string) => {
    const isWanted = request.begin();
    const { cifId, portfolioNo } = readPortfolio(portfolioValue);
    const status = await getInterimStatement({ cifId, portfolioNo, statementType: StatementType.INTERIM });
    const { eStatementsRequest, setInterimStatementStatus } = useActivitiesHistoryStore.getState();
    // In place of the form: Back leads to neither once the client has read it.
    const openResult = () => navigate(INTERIM_RESULT_ROUTE, { replace: true });

    if (status === InterimStatus.SUBMITTED) {
      // From the result page he comes to the list, which is loaded anew there.
      if (!isWanted() && eStatementsRequest) void getEStatementHistory(eStatementsRequest);
      return () =>
        reportAcceptance(isWanted, openResult, {
          title: t('allSet'),
          content: t('successContent'),
          button: t('done'),
        });
    }
    if (status === InterimStatus.ALREADY_REQUESTED) {
      // As long as the page is open, it shows a notice of its own.
      reportRefusal(isWanted, () => {}, {
        title: t('existingCifTitle'),
        content: t('existingCifContent'),
        button: t('okay'),
      });
      return undefined;
    }
    const openFailure = () => {
      setInterimStatementStatus(InterimStatus.FAILED);
      openResult();
    };
    return () =>
      reportRefusal(isWanted, openFailure, {
        title: t('issueMsg'),
        content: t('issueContent'),
        button: t('okay'),
      });
  };

  return { send: (portfolioValue: string) => run(() => send(portfolioValue)), isSending: isRunning };
}
