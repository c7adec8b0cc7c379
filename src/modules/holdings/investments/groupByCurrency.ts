import type { GroupProduct } from '../model/ProductData';

const readShare = ({ productPercentage }: GroupProduct) => Number(productPercentage?.value ?? 0);

/** By currency, in the order in which the currencies first occur; within one the largest share comes first. */
export function groupByCurrency(products: readonly GroupProduct[]): [currency: string, GroupProduct[]][] {
  const groups = new Map<string, GroupProduct[]>();
  for (const product of products) {
    const currency = product.displayBalance?.currencyCode;
    if (currency) groups.set(currency, [...(groups.get(currency) ?? []), product]);
  }
  return [...groups].map(([currency, group]) => [
    currency,
    group.toSorted((one, other) => readShare(other) - readShare(one)),
  ]);
}
