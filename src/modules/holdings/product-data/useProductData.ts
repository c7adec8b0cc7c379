import { useCallback } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useApiPath } from '@/services/http/useApiPath';
import { withoutNulls } from '@/services/http/withoutNulls';
import { readRefusal } from '@/services/private-bank/envelope';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import type { IsWanted } from '@/services/session/latestRequest';
import { getSessionNumber, isCurrentSession, StaleSessionError } from '@/services/session/sessionNumber';
import {
  type CifViewResponse,
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
  type NetPositionResponse,
  type RmCifViewResponse,
} from '../api';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { productDataRequest, useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from './buildProductData';
import { choosePortfolio } from './choosePortfolio';

const { SEE, SECURITY } = HOLDINGS_BASE_PATH;

/** The client's holdings and the way to load them. All who call this share the data and how far its load is. */
export function useProductData() {
  const { getPath } = useApiPath();
  const { reportLog } = useHoldingsReportLog();
  const emit = useEmitEvent();
  const { productData, productDataLoaded, rmCifView, status, errorMsg } = useProductDataStore(
    useShallow((state) => ({
      productData: state.productData,
      productDataLoaded: state.productDataLoaded,
      rmCifView: state.rmCifView,
      status: state.productDataStatus,
      errorMsg: state.productDataError,
    })),
  );
  const { mutateAsync: askManagerView } = useDxaMutation<RmCifViewResponse>({
    endpoint: getPath(SECURITY, HOLDINGS_API_PATHS.rmloginCifView),
  });
  const { mutateAsync: askCifView } = useDxaMutation<CifViewResponse>({
    endpoint: getPath(SEE, HOLDINGS_API_PATHS.getCifList),
    keepsNulls: true,
  });
  const { mutateAsync: askNetPosition } = useDxaMutation<NetPositionResponse>({
    endpoint: getPath(SEE, HOLDINGS_API_PATHS.loadNetPosition),
  });

  /** Of relationship managers. False when the load goes no further. */
  const loadManagerView = useCallback(
    async (isWanted: IsWanted): Promise<boolean> => {
      const { setRmCifView } = useProductDataStore.getState();
      try {
        const { data } = await askManagerView();
        if (isWanted()) setRmCifView(data.data.responseBody ?? {});
        return isWanted();
      } catch (error) {
        if (!isWanted()) return false;
        const { errorMessage } = readRefusal(error);
        reportLog('Request RM Product List - onError response', { error: errorMessage });
        setRmCifView({});
        storeFailure(errorMessage);
        return false;
      }
    },
    [askManagerView, reportLog],
  );

  const loadCifView = useCallback(
    async (isWanted: IsWanted) => {
      try {
        const response = await askCifView();
        if (!isWanted()) return undefined;
        reportLog('Request Product List - onSuccess response');
        const body = response.data.data.responseBody ?? {};
        // A group of no value is there all the same.
        storeCifView(withoutNulls(body, 'groupValues'));
        emit(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.homeProductList]: body }));
        return response;
      } catch (error) {
        if (!isWanted()) return undefined;
        const { errorCode } = readRefusal(error);
        reportLog('Request Product List - onError response', {
          error: { code: errorCode, description: errorCode },
        });
        storeFailure(errorCode);
        throw error;
      }
    },
    [askCifView, emit, reportLog],
  );

  /**
   * Loads the holdings, for relationship managers after the list of their clients. Rejects when the holdings can't be
   * had; the state tells of it too, so nobody needs to wait for it. A load that was overtaken gives nothing.
   */
  const getProductData = useCallback(() => {
    const isWanted = productDataRequest.begin();
    const session = getSessionNumber();
    const load = async () => {
      useProductDataStore.getState().setProductDataStatus('loading');
      if (useDxaLoginStore.getState().isRMUser && !(await loadManagerView(isWanted))) return undefined;
      return loadCifView(isWanted);
    };
    const loading = load().then((response) => {
      if (!isCurrentSession(session)) throw new StaleSessionError();
      return response;
    });
    loading.catch(() => {});
    return loading;
  }, [loadManagerView, loadCifView]);

  /** Brings a relationship manager's net positions up to date; for a client there is nothing to do. Never rejects. */
  const loadNetPosition = useCallback(async (): Promise<void> => {
    if (!useDxaLoginStore.getState().isRMUser) return;
    const isWanted = productDataRequest.join();
    try {
      const { data } = await askNetPosition();
      if (isWanted()) storeNetPosition(data.data.responseBody?.netPosition);
    } catch (error) {
      if (isWanted()) {
        const { errorMessage } = readRefusal(error);
        reportLog('Request Load Net Position - onError response', { error: errorMessage });
      }
    }
  }, [askNetPosition, reportLog]);

  return {
    /** True from the first call of a load to its last answer. */
    isLoading: status === 'loading',
    isError: status === 'failed',
    /** The back end's code or text; often empty. */
    errorMsg,
    productData,
    productDataLoaded,
    rmCifView,
    getProductData,
    loadNetPosition,
  };
}

function storeFailure(errorMsg: string): void {
  const { setProductData, setProductDataLoaded, setProductDataStatus } = useProductDataStore.getState();
  setProductData({});
  setProductDataLoaded(false);
  setProductDataStatus('failed', errorMsg);
}

function storeCifView(body: CifViewResponse): void {
  const { productData, setProductData, setProductDataLoaded, setProductDataStatus } =
    useProductDataStore.getState();
  const { setSelectedPortfolioId } = useDxaLoginStore.getState();
  const choice = choosePortfolio(body, productData.selectedPortfolioKey);
  setProductData(
    choice ? buildProductData(body, choice.selectedCif, choice.portfolioKey, setSelectedPortfolioId) : {},
  );
  setProductDataLoaded(true);
  setProductDataStatus('loaded');
}

/** Adds to the holdings that are there when the answer comes. */
function storeNetPosition(netPosition: NetPositionResponse['netPosition']): void {
  const { productData, setProductData } = useProductDataStore.getState();
  const { selectedPortfolioKey = '', responseBody } = productData;
  if (!netPosition || !responseBody) return;
  setProductData({
    ...productData,
    netPosition: netPosition[selectedPortfolioKey],
    responseBody: { ...responseBody, netPosition },
  });
}
