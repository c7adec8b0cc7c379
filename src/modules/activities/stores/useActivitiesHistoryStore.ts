import { create } from 'zustand';
import type { FilterOption } from '@/modules/shared/filters/FilterOptionList';
import { createLatestRequest, type LatestRequest } from '@/services/session/latestRequest';
import type {
  AdviceRecord,
  EAdviceRequest,
  EStatementRequest,
  IncomeExpenseRequest,
  IncomeExpenseResponse,
  PaymentRecord,
  StatementRecord,
} from '../api';
import { ActivitiesTabKey } from './useActivitiesDataStore';

export interface ActivityHistoryGroup<Row> {
  /** "Jan 2025" for statements, else "05 Jan 2025"; in English. */
  title: string;
  historyList: Row[];
}

interface ActivitiesHistory {
  cifList: FilterOption[];
  portfolioList: FilterOption[];
  /** The account line of every row. */
  selectedPortfolioLabel: string;
  /** By CIF, separated by commas. */
  cifCurrencyMap: Record<string, string>;
  /** Why a tab's last load failed; of income only first pages count. */
  historyErrors: Partial<Record<ActivitiesTabKey, string>>;

  eStatementsHistory: ActivityHistoryGroup<StatementRecord>[];
  /** Like the other two flags, false while a load runs and after it failed. */
  historyLoaded: boolean;
  /** What "Try again" repeats. */
  eStatementsRequest: EStatementRequest | undefined;

  eAdvicesHistory: ActivityHistoryGroup<AdviceRecord>[];
  eAdvicesHistoryLoaded: boolean;
  eAdvicesRequest: EAdviceRequest | undefined;

  /** Of every page loaded so far. */
  incomeExpenseTransaction: ActivityHistoryGroup<PaymentRecord>[];
  incomeExpenseTransactionLoaded: boolean;
  ieResponse: Pick<IncomeExpenseResponse, 'asOfDate'>;
  incomeExpenseDateRange: Pick<IncomeExpenseResponse, 'asOfDate' | 'fromDate'>;
  ieCurrentPage: number;
  ieTxnTotalCount: number;
  ieHasMore: boolean;
  ieIsFetchingMore: boolean;
  /** The request of the first page; further pages repeat it with their own range. */
  ieCurrentFilter: IncomeExpenseRequest | undefined;

  /** One of `InterimStatus`, or empty. */
  interimStatementStatus: string;
}

type Setters = {
  [Field in keyof ActivitiesHistory as `set${Capitalize<Field>}`]: (value: ActivitiesHistory[Field]) => void;
};

interface ActivitiesHistoryState extends ActivitiesHistory, Omit<Setters, 'setHistoryErrors'> {
  setHistoryError: (tab: ActivitiesTabKey, errorMsg: string | undefined) => void;
  /** Empties the income list and outdates every page that is under way. */
  resetIncomeExpenses: () => void;
  resetActivitiesHistoryStore: () => void;
}

const NO_INCOME = {
  incomeExpenseTransaction: [],
  incomeExpenseTransactionLoaded: false,
  ieCurrentPage: 1,
  ieTxnTotalCount: 0,
  ieHasMore: true,
  ieIsFetchingMore: false,
  ieCurrentFilter: undefined,
} satisfies Partial<ActivitiesHistory>;

const INITIAL: ActivitiesHistory = {
  cifList: [],
  portfolioList: [],
  selectedPortfolioLabel: '',
  cifCurrencyMap: {},
  historyErrors: {},
  eStatementsHistory: [],
  historyLoaded: false,
  eStatementsRequest: undefined,
  eAdvicesHistory: [],
  eAdvicesHistoryLoaded: false,
  eAdvicesRequest: undefined,
  ...NO_INCOME,
  ieResponse: {},
  incomeExpenseDateRange: {},
  interimStatementStatus: '',
};

/** Each list takes only the answers to its present selection. */
export const historyRequests: Readonly<Record<ActivitiesTabKey, LatestRequest>> = {
  eStatements: createLatestRequest(),
  eAdvices: createLatestRequest(),
  incomeExpense: createLatestRequest(),
};

/** The client's accounts to choose from, and the three lists. In memory only. */
export const useActivitiesHistoryStore = create<ActivitiesHistoryState>()((set, get) => ({
  ...INITIAL,
  setCifList: (cifList) => set({ cifList }),
  setPortfolioList: (portfolioList) => set({ portfolioList }),
  setSelectedPortfolioLabel: (selectedPortfolioLabel) => set({ selectedPortfolioLabel }),
  setCifCurrencyMap: (cifCurrencyMap) => set({ cifCurrencyMap }),
  setHistoryError: (tab, errorMsg) => set({ historyErrors: { ...get().historyErrors, [tab]: errorMsg } }),
  setEStatementsHistory: (eStatementsHistory) => set({ eStatementsHistory }),
  setHistoryLoaded: (historyLoaded) => set({ historyLoaded }),
  setEStatementsRequest: (eStatementsRequest) => set({ eStatementsRequest }),
  setEAdvicesHistory: (eAdvicesHistory) => set({ eAdvicesHistory }),
  setEAdvicesHistoryLoaded: (eAdvicesHistoryLoaded) => set({ eAdvicesHistoryLoaded }),
  setEAdvicesRequest: (eAdvicesRequest) => set({ eAdvicesRequest }),
  setIncomeExpenseTransaction: (incomeExpenseTransaction) => set({ incomeExpenseTransaction }),
  setIncomeExpenseTransactionLoaded: (incomeExpenseTransactionLoaded) =>
    set({ incomeExpenseTransactionLoaded }),
  setIeResponse: (ieResponse) => set({ ieResponse }),
  setIncomeExpenseDateRange: (incomeExpenseDateRange) => set({ incomeExpenseDateRange }),
  setIeCurrentPage: (ieCurrentPage) => set({ ieCurrentPage }),
  setIeTxnTotalCount: (ieTxnTotalCount) => set({ ieTxnTotalCount }),
  setIeHasMore: (ieHasMore) => set({ ieHasMore }),
  setIeIsFetchingMore: (ieIsFetchingMore) => set({ ieIsFetchingMore }),
  setIeCurrentFilter: (ieCurrentFilter) => set({ ieCurrentFilter }),
  setInterimStatementStatus: (interimStatementStatus) => set({ interimStatementStatus }),
  resetIncomeExpenses: () => {
    historyRequests.incomeExpense.reset();
    get().setHistoryError(ActivitiesTabKey.INCOME_EXPENSE, undefined);
    set(NO_INCOME);
  },
  resetActivitiesHistoryStore: () => {
    for (const request of Object.values(historyRequests)) request.reset();
    set(INITIAL);
  },
}));
