import { useCallback } from 'react';
import { useDxaLoginStore } from '@/modules/shared/log-in/useDxaLoginStore';
import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import { ACCOUNT_GROUPS, ProductGroup } from '../model/ProductGroup';
import { useProductDataStore } from '../model/useProductDataStore';
import { buildProductData } from '../product-data/buildProductData';

/** Shows another portfolio of the holdings that are loaded already. False when they don't hold it. */
export function useSelectPortfolio(): (portfolioKey: string) => boolean {
  return useCallback((portfolioKey) => {
    const { productData, groupExpanded, setProductData, setGroupExpanded } = useProductDataStore.getState();
    const { responseBody } = productData;
    const { cifId } = splitPortfolioKey(portfolioKey);
    const cif = responseBody?.cifsVOList?.find((record) => String(record.cifId) === cifId);
    const { setSelectedPortfolioId } = useDxaLoginStore.getState();
    const selected =
      responseBody && cif ? buildProductData(responseBody, [cif], portfolioKey, setSelectedPortfolioId) : {};
    if (!selected.selectedCif) {
      console.warn('The selected portfolio is not among the holdings');
      return false;
    }
    for (const group of [ProductGroup.INVEST, ...ACCOUNT_GROUPS]) {
      if (groupExpanded[group]) setGroupExpanded(group, false);
    }
    setProductData(selected);
    return true;
  }, []);
}
