/*
 * Leads from a class name to the answer's field for it: once `isListedClass` has narrowed a text,
 * it can index the table.
 */
import type { CifInstrumentationViewResponse } from '../api';
import type { InvestmentClass } from '../model/investmentClassTable';

/** Where the answer lists the instruments of each investment class. */
export const INVEST_LIST_KEYS = {
  EQUITIES: 'equityList',
  BOND: 'bondList',
  MUTUAL_FUND: 'mutualFundList',
  ALTERNATIVE_INVESTMENT: 'alternateInvestList',
  SHORT_TERM_INVESTMENT: 'shortTermInvestList',
  PORTFOLIO_INVESTMENT: 'portfolioInvestList',
  OTHER_INVESTMENT: 'otherInvestList',
} as const satisfies Record<InvestmentClass, keyof CifInstrumentationViewResponse>;

export function isListedClass(group: string): group is InvestmentClass {
  // Own keys only: with `in`, an inherited name such as 'toString' would pass.
  return Object.hasOwn(INVEST_LIST_KEYS, group);
}
