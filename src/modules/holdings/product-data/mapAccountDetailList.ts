/*
 * Turns one account group's answer into the rows that the store keeps. The classification picks
 * the list to read, and each record is then filled up with defaults and marked with its group and
 * CIF.
 */
import type { AccountRecord, CashAccountId, CifInstrumentationViewResponse } from '../api';
import type { AccountDetail } from '../model/ProductData';
import { type AccountGroup, isAccountGroup, ProductGroup } from '../model/ProductGroup';

const LIST_KEYS = {
  [ProductGroup.CASH]: 'cashList',
  [ProductGroup.LOAN]: 'loanList',
  [ProductGroup.MORTGAGES]: 'mortgagesList',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'otherLiabilityList',
} as const satisfies Record<AccountGroup, keyof CifInstrumentationViewResponse>;

/**
 * Shared by all accounts that come without an id, so it must not be changed in place.
 */
const NO_ACCOUNT_ID: CashAccountId = {
  cifNo: '',
  investmentCenterCd: '',
  portfolioNo: '',
  productAccountNo: '',
};

/** The accounts of the group that the answer is about; cash accounts by their titles. */
export function mapAccountDetailList({
  classification,
  cifId,
  ...lists
}: CifInstrumentationViewResponse): AccountDetail[] {
  // Without a CIF, or for an investment class, the result is empty even if the answer holds lists.
  if (cifId === undefined || !isAccountGroup(classification)) return [];
  const accounts = (lists[LIST_KEYS[classification]] ?? []).map((account) =>
    toAccountDetail(account, classification, String(cifId)),
  );
  // `sort` works in place, but on the new array that `map` made, so the answer keeps its order. An
  // account without a title sorts as blank text.
  return classification === ProductGroup.CASH
    ? accounts.sort((one, other) => (one.accountTitle ?? '').localeCompare(other.accountTitle ?? ''))
    : accounts;
}

function toAccountDetail(account: AccountRecord, productCategory: string, cifId: string): AccountDetail {
  const { accountTitle, descLine1, balanceAmt, balanceCurrencyId, referBalanceAmt, referCurrencyId } =
    account;
  // These become empty text when absent, while the fields above may stay undefined.
  const { descLine2 = '', descLine3 = '', formattedAsOfDate = '', interestCurrencyId = '' } = account;
  return {
    id: String(account.index),
    productCategory,
    accountTitle,
    descLine1,
    descLine2,
    descLine3,
    balanceAmt,
    balanceCurrencyId,
    referBalanceAmt,
    referCurrencyId,
    formattedAsOfDate,
    interestAmt: Number(account.interestAmt ?? 0),
    interestCurrencyId,
    referInterestAmt: Number(account.referInterestAmt ?? 0),
    investmentCenterCd: account.investmentCenterCd ?? '',
    cashAcctEmbeddableId: account.cashAcctEmbeddableId ?? NO_ACCOUNT_ID,
    cifId,
  };
}
