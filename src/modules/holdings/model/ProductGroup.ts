/** The groups in which holdings are shown, and the classes of the investments among them. */
export const ProductGroup = {
  DEPOSIT: 'DEPOSIT',
  INVEST: 'INVEST',
  CARD: 'CARD',
  LOAN: 'LOAN',
  INSURANCE: 'INSURANCE',
  MPF: 'MPF',
  FAMILYBANKING: 'FAMILYBANKING',
  EQUITIES: 'EQUITIES',
  BOND: 'BOND',
  ALTERNATES: 'ALTERNATES',
  MUTUAL_FUND: 'MUTUAL_FUND',
  ALTERNATIVE_INVESTMENT: 'ALTERNATIVE_INVESTMENT',
  SHORT_TERM_INVESTMENT: 'SHORT_TERM_INVESTMENT',
  PORTFOLIO_INVESTMENT: 'PORTFOLIO_INVESTMENT',
  OTHER_INVESTMENT: 'OTHER_INVESTMENT',
  CASH: 'CASH',
  MORTGAGES: 'MORTGAGES',
  LETTER_OF_CREDIT_GUARANTEES: 'LETTER_OF_CREDIT_GUARANTEES',
} as const;
export type ProductGroup = (typeof ProductGroup)[keyof typeof ProductGroup];

/** The groups whose accounts are listed once the client has typed a one-time password, in the order they are asked for. */
export const ACCOUNT_GROUPS = [
  ProductGroup.CASH,
  ProductGroup.LOAN,
  ProductGroup.MORTGAGES,
  ProductGroup.LETTER_OF_CREDIT_GUARANTEES,
] as const;
export type AccountGroup = (typeof ACCOUNT_GROUPS)[number];

export function isAccountGroup(group: string | undefined): group is AccountGroup {
  return ACCOUNT_GROUPS.some((accountGroup) => accountGroup === group);
}

/** Cash first, then investments, then the others as they came. */
export function sortCashAndInvestFirst<Item extends { productGroup: ProductGroup }>(
  items: readonly Item[],
): Item[] {
  const first: readonly ProductGroup[] = [ProductGroup.CASH, ProductGroup.INVEST];
  const rank = ({ productGroup }: Item) =>
    first.includes(productGroup) ? first.indexOf(productGroup) : first.length;
  return items.toSorted((one, other) => rank(one) - rank(other));
}
