import { useRef } from 'react';
import { useNavigate } from 'react-router';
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
  const { getInterimStatement } = useGetActivitiesHistory();
  const request = useLatestRequest();
  const { isRunning, run } = useOneAtATime();
  // The page still takes presses while the next one is being drawn.
  const hasLedOn = useRef(false);

  const send = async (portfolioValue: string) => {
    if (hasLedOn.current) return;
    const isWanted = request.begin();
    const { cifId, portfolioNo } = readPortfolio(portfolioValue);
    await getInterimStatement({ cifId, portfolioNo, statementType: StatementType.INTERIM });
    if (!isWanted()) return;

    const { interimStatementStatus: status, setInterimStatementStatus } =
      useActivitiesHistoryStore.getState();
    if (status === InterimStatus.ALREADY_REQUESTED) return;
    if (status !== InterimStatus.SUBMITTED) setInterimStatementStatus(InterimStatus.FAILED);
    hasLedOn.current = true;
    navigate(INTERIM_RESULT_ROUTE);
  };

  return { send: (portfolioValue: string) => run(() => send(portfolioValue)), isSending: isRunning };
}
