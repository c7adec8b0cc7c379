import type { Amount } from '../api';
import { isEmptyValue } from './formatAmount';
import { ProductGroup } from './ProductGroup';

interface Group {
  productGroup: ProductGroup;
}

interface Balance {
  amount?: Amount | null;
}

const isNegative = ({ amount }: Balance) => Number(amount ?? 0) < 0;

/** The bank owes the client: the card shows "+" in place of the minus sign. */
export function isCardOverpaid({ productGroup }: Group, balance: Balance): boolean {
  return productGroup === ProductGroup.CARD && isNegative(balance);
}

export function isDepositOverdrawn({ productGroup }: Group, balance: Balance): boolean {
  return productGroup === ProductGroup.DEPOSIT && isNegative(balance);
}

/** The group's figures can't be shown, as during its maintenance. Insurances have no balance to begin with. */
export function hasNoDisplayBalance(item: Group & { totalDisplayBalance?: Balance }): boolean {
  return item.productGroup !== ProductGroup.INSURANCE && isEmptyValue(item.totalDisplayBalance?.amount);
}
