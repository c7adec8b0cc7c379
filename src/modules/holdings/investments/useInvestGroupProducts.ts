import { ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';

/** The structured products that the back end lists, and their totals by currency. */
export function useInvestGroupProducts() {
  const group = useProductDataStore(({ productData }) =>
    productData.productGroupList?.find(({ productGroup }) => productGroup === ProductGroup.INVEST),
  );
  const { productList = [], totalDisplayBalanceByCurrency = [] } = group ?? {};
  return { productList, totalDisplayBalanceByCurrency };
}
