import { useNavigate } from 'react-router';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { SERVICING_API_PATHS, SERVICING_BASE_PATH } from '../api';
import { useApiErrorDialog } from '../common/useApiErrorDialog';
import { usePageLoad } from '../common/usePageLoad';
import { useServicingCall, useServicingChange } from '../common/useServicingCall';
import {
  type AddSorvikRequest,
  type LinkedMarket,
  type SorvikCountry,
  type SorvikInitResult,
  SorvikRoutes,
} from './sorvikRecords';

const { SORVIK, SEE } = SERVICING_BASE_PATH;

const toList = <Item>(list: Item[] | undefined): Item[] => (Array.isArray(list) ? list : []);

export function useSorvikAccounts() {
  const { goto } = useRouterDirection(useNavigate());
  const { showErrorDialogFromError } = useApiErrorDialog();
  const { call } = useServicingCall<{ productSummaryList?: LinkedMarket[] }>(
    SORVIK,
    SERVICING_API_PATHS.GET_SORVIK_ACCOUNTS,
  );
  return usePageLoad(async (isWanted) => {
    const answer = await call();
    if (answer.isAccepted) return toList(answer.body?.productSummaryList);
    const leave = () => isWanted() && goto(SorvikRoutes.HOME_SERVICING);
    if (isWanted()) showErrorDialogFromError(answer.error, leave);
    return undefined;
  });
}

export function useSorvikCountries() {
  const { call } = useServicingCall<{ sorvikCountryList?: SorvikCountry[] }>(
    SORVIK,
    SERVICING_API_PATHS.GET_SORVIK_COUNTRIES,
  );
  return usePageLoad(async () => {
    const answer = await call();
    const countries = answer.isAccepted ? toList(answer.body?.sorvikCountryList) : [];
    // With no country the form is of no use, whatever the reason.
    return countries.length > 0 ? countries : undefined;
  });
}

/** The booking centres of the client's CIFs, by the CIFs' indexes; none until they have come. */
export function useServicingCifPortfolioAccountMap() {
  const { call } = useServicingCall<{ cifMap?: Record<string, { key?: string }> }>(
    SEE,
    SERVICING_API_PATHS.CIF_PORTFOLIO_ACCOUNT_MAP,
  );
  const { data: cifMap = {} } = usePageLoad(async () => {
    const answer = await call();
    return answer.isAccepted ? answer.body?.cifMap : undefined;
  });
  return { cifMap };
}

export function useInitSorvikAdd() {
  const { showErrorDialog, showErrorDialogFromError } = useApiErrorDialog();
  const { call } = useServicingCall<SorvikInitResult, { country: string }>(
    SORVIK,
    SERVICING_API_PATHS.INIT_ADD_SORVIK,
  );

  /** Null when the market has not said how to protect the credentials; the client has then been told. */
  const initSorvikAdd = async (country: string): Promise<SorvikInitResult | null> => {
    const answer = await call({ country });
    if (!answer.isAccepted) showErrorDialogFromError(answer.error);
    else if (answer.body?.e2EEEnabled) return answer.body;
    else showErrorDialog();
    return null;
  };

  return { initSorvikAdd };
}

export function useConnectSorvik() {
  return { connect: useServicingChange<AddSorvikRequest>(SORVIK, SERVICING_API_PATHS.ADD_SORVIK) };
}

export function useDisconnectSorvik() {
  const change = useServicingChange<{ countryCode: string }>(SORVIK, SERVICING_API_PATHS.DISCONNECT_SORVIK);
  return { disconnect: (countryCode: string) => change({ countryCode }) };
}
