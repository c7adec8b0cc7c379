import type { InvestmentProduct } from '../model/ProductData';

/** The colour of each investment class that the chart shows, in the list's order. */
export interface AllocationColors {
  productColor: readonly Readonly<Record<string, string>>[];
}

type InvestmentItem = Pick<InvestmentProduct, 'productCategory'> &
  Partial<Pick<InvestmentProduct, 'productColor' | 'investmentValue'>>;

/** Classes that are worth less than nothing have no share. */
export function buildAllocationColors(list: readonly InvestmentItem[] = []): AllocationColors {
  return {
    productColor: list
      .filter(({ investmentValue }) => Number(investmentValue?.amount ?? 0) >= 0)
      .map(({ productCategory, productColor }) => ({ [productCategory]: productColor || '#ccc' })),
  };
}
