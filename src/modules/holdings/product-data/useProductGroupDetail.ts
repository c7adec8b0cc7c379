import { useCallback } from 'react';
import { AppEvent, NativeDataKey } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import { useApiPath } from '@/services/http/useApiPath';
import { withoutNulls } from '@/services/http/withoutNulls';
import type { DxaEnvelope } from '@/services/private-bank/envelope';
import { readRefusal } from '@/services/private-bank/envelope';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import {
  type CifInstrumentationViewRequest,
  type CifInstrumentationViewResponse,
  HOLDINGS_API_PATHS,
  HOLDINGS_BASE_PATH,
} from '../api';
import { type AccountGroup, isAccountGroup, ProductGroup } from '../model/ProductGroup';
import { useHoldingsReportLog } from '../model/useHoldingsReportLog';
import { useProductDataStore } from '../model/useProductDataStore';
import { INVEST_LIST_KEYS, isListedClass } from './investListKeys';
import { mapAccountDetailList } from './mapAccountDetailList';

const ACCOUNT_SETTERS = {
  [ProductGroup.CASH]: 'setCashGroupDetail',
  [ProductGroup.LOAN]: 'setLoanGroupDetail',
  [ProductGroup.MORTGAGES]: 'setMortgageGroupDetail',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'setLetterOfCreditGuaranteesGroupDetail',
} as const satisfies Record<AccountGroup, string>;

let groupDetailRequestChain: Promise<unknown> = Promise.resolve();

/** The back end answers these calls one at a time, so each waits for the one before it, whoever asked for that. */
function takeTurn<Result>(call: () => Promise<Result>): Promise<Result> {
  const turn = groupDetailRequestChain.then(call);
  groupDetailRequestChain = turn.catch(() => {});
  return turn;
}

/** The accounts of the holding groups and the instruments of the investment classes, loaded into the store. */
export function useProductGroupDetail() {
  const { getPath } = useApiPath();
  const { reportLog } = useHoldingsReportLog();
  const emit = useEmitEvent();
  const { mutateAsync, isLoading } = useDxaMutation<
    CifInstrumentationViewResponse,
    CifInstrumentationViewRequest
  >({
    endpoint: getPath(HOLDINGS_BASE_PATH.SEE, HOLDINGS_API_PATHS.getCifInstrumentationView),
    keepsNulls: true,
  });

  /**
   * Asks for one list. It lands in the store, with its `groupDetailStatus`, if the client still looks at the portfolio
   * and class that it was asked for; else it is not sent, or its answer is dropped. Nobody needs to wait for it.
   */
  const getProductGroupDetailData = useCallback(
    (request: CifInstrumentationViewRequest) => {
      const session = getSessionNumber();
      const isWanted = () => isCurrentSession(session) && isSelected(request);
      const { setGroupDetailStatus, groupDetailStatus } = useProductDataStore.getState();
      // Accounts that are there already stay in view; the instruments of all classes share one place.
      const isShown =
        isAccountGroup(request.classification) && groupDetailStatus[request.classification] === 'loaded';
      if (isWanted() && !isShown) setGroupDetailStatus(request.classification, 'loading');

      return takeTurn(async () => {
        if (!isWanted()) return;
        try {
          const { data } = await mutateAsync(request);
          if (!isWanted()) return;
          reportLog('Request Product group data List - onSuccess response');
          const answer = withClassification(data.data, request.classification);
          storeList(request.classification, withoutNulls(answer.responseBody));
          setGroupDetailStatus(request.classification, 'loaded');
          emit(AppEvent.SendDataToNative, JSON.stringify({ [NativeDataKey.homeProductList]: answer }));
        } catch (failure) {
          if (isWanted()) {
            reportLog('Request Product List - onError response', { error: readRefusal(failure).errorCode });
            if (!isAccountGroup(request.classification)) storeList(request.classification, {});
            setGroupDetailStatus(request.classification, 'failed');
          }
          throw failure;
        }
      });
    },
    [mutateAsync, reportLog, emit],
  );

  return {
    /** True while a call is under way, not while it waits for its turn: for that see `groupDetailStatus`. */
    isLoading,
    getProductGroupDetailData,
  };
}

/** The client looks at the portfolio of the request, and opened no other investment class since. */
function isSelected({ cifId, portfolioNo, classification }: CifInstrumentationViewRequest): boolean {
  const { productData, selectProduct } = useProductDataStore.getState();
  const selected = splitPortfolioKey(productData.selectedPortfolioKey);
  return (
    selected.cifId !== '' &&
    Number(selected.cifId) === cifId &&
    selected.portfolioNo === portfolioNo &&
    (isAccountGroup(classification) || selectProduct.productCategory === classification)
  );
}

/** The answer's own value may be that of another group. */
function withClassification(
  { responseHeader, responseBody }: DxaEnvelope<CifInstrumentationViewResponse>,
  classification: string,
): DxaEnvelope<CifInstrumentationViewResponse> {
  return { responseHeader, responseBody: { ...responseBody, classification } };
}

function storeList(classification: string, body: CifInstrumentationViewResponse): void {
  const store = useProductDataStore.getState();
  if (isAccountGroup(classification)) {
    store[ACCOUNT_SETTERS[classification]](mapAccountDetailList(body));
  } else {
    store.setInvestProductGroupDetail(
      isListedClass(classification) ? { investList: body[INVEST_LIST_KEYS[classification]] } : {},
    );
  }
}
