/*
 * Sends the requests for statements, advices, payments and interim statements and puts their
 * outcomes in the history store. The three list loads start with beginLoad, which gives them a
 * check that tells whether they are still wanted. useCall asks that check once the call has ended
 * and only then runs onAnswer or onFailure, so an overtaken call changes nothing. Payments come in
 * pages of 50: getIncomeExpenses must have stored the filter and the total before
 * getMoreIncomeExpenses can go on from them.
 */
import { LogLevel } from '@/services/bridge/records';
import { ModuleName } from '@/services/configuration/moduleName';
import { useApiPath } from '@/services/http/useApiPath';
import { describeFailure } from '@/services/logging/describeFailure';
import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { useReportLog } from '@/services/reporting/useReportLog';
import { type IsWanted, useLatestRequest } from '@/services/session/latestRequest';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';
import { isFields } from '@/services/unknownValues';
import {
  ActivitiesApiPath,
  ActivitiesBasePath,
  type EAdviceRequest,
  type EAdviceResponse,
  type EStatementRequest,
  type EStatementResponse,
  type IncomeExpenseRequest,
  type IncomeExpenseResponse,
  type InterimStatementRequest,
  type InterimStatementResponse,
} from '../api';
import { ActivitiesTabKey } from '../stores/useActivitiesDataStore';
import { historyRequests, useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { addPayments, groupAdvicesByDate, groupStatementsByMonth } from './historyGroups';
import { FIRST_PAGE, hasPageAfter, toTxnRange } from './incomePages';

const { ESTATEMENT, EADVICE, INCOME_EXPENSE } = ActivitiesBasePath;
/**
 * Read anew at each use, so code that runs after an await sees the current state and not that of
 * the render.
 */
const store = useActivitiesHistoryStore.getState;

/** The module's four calls. Each leaves its outcome in the history store, unless it was overtaken, and none rejects. */
export function useGetActivitiesHistory() {
  const askStatements = useCall<EStatementRequest, EStatementResponse>(
    ESTATEMENT,
    ActivitiesApiPath.VIEW_E_STATMENT,
    {
      success: 'Request EStatements History - onSuccess response',
      failure: 'Request EStatements History - onError response',
    },
  );
  const askAdvices = useCall<EAdviceRequest, EAdviceResponse>(EADVICE, ActivitiesApiPath.VIEW_E_ADVICE, {
    success: 'Request EAdvice History - onSuccess response',
    failure: 'Request EAdvice History - onError response',
  });
  const askIncome = useCall<IncomeExpenseRequest, IncomeExpenseResponse>(
    INCOME_EXPENSE,
    ActivitiesApiPath.INCOME_EXPENSE_TXN,
    {
      success: 'Request Income and expenses transactions - onSuccess response',
      failure: 'Request Income and Expenses - onError response',
    },
  );
  const askInterim = useCall<InterimStatementRequest, InterimStatementResponse>(
    ESTATEMENT,
    ActivitiesApiPath.INTERIM_STATEMENT,
    {
      success: 'Request Interimstatement Status - onSuccess response',
      failure: 'Request Interimstatement status - onError response',
    },
  );
  const interimRequest = useLatestRequest();

  async function getEStatementHistory(request: EStatementRequest): Promise<void> {
    // Begun before the request is checked, so that an incomplete request also outdates a load
    // still under way. Otherwise the older answer would later replace the empty list.
    const load = beginLoad(ActivitiesTabKey.E_STATEMENTS);
    const onAnswer = ({ statementsList }: EStatementResponse) => {
      store().setEStatementsHistory(groupStatementsByMonth(statementsList ?? []));
      store().setHistoryLoaded(true);
    };
    if (!isComplete(request)) {
      console.log('Request EStatements History not initiated - payloads missing');
      // An empty answer takes the normal path: the list becomes empty and counts as loaded,
      // without a call.
      return onAnswer({});
    }
    store().setEStatementsRequest(request);
    store().setHistoryLoaded(false);
    await askStatements(request, { ...load, onAnswer });
  }

  async function getEAdviceHistory(request: EAdviceRequest): Promise<void> {
    // As with statements, this precedes the check, so an incomplete request overtakes a running
    // load too.
    const load = beginLoad(ActivitiesTabKey.E_ADVICES);
    const onAnswer = ({ adviceList }: EAdviceResponse) => {
      store().setEAdvicesHistory(groupAdvicesByDate(adviceList ?? []));
      store().setEAdvicesHistoryLoaded(true);
    };
    if (!isComplete(request)) {
      console.log('Request EAdvice History not initiated - payload missing');
      return onAnswer({});
    }
    store().setEAdvicesRequest(request);
    store().setEAdvicesHistoryLoaded(false);
    await askAdvices(request, { ...load, onAnswer });
  }

  /** Begins the income list anew, with the first page of this selection. */
  async function getIncomeExpenses(filter: Omit<IncomeExpenseRequest, 'txnRange'>): Promise<void> {
    // The range comes last and so wins over one already in the filter, as when a retry passes the
    // stored request back in.
    const request = { ...filter, txnRange: FIRST_PAGE };
    // Nothing is awaited from here until the call is sent, so no earlier answer can land between
    // the reset and beginLoad.
    store().resetIncomeExpenses();
    store().setIeCurrentFilter(request);
    await askIncome(request, {
      ...beginLoad(ActivitiesTabKey.INCOME_EXPENSE),
      onAnswer: (answer) => {
        storePayments(answer);
        storeTotal(answer);
        store().setIncomeExpenseTransactionLoaded(true);
      },
    });
  }

  /** Adds the next page, one at a time. After a failure the same page is the next one. */
  async function getMoreIncomeExpenses(): Promise<void> {
    const { ieCurrentFilter, ieCurrentPage, ieTxnTotalCount, ieHasMore, ieIsFetchingMore } = store();
    // The flag is set below before the first await, so a second call made while a page is loading
    // returns here.
    if (!ieCurrentFilter || !ieHasMore || ieIsFetchingMore) return;
    // With page 1 shown and a total of 51, 50 < 51 leads to range "51-100". With a total of 50
    // paging stops here.
    if (!hasPageAfter(ieCurrentPage, ieTxnTotalCount)) return store().setIeHasMore(false);

    const page = ieCurrentPage + 1;
    store().setIeIsFetchingMore(true);
    // Joins the running income load and does not begin a new one, so the list stays valid; a new
    // selection makes this page unwanted. The page number moves on only with an answer, which is
    // why a failure leaves the same page next. The failure sets no history error, so the rows
    // shown are not replaced by the error view.
    await askIncome(
      { ...ieCurrentFilter, txnRange: toTxnRange(page) },
      {
        isWanted: historyRequests.incomeExpense.join(),
        onAnswer: (answer) => {
          storePayments(answer);
          store().setIeCurrentPage(page);
          store().setIeHasMore(hasPageAfter(page, ieTxnTotalCount));
          store().setIeIsFetchingMore(false);
        },
        onFailure: () => store().setIeIsFetchingMore(false),
      },
    );
  }

  /** Gives the status, which is empty when the request is not sent or fails. It is stored while its page is open. */
  async function getInterimStatement(request: InterimStatementRequest): Promise<string> {
    // Taken before the call, to be compared with the session in which the answer arrives.
    const session = getSessionNumber();
    const isPageWaiting = interimRequest.begin();
    let status = '';
    store().setInterimStatementStatus(status);
    if (!isComplete(request)) {
      console.log('Request Interimstatement Status not initiated - payloads missing');
      return status;
    }
    await askInterim(request, {
      // Closing the page does not make the answer unwanted: the caller still gets the status, and
      // only the write to the store depends on the page. After a change of session the result
      // stays ''.
      isWanted: () => isCurrentSession(session),
      onAnswer: ({ interimStatus }) => {
        status = interimStatus ?? '';
        if (isPageWaiting()) store().setInterimStatementStatus(status);
      },
    });
    return status;
  }

  return {
    getEStatementHistory,
    getEAdviceHistory,
    getIncomeExpenses,
    getMoreIncomeExpenses,
    getInterimStatement,
  };
}

interface Outcomes<Answer> {
  isWanted: IsWanted;
  onAnswer: (answer: Answer) => void;
  /** Also when the answer could not be taken in. */
  onFailure?: (errorMsg: string) => void;
}

/**
 * Binds one endpoint to its report texts. The returned function waits for the call and passes on
 * the outcome through callbacks, so its callers need no try of their own.
 */
function useCall<Request, Answer extends object>(
  basePath: string,
  operationPath: string,
  reports: { success: string; failure: string },
) {
  const { getPath } = useApiPath();
  const { reportLog } = useReportLog(ModuleName.PAYMENT);
  const { mutateAsync } = useDxaMutation<Answer | null | undefined, Request>({
    endpoint: getPath(basePath, operationPath),
  });

  return async (request: Request, { isWanted, onAnswer, onFailure }: Outcomes<Partial<Answer>>) => {
    try {
      const { data } = await mutateAsync(request);
      // An overtaken call is dropped whole: no callback and no report. The catch asks again, since
      // a call can also be overtaken before it fails.
      if (!isWanted()) return;
      // A null body becomes {}, which is why the handlers get a Partial and must cope with missing
      // fields. The handler runs inside the try and before the success report, so an answer that
      // makes it throw is reported as a failure.
      onAnswer(data.data.responseBody ?? {});
      reportLog(reports.success);
    } catch (failure) {
      if (!isWanted()) return;
      onFailure?.(readDescription(failure));
      reportLog(reports.failure, { error: describeFailure(failure) }, LogLevel.ERROR);
    }
  };
}

/** Outdates the tab's earlier loads, and their error. */
function beginLoad(tab: ActivitiesTabKey) {
  // Clears the old message at once, so a retry does not run under the error of the load before it.
  store().setHistoryError(tab, undefined);
  return {
    isWanted: historyRequests[tab].begin(),
    onFailure: (errorMsg: string) => store().setHistoryError(tab, errorMsg),
  };
}

/**
 * Looks only at the fields present: { a: '1', b: '' } is incomplete, but an absent field goes
 * unnoticed and an empty array counts as filled.
 */
const isComplete = (request: object) => Object.values(request).every(Boolean);

/**
 * { data: { description: 'Busy' } } gives "Busy". An empty or missing description, or an error
 * thrown while the answer was taken in, gives the general text.
 */
function readDescription(failure: unknown): string {
  const description = isFields(failure) && isFields(failure.data) && failure.data.description;
  return (typeof description === 'string' && description) || 'An unexpected error occurred';
}

function storePayments(answer: IncomeExpenseResponse): void {
  const { idaTransactions, transactionsDetails, asOfDate, fromDate, cifCurrencyMap } = answer;
  // Either list may be null or absent; rows of the first go before those of the second.
  const page = [...(idaTransactions ?? []), ...(transactionsDetails ?? [])];
  store().setIncomeExpenseTransaction(addPayments(store().incomeExpenseTransaction, page));
  store().setIncomeExpenseDateRange({ asOfDate, fromDate });
  store().setIeResponse({ asOfDate });
  // A page without a currency map keeps the one from an earlier answer.
  if (cifCurrencyMap) store().setCifCurrencyMap(cifCurrencyMap);
}

/** Without a total, paging ends when the next page is first asked for. */
function storeTotal({ txnTotalCount }: IncomeExpenseResponse): void {
  // Takes a number or a text: "120" gives 120, and 50 < 120 means more pages. A missing total
  // parses to NaN and leaves the stored values as they are.
  const totalCount = Number.parseInt(String(txnTotalCount), 10);
  if (Number.isNaN(totalCount)) return;
  store().setIeTxnTotalCount(totalCount);
  store().setIeHasMore(hasPageAfter(1, totalCount));
}
