import { splitPortfolioKey } from '@/services/private-bank/portfolioKey';
import type { PortfolioRecord } from '../api';
import type { ProductData } from './ProductData';

/** What the back end tells of the portfolio that is shown. */
export function getSelectedPortfolio({
  selectedCif,
  selectedPortfolioKey,
}: Partial<ProductData>): PortfolioRecord | undefined {
  const { portfolioNo } = splitPortfolioKey(selectedPortfolioKey);
  return selectedCif?.[0]?.portfolioVOList?.find(
    (portfolio) => String(portfolio.portfolioNo) === portfolioNo,
  );
}
