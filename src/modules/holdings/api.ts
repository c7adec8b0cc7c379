/** The base paths of the module's calls; `getPath` of `useApiPath` joins one with an operation path. */
export const HOLDINGS_BASE_PATH = { SECURITY: '/security', WEALTH: '/wealth', SEE: '/see' } as const;

export const HOLDINGS_API_PATHS = {
  wqm: '/risk-rating/fetch',
  getCifList: '/cifView',
  getCifInstrumentationView: '/cifInstrumentationView',
  getCashTransactionHistoryDetails: '/cashTXNHistoryDetails',
  cashTransactionHistoryDownloadPDF: '/cashTransactionHistoryDownloadPDF',
  cashTransactionHistoryDownloadCSV: '/cashTransactionHistoryDownloadCSV',
  rmDashboard: '/rmDashboard',
  rmDashboardUnregistered: '/rmDashboardUnregistered',
  sendClientToken: '/sendClientToken',
  rmloginCifView: '/rmloginCifView',
  loadNetPosition: '/loadNetPosition',
  /** Asked for by the log-in, once the client has typed his one-time password. */
  cifPortfolioAccountMap: '/cifPortfolioAccountMap',
  /** Without a base path. */
  postHighlightsFlagUpdate: '/personalDetail/postHighlightsFlagUpdate',
} as const;

/** Tells which news the client has seen. */
export interface HighlightsFlagUpdateRequest {
  campaignCategory: 'APP_FEATURE';
}

/** The back end writes amounts as numbers or as decimal texts. */
export type Amount = number | string;

/** What a portfolio or a CIF holds, by group or investment class, with the totals ASSETS, LIABILITIES and NET_WORTH. */
export type GroupValues = Readonly<Record<string, Amount | null | undefined>>;

/** A booking centre's code and a text that it belongs to. */
export interface KeyedText {
  key?: string;
  value?: string;
}

interface MonthlyPerformance {
  month: number;
  year: number;
  /** In per cent. */
  performance: Amount | null;
}

/** How a portfolio did, in per cent. */
export interface PortfolioPerformance {
  /** Newest month first. */
  monthly?: readonly MonthlyPerformance[];
  ytd?: Amount | null;
  lastMonth?: Amount | null;
  lastThreeMonths?: Amount | null;
  isRestricted?: boolean;
}

interface MonthlyNetPosition {
  month: number;
  year: number;
  netPosition: Amount | null;
}

export interface NetPositionHistory {
  /** Newest month first. */
  monthly?: readonly MonthlyNetPosition[];
}

export interface PortfolioRecord {
  /** Compared as a text: "01" and "1" are two portfolios. */
  portfolioNo: number | string;
  baseCurrency?: string;
  investmentCenter?: string;
  portfolioViewDate?: string;
  groupValues?: GroupValues;
  /** The shares of cash and of each investment class in the assets. */
  groupPercentage?: GroupValues;
  /** Unrealised profit or loss by investment class. */
  groupUnrealisedValues?: GroupValues;
  performance?: PortfolioPerformance;
}

export interface CifRecord {
  cifId: number | string;
  primaryCif?: boolean;
  investmentCenter?: string;
  baseCurrency?: string;
  cifAsOfDt?: string;
  groupValues?: GroupValues;
  portfolioVOList?: readonly PortfolioRecord[];
}

/** By CIF id: each portfolio's number and its account number, such as "SN102319-1". */
export type PortfolioMap = Readonly<Record<string, readonly KeyedText[]>>;

/** All that the client owns and owes. */
export interface CifViewResponse {
  cifsVOList?: readonly CifRecord[];
  baseCurrency?: string;
  /** Of all CIFs together. */
  groupValues?: GroupValues;
  /** By CIF id: the booking centre and the CIF code, such as "SN102319". */
  cifMap?: Readonly<Record<string, KeyedText>>;
  portfolioMap?: PortfolioMap;
  /** By portfolio selection key. */
  netPosition?: Readonly<Record<string, NetPositionHistory>>;
  exchangeRateMap?: Readonly<Record<string, Amount>>;
  investmentCenter?: string;
  lastUpdate?: string;
  partyAsOfDt?: string;
}

/** The clients of a relationship manager, by CIF code. */
export interface RmCifViewResponse {
  cifList?: readonly string[];
}

export interface NetPositionResponse {
  netPosition?: CifViewResponse['netPosition'];
}

/** Asks for the accounts of a holding group or the instruments of an investment class. */
export interface CifInstrumentationViewRequest {
  cifId: number;
  portfolioNo: string;
  /** A `ProductGroup`. */
  classification: string;
  investmentCenter: string;
}

export interface CashAccountId {
  cifNo: string;
  investmentCenterCd: string;
  portfolioNo: string;
  productAccountNo: string;
}

/** An account of a cash, loan, mortgage or letter-of-credit group. */
export interface AccountRecord {
  index: number;
  accountTitle?: string;
  descLine1?: string;
  descLine2?: string | null;
  descLine3?: string | null;
  balanceAmt?: Amount;
  balanceCurrencyId?: string;
  referBalanceAmt?: Amount;
  referCurrencyId?: string;
  interestAmt?: Amount | null;
  interestCurrencyId?: string;
  referInterestAmt?: Amount | null;
  formattedAsOfDate?: string;
  investmentCenterCd?: string;
  cashAcctEmbeddableId?: CashAccountId;
}

/** One instrument of an investment class. */
export interface InvestmentRecord {
  index?: number;
  accountTitle?: string;
  descLine1?: string;
  /** The quantity, except of short-term and other investments. */
  descLine2?: string;
  /** The principal of a short-term investment; the interest period of a bond. */
  descLine3?: string;
  /** The interest period of a short-term investment. */
  descLine4?: string;
  quantityOrBalance?: Amount;
  averagePrice?: Amount;
  marketPriceAmt?: Amount;
  valuationAmt?: Amount;
  valuationCurrencyId?: string;
  interestAmt?: Amount;
  interestCurrencyId?: string;
  referValuationAmt?: Amount;
  referCurrencyId?: string;
  referInterestAmt?: Amount;
  asOfDt?: string;
  /** Of liabilities, in place of `asOfDt`. */
  formattedAsOfDate?: string;
  unrealisedValuationAmt?: Amount;
  unrealisedPercentage?: Amount;
  /** Bought and sold quantities that await settlement. */
  purchaseQty?: Amount;
  saleQty?: Amount;
}

export interface CifInstrumentationViewResponse {
  cifId?: number;
  classification?: string;
  cashList?: readonly AccountRecord[];
  loanList?: readonly AccountRecord[];
  mortgagesList?: readonly AccountRecord[];
  otherLiabilityList?: readonly AccountRecord[];
  equityList?: readonly InvestmentRecord[];
  bondList?: readonly InvestmentRecord[];
  mutualFundList?: readonly InvestmentRecord[];
  alternateInvestList?: readonly InvestmentRecord[];
  shortTermInvestList?: readonly InvestmentRecord[];
  portfolioInvestList?: readonly InvestmentRecord[];
  otherInvestList?: readonly InvestmentRecord[];
}

/** Asks for a period, or for the days from `fromDate` to `toDate`, written as "05-Oct-2020". */
export interface TransactionHistoryRequest {
  /** The CIF's id, not its number. */
  cifNo: string;
  investmentCenter: string;
  portfolioNo: string;
  /** The account's place in its list. */
  productAccountNo: string;
  /** "7", "30" or "90" days, or the last "200" transactions. */
  transactionPeriod?: string;
  fromDate?: string;
  toDate?: string;
}

export interface TransactionRecord {
  index: number;
  /** Above 0 for money that came in. */
  creditDebit?: Amount | null;
  transactionDescription1?: string | null;
  transactionDescription2?: string | null;
  datePosted?: string | null;
  balanceCurrencyId?: string | null;
  /** After the transaction. */
  balanceAmt?: Amount | null;
}

export interface TransactionHistoryResponse {
  index?: number;
  transactionPeriod?: string | null;
  /** In the order in which they are shown. */
  cashAcctTxnList?: readonly TransactionRecord[] | null;
  fromDate?: string;
  toDate?: string;
  portfolioIndex?: number;
  cifNo?: string;
}

export interface PartyCif {
  investmentCenter?: string | null;
  cifNumber?: string | null;
  registered?: boolean;
  /** The CIF is active. */
  cifEligibility?: boolean;
}

/** One client of a relationship manager. */
export interface PartyCifRecord {
  customerGUID?: string | null;
  partyName?: string | null;
  partyID?: string | null;
  cifList?: readonly PartyCif[] | null;
  userName?: string | null;
  email?: string | null;
  emailValidity?: boolean;
  callingCode?: string | null;
  /** May already begin with the calling code. */
  mobileNumber?: string | null;
  mobileValidity?: boolean;
  lastSuccessfulLoginTS?: string | null;
  lastFailedLoginTS?: string | null;
  emailAlerts?: boolean;
  pushNotifications?: boolean;
  /** The codes of the publications that he subscribed to, between commas. */
  pubTypesChecked?: string | null;
  /** "REGISTERED" or "LOCKED"; anything else for a client who has not registered. */
  accountStatus?: string | null;
}

export interface RmDashboardRequest {
  /** None for all of the manager's clients. */
  customerGUIDs: readonly string[];
}

export interface RmDashboardResponse {
  partyCifList?: readonly PartyCifRecord[] | null;
  registeredCount?: number | null;
  unRegisteredCount?: number | null;
}

export interface SendClientTokenRequest {
  customerGuid: string;
  partyId: string;
  actionType: 'NEW_REGISTRATION';
}

/** The client's investment risk profile. */
export interface RiskRating {
  wqmRatingText?: string;
  description?: string;
  deeplink?: string;
  /** The rating could not be had; the texts say so. */
  wqmUnavailable?: boolean;
}
