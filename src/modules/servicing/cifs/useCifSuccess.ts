import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import type { IsWanted } from '@/services/session/latestRequest';
import { SuccessResultType } from '../common/SuccessResultType';
import { useSuccessReport } from '../common/useSuccessReport';
import { type CifAction, useHoldingsRefresh } from './cifCalls';
import { nameCif } from './cifRows';

const REPORTS = {
  ADD: { type: SuccessResultType.MANAGE_CIF_ADD, path: '/manage-cif/add/success/' },
  REMOVE: { type: SuccessResultType.MANAGE_CIF_REMOVE, path: '/manage-cif/remove/success/' },
} as const;

interface ChangedCif {
  cifNumber: string;
  centre: string;
  /** Of a removed one: with the last CIF the log-in itself goes. */
  isLast?: boolean;
}

/** Leads on from an accepted change of the client's CIFs, also when he has left its page. */
export function useCifSuccess(action: keyof typeof CifAction) {
  const { type, path } = REPORTS[action];
  const navigate = useNavigate();
  const { goto } = useRouterDirection(navigate);
  const reportSuccess = useSuccessReport(type);
  const refreshHoldings = useHoldingsRefresh();

  return (isWanted: IsWanted, { cifNumber, centre, isLast }: ChangedCif): void => {
    const cifId = nameCif(cifNumber, centre);
    const page = path + encodeURIComponent(cifId) + (isLast === undefined ? '' : `?logout=${isLast}`);
    // From the success page he comes to the list, which brings the rest of the application in step.
    if (!isWanted() && !isLast) void refreshHoldings();
    reportSuccess(isWanted, () => goto(page), {
      cifId,
      onRead: isLast ? () => navigate('/logout?type=common') : undefined,
    });
  };
}
