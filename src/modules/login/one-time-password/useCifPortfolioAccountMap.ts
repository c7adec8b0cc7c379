/*
 * Requests the account map and puts the response body into the log-in store, where other modules
 * read it. A failure is kept as text in local state and logged, while the caller's promise
 * resolves either way, so the outcome has to be read from isError or the store.
 */
import { useState } from 'react';
import type { CifPortfolioAccountMap } from '@/modules/shared/log-in/clientRecords';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useApiPath } from '@/services/http/useApiPath';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useReportLog } from '@/services/reporting/useReportLog';
import { DXA_API_PATHS, DXA_BASE_PATH } from '../api';

/** Fetches the client's relationships with the bank and their portfolios into the log-in store. */
export function useCifPortfolioAccountMap() {
  const { getPath } = useApiPath();
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const [errorMsg, setErrorMsg] = useState<string>();

  const { mutateAsync, isLoading } = useDxaMutation<CifPortfolioAccountMap, Record<string, never>>(
    { endpoint: getPath(DXA_BASE_PATH.SEE, DXA_API_PATHS.CIF_PORTFOLIO_ACCOUNT_MAP) },
    {
      onSuccess: ({ data }) => {
        useDxaLoginStore.getState().setCifPortfolioAccountMap(data.data.responseBody);
        setErrorMsg(undefined);
        reportLog('Request CIF Account map - onSuccess response');
      },
      // An empty description falls back to the general text as well, because of the || operator.
      onError: (error) => {
        setErrorMsg(error.description || 'An unexpected error occurred');
        reportLog('Request CIF Account map - onError response', { error }, LogLevel.ERROR);
      },
    },
  );

  // The error text is cleared only by a success, so isError stays true while a new attempt is
  // running.
  return {
    isCifListLoading: isLoading,
    isError: errorMsg !== undefined,
    errorMsg: errorMsg ?? '',
    /** Never rejects. */
    getCifAccountMap: async (): Promise<void> => {
      // The failure was already recorded in onError; swallowing it here lets confirmOtp go on to
      // the holdings.
      await mutateAsync({}).catch(() => {});
    },
  };
}
