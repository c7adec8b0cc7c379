import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { CifInstrumentationViewRequest } from '../api';
import { getSelectedPortfolio } from '../model/getSelectedPortfolio';
import type { ProductData } from '../model/ProductData';
import { isAccountGroup } from '../model/ProductGroup';

/** The calls that list the accounts of the selected portfolio: one for each of its groups, in their order. */
export function buildAccountListRequests(productData: Partial<ProductData>): CifInstrumentationViewRequest[] {
  if (!getSelectedPortfolio(productData)) return [];
  const { selectedPortfolioKey, selectedCif = [], productGroupList = [] } = productData;
  const { cifId, portfolioNo } = splitPortfolioKey(selectedPortfolioKey);
  return productGroupList
    .filter(({ productGroup }) => isAccountGroup(productGroup))
    .map(({ productGroup }) => ({
      cifId: Number(cifId),
      portfolioNo,
      classification: productGroup,
      investmentCenter: selectedCif[0]?.investmentCenter ?? '',
    }));
}
