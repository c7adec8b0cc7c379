import { groupInOrder } from '@/services/formatting/groupInOrder';
import type { GroupProduct } from '../model/ProductData';

const readShare = ({ productPercentage }: GroupProduct) => Number(productPercentage?.value ?? 0);

/** By currency, in the order in which the currencies first occur; within one the largest share comes first. */
export function groupByCurrency(products: readonly GroupProduct[]): [currency: string, GroupProduct[]][] {
  return groupInOrder(products, ({ displayBalance }) => displayBalance?.currencyCode ?? '')
    .filter(([currency]) => currency)
    .map(([currency, group]) => [
      currency,
      group.toSorted((one, other) => readShare(other) - readShare(one)),
    ]);
}
