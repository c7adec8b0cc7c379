import type { OfferItem } from '@/modules/shared/offer-feedback/offerRecords';
import type {
  AccountRecord,
  Amount,
  CashAccountId,
  CifRecord,
  CifViewResponse,
  NetPositionHistory,
  PortfolioMap,
  PortfolioPerformance,
} from '../api';
import type { ProductGroup } from './ProductGroup';
import type { QuickActionItem } from './QuickActionItem';
import type { AccountType, InvestAccountType } from './vocabulary';

export interface Money {
  amount: number;
  currencyCode: string;
}

/** What the client has invested in one class. */
export interface InvestmentProduct {
  productCategory: string;
  displayAccountName: string;
  investmentValue: Money;
  marketValue: Money;
  /** Its amount is not a number where the back end gives none. */
  unrealizedPLValue: Money;
  productColor: string;
}

export interface InvestmentPortfolio {
  name?: string;
  productList: readonly InvestmentProduct[];
  totalPortfolioValueWithOutCash: Money;
}

/** An account that a group lists by itself, in the markets whose back end gives such. */
export interface GroupProduct {
  accountType?: AccountType | InvestAccountType;
  accountNumber?: string;
  decryptedAccountNumber?: string;
  displayAccountName?: string;
  displayBalanceTitle?: string;
  displayBalance?: Money;
  investmentValue?: Money;
  /** Its change in per cent, or its share of the investments. */
  productPercentage?: { value?: Amount; state?: string };
  link?: string;
}

/** One group of holdings, as a card of the home shows it. */
export interface ProductGroupItem {
  productGroup: ProductGroup;
  totalDisplayBalance: Money;
  /** Of the investments alone. */
  portfolios?: readonly InvestmentPortfolio[];
  errorMessage?: string;
  /** Set when the figures come from a copy that was last brought up to date then. */
  lastUpdatedDate?: string;
  productList?: readonly GroupProduct[];
  totalDisplayBalanceByCurrency?: readonly Money[];
  disclaimers?: readonly { title: string }[];
  quickActions?: readonly QuickActionItem[];
  smartSuggest?: readonly OfferItem[];
}

export interface GroupTotal extends Money {
  includeGroup: readonly ProductGroup[];
}

/** The holdings of the selected portfolio, and the answer that they were built from. */
export interface ProductData {
  /** The first one is the selected CIF. */
  selectedCif: readonly CifRecord[];
  /** See `toPortfolioKey`. */
  selectedPortfolioKey: string;
  productGroupList: readonly ProductGroupItem[];
  portfolioMap: PortfolioMap;
  totalAssetsBalance: GroupTotal;
  totalLiabilitiesBalance: GroupTotal;
  responseBody: CifViewResponse;
  performance?: PortfolioPerformance;
  netPosition?: NetPositionHistory;
}

/** One account of a cash, loan, mortgage or letter-of-credit group. */
export interface AccountDetail
  extends Pick<
    AccountRecord,
    | 'accountTitle'
    | 'descLine1'
    | 'descLine2'
    | 'descLine3'
    | 'balanceAmt'
    | 'balanceCurrencyId'
    | 'referCurrencyId'
    | 'referBalanceAmt'
    | 'formattedAsOfDate'
    | 'interestCurrencyId'
    | 'investmentCenterCd'
  > {
  id: string;
  productCategory: string;
  interestAmt: number;
  referInterestAmt: number;
  cashAcctEmbeddableId: CashAccountId;
  cifId: string;
  accountLabel?: string;
}
