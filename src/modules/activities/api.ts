export const ActivitiesBasePath = {
  EADVICE: '/advice',
  ESTATEMENT: '/statement',
  INCOME_EXPENSE: '/ie',
} as const;

export const ActivitiesApiPath = {
  VIEW_E_ADVICE: '/viewCIFAdvice',
  INCOME_EXPENSE_TXN: '/transactionDetails',
  VIEW_E_STATMENT: '/viewPortfolioStatements',
  INTERIM_STATEMENT: '/requestInterimStatementAsOfToday',
  DOWNLOAD_STATEMENT: '/downloadStatement',
  DOWNLOAD_ADVICE: '/downloadAdvice',
} as const;

/** The back end leaves out what it doesn't have, or sends null. */
type Sparse<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export const StatementType = {
  ALL: 'A',
  CONSOLIDATED: 'CONSOLIDATEDSTATEMENTS',
  MARGIN: 'MARGINSTATEMENTS',
  DISCRETIONARY: 'DISCRETIONARYSTATEMENTS',
  RND: 'RNDSTATEMENTS',
  INTERIM: 'INTERIMSTATEMENTS',
} as const;

/** Both in ISO 8601, UTC. */
export interface Period {
  fromDate: string;
  toDate: string;
}

export interface InterimStatementRequest {
  cifId: string;
  /** The number behind the "-" of the portfolio's code. */
  portfolioNo: string;
  statementType: string;
}

export interface EStatementRequest extends InterimStatementRequest, Period {}

export interface EAdviceRequest extends Period {
  cifId: string;
  adviceType: string;
}

export type DocumentRecord = Sparse<{
  /** With the index, the record's identity. */
  fromSource: string;
  fromSourceIndex: number;
  fromSourceDisplay: string;
  portfolioNo: string;
  investmentCenterCd: string;
}>;

export type StatementRecord = DocumentRecord &
  Sparse<{
    /** "5 Mar 2025" */
    stmtGenDate: string;
    /** "S" is requested, "F" failed; anything else can be opened. */
    status: string;
    hasChineseStmt: boolean;
    hasSimplifiedChineseStmt: boolean;
    chineseStmtIndex: number;
  }>;

export type AdviceRecord = DocumentRecord &
  Sparse<{
    adviceGenDate: string;
    /** Anything but "SUBMITTED" and "REJECTED" can be opened. */
    adviceStatus: string;
  }>;

export type EStatementResponse = Sparse<{ statementsList: StatementRecord[] }>;
export type EAdviceResponse = Sparse<{ adviceList: AdviceRecord[] }>;

export const InterimStatus = { SUBMITTED: 'S', FAILED: 'F', ALREADY_REQUESTED: 'D' } as const;
export type InterimStatementResponse = Sparse<{ interimStatus: string }>;

export interface IncomeExpenseRequest {
  cifId: string;
  investmentCenter: string;
  /** Null for all. */
  currencies: string[] | null;
  categories: string[] | null;
  /** "1", "3" or "6" months, or "YTD". */
  transactionPeriod: string;
  /** The first and the last row, counted from 1: "51-100". */
  txnRange: string;
}

export type Amount = number | string;

export type PaymentRecord = Sparse<{
  categoryId: string;
  /** The title of a category that we don't know. */
  category: string;
  payCurrency: string;
  grossAmount: Amount;
  netAmt: Amount;
  taxAmt: Amount;
  principalAmt: Amount;
  payDate: string;
  valueDate: string;
  reference: string;
  ftReference: string;
  creditTheirRef: string;
  secName: string;
  isin: string;
  paymentDetails: string;
}>;

export type IncomeExpenseResponse = Sparse<{
  /** Interest on demand accounts. */
  idaTransactions: PaymentRecord[];
  transactionsDetails: PaymentRecord[];
  asOfDate: string;
  fromDate: string;
  /** By CIF, separated by commas. */
  cifCurrencyMap: Record<string, string>;
  txnTotalCount: string | number;
}>;
