import { useCallback, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useDxaLoginStore } from '@/modules/login/stores/useDxaLoginStore';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useApiPath } from '@/services/http/useApiPath';
import { readRefusal } from '@/services/private-bank/envelope';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { getSessionNumber, isCurrentSession, StaleSessionError } from '@/services/session/sessionNumber';
import {
  type CifViewResponse,
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
  type NetPositionResponse,
  type RmCifViewResponse,
} from '../api';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from './buildProductData';
import { choosePortfolio } from './choosePortfolio';

const { SEE, SECURITY } = HOLDINGS_BASE_PATH;

/**
 * The client's holdings and the way to load them. The data is shared by all who call this; the failure is known to
 * the one whose load failed, until the holdings are there after all.
 */
export function useProductData() {
  const { getPath } = useApiPath();
  const { reportLog } = useHoldingsReportLog();
  const emit = useEmitEvent();
  const { productData, productDataLoaded, rmCifView } = useProductDataStore(
    useShallow((state) => ({
      productData: state.productData,
      productDataLoaded: state.productDataLoaded,
      rmCifView: state.rmCifView,
    })),
  );
  const [isLoading, setLoading] = useState(false);
  const [failure, setFailure] = useState<{ errorMsg: string }>();
  const { mutateAsync: askManagerView } = useDxaMutation<RmCifViewResponse>({
    endpoint: getPath(SECURITY, HOLDINGS_API_PATHS.rmloginCifView),
  });
  const { mutateAsync: askCifView } = useDxaMutation<CifViewResponse>({
    endpoint: getPath(SEE, HOLDINGS_API_PATHS.getCifList),
  });
  const { mutateAsync: askNetPosition } = useDxaMutation<NetPositionResponse>({
    endpoint: getPath(SEE, HOLDINGS_API_PATHS.loadNetPosition),
  });

  const fail = useCallback((errorMsg: string) => {
    const { setProductData, setProductDataLoaded } = useProductDataStore.getState();
    setProductData({});
    setProductDataLoaded(false);
    setFailure({ errorMsg });
  }, []);

  /** Of relationship managers. False when it failed. */
  const loadManagerView = useCallback(
    async (isWanted: () => boolean): Promise<boolean> => {
      const { setRmCifView } = useProductDataStore.getState();
      try {
        const { data } = await askManagerView();
        if (isWanted()) setRmCifView(data.data.responseBody ?? {});
        return true;
      } catch (error) {
        if (!isWanted()) throw error;
        const { errorMessage } = readRefusal(error);
        reportLog('Request RM Product List - onError response', { error: errorMessage });
        setRmCifView({});
        fail(errorMessage);
        return false;
      }
    },
    [askManagerView, fail, reportLog],
  );

  const loadCifView = useCallback(
    async (isWanted: () => boolean) => {
      if (!isWanted()) throw new StaleSessionError();
      try {
        const response = await askCifView();
        if (!isWanted()) throw new StaleSessionError();
        reportLog('Request Product List - onSuccess response');
        const body = response.data.data.responseBody ?? {};
        storeCifView(body);
        setFailure(undefined);
        emit(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.homeProductList]: body }));
        return response;
      } catch (error) {
        if (isWanted()) {
          const { errorCode } = readRefusal(error);
          reportLog('Request Product List - onError response', {
            error: { code: errorCode, description: errorCode },
          });
          fail(errorCode);
        }
        throw error;
      }
    },
    [askCifView, emit, fail, reportLog],
  );

  /**
   * Loads the holdings, for relationship managers after the list of their clients. Rejects when the holdings can't be
   * had; the state tells of it too, so nobody needs to wait for it.
   */
  const getProductData = useCallback(() => {
    const session = getSessionNumber();
    const isWanted = () => isCurrentSession(session);
    const load = async () => {
      setLoading(true);
      setFailure(undefined);
      if (useDxaLoginStore.getState().isRMUser && !(await loadManagerView(isWanted))) return undefined;
      return loadCifView(isWanted);
    };
    const loading = load().finally(() => setLoading(false));
    loading.catch(() => {});
    return loading;
  }, [loadManagerView, loadCifView]);

  /** Brings a relationship manager's net positions up to date; for a client there is nothing to do. Never rejects. */
  const loadNetPosition = useCallback(async (): Promise<void> => {
    if (!useDxaLoginStore.getState().isRMUser) return;
    const session = getSessionNumber();
    try {
      const { data } = await askNetPosition();
      if (isCurrentSession(session)) storeNetPosition(data.data.responseBody?.netPosition);
    } catch (error) {
      if (isCurrentSession(session)) {
        const { errorMessage } = readRefusal(error);
        reportLog('Request Load Net Position - onError response', { error: errorMessage });
      }
    }
  }, [askNetPosition, reportLog]);

  const isError = failure !== undefined && !productDataLoaded;
  return {
    /** True from the first call of a load to its last answer. */
    isLoading,
    isError,
    /** The back end's code or text; often empty. */
    errorMsg: isError ? failure.errorMsg : '',
    productData,
    productDataLoaded,
    rmCifView,
    getProductData,
    loadNetPosition,
  };
}

function storeCifView(body: CifViewResponse): void {
  const { productData, setProductData, setProductDataLoaded } = useProductDataStore.getState();
  const { setSelectedPortfolioId } = useDxaLoginStore.getState();
  const choice = choosePortfolio(body, productData.selectedPortfolioKey);
  setProductData(
    choice ? buildProductData(body, choice.selectedCif, choice.portfolioKey, setSelectedPortfolioId) : {},
  );
  setProductDataLoaded(true);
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
