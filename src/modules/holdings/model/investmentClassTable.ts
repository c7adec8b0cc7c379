import { ProductGroup } from './ProductGroup';

/** The investment classes in the order in which they are listed, with the colours of charts, legends and rows. */
export const investmentClassTable = [
  { key: ProductGroup.EQUITIES, name: 'Equities', color: '#4CA0F7' },
  { key: ProductGroup.MUTUAL_FUND, name: 'Mutual Funds', color: '#86E9FF' },
  { key: ProductGroup.BOND, name: 'Bonds', color: '#C39EDB' },
  { key: ProductGroup.ALTERNATIVE_INVESTMENT, name: 'Alternative Investments', color: '#8D3B54' },
  { key: ProductGroup.SHORT_TERM_INVESTMENT, name: 'Short Term Investments', color: '#3BEB8D' },
  { key: ProductGroup.PORTFOLIO_INVESTMENT, name: 'Portfolio Investments', color: '#589143' },
  { key: ProductGroup.OTHER_INVESTMENT, name: 'Other Investments', color: '#F77CA2' },
] as const;
export type InvestmentClass = (typeof investmentClassTable)[number]['key'];
