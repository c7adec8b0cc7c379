/*
 * Maps a product group to its account list in the store; a group without such a list gets an empty
 * one.
 */
import type { AccountDetail } from '../model/ProductData';
import { type AccountGroup, isAccountGroup, ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';

const ACCOUNT_LISTS = {
  [ProductGroup.CASH]: 'cashGroupDetail',
  [ProductGroup.LOAN]: 'loanGroupDetail',
  [ProductGroup.MORTGAGES]: 'mortgageGroupDetail',
  [ProductGroup.LETTER_OF_CREDIT_GUARANTEES]: 'letterOfCreditGuaranteesGroupDetail',
} as const satisfies Record<AccountGroup, string>;

/**
 * One shared array, since a new one from the selector at each call would look like a change and
 * redraw without end.
 */
const NO_ACCOUNTS: readonly AccountDetail[] = [];

/** The accounts of a group, as far as they are loaded. */
export function useGroupAccounts(group: ProductGroup): readonly AccountDetail[] {
  return useProductDataStore((state) => (isAccountGroup(group) ? state[ACCOUNT_LISTS[group]] : NO_ACCOUNTS));
}
