/*
 * Sorts the product groups into the two lists of the home by the group names that each total
 * includes. The assets are put in order, and the products of their portfolios are ranked and named
 * by one table; the liabilities stay as they come.
 */
import type { TFunction } from 'i18next';
import type { GroupTotal, InvestmentPortfolio, ProductData, ProductGroupItem } from '../model/ProductData';
import { sortCashAndInvestFirst } from '../model/ProductGroup';

/** The texts of the investment classes, in the order in which the home lists them. */
const INVESTMENT_NAMES: Readonly<Partial<Record<string, string>>> = {
  SHORT_TERM_INVESTMENT: 'shortTermInvestments',
  BOND: 'bonds',
  EQUITIES: 'equities',
  MUTUAL_FUND: 'mutualFunds',
  PORTFOLIO_INVESTMENT: 'portfolioInvestments',
  ALTERNATIVE_INVESTMENT: 'alternativeInvestments',
  OTHER_INVESTMENT: 'otherInvestments',
};
/**
 * String keys keep the order in which they were written, so moving a line of the table also moves
 * the class on the home.
 */
const INVESTMENT_ORDER = Object.keys(INVESTMENT_NAMES);

/** What the home lists as the client's assets and as his liabilities. */
export function buildHoldingLists(
  { productGroupList = [], totalAssetsBalance, totalLiabilitiesBalance }: Partial<ProductData>,
  t: TFunction,
): { assets: ProductGroupItem[]; liabilities: ProductGroupItem[] } {
  // Without a total no group passes, and the list is empty.
  const groupsOf = (total?: GroupTotal) =>
    productGroupList.filter(({ productGroup }) => total?.includeGroup.includes(productGroup));
  return {
    assets: sortCashAndInvestFirst(groupsOf(totalAssetsBalance)).map((group) =>
      group.portfolios
        ? { ...group, portfolios: group.portfolios.map((portfolio) => nameProducts(portfolio, t)) }
        : group,
    ),
    liabilities: groupsOf(totalLiabilitiesBalance),
  };
}

function nameProducts(portfolio: InvestmentPortfolio, t: TFunction): InvestmentPortfolio {
  // A class outside the table would get -1 and come first; it gets 7 instead, one past the last
  // place, 6. The sort is stable, so such products keep their order among themselves.
  const rank = (category: string) => {
    const place = INVESTMENT_ORDER.indexOf(category);
    return place < 0 ? INVESTMENT_ORDER.length : place;
  };
  // `toSorted` and the spreads make copies, so the product data passed in stays as it was.
  return {
    ...portfolio,
    productList: portfolio.productList
      .toSorted((one, other) => rank(one.productCategory) - rank(other.productCategory))
      .map((product) => {
        const name = INVESTMENT_NAMES[product.productCategory];
        return name ? { ...product, displayAccountName: t(`pages.investDetail.${name}`) } : product;
      }),
  };
}
