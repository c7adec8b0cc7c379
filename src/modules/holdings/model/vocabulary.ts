/** The kinds of account that the back end knows. */
export const AccountType = {
  CASA: 'CASA',
  TD: 'TD',
  CARD: 'CARD',
  FINANCIAL_ACCOUNT: 'FINANCIAL_ACCOUNT',
  ISA: 'ISA',
  INSURANCE: 'INSURANCE',
  MPF: 'MPF',
  FAMILYBANKING: 'FAMILYBANKING',
  LOAN: 'LOAN',
  FLEXILOAN: 'FLEXILOAN',
  MORTLOAN: 'MORTLOAN',
  CASH: 'CASH',
  MORTGAGES: 'MORTGAGES',
  LETTER_OF_CREDIT_GUARANTEES: 'LETTER_OF_CREDIT_GUARANTEES',
} as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

/** The kinds of investment account that other systems keep. */
export const InvestAccountType = {
  FUNDS: 'Funds',
  DEMAT: 'Demat',
  BONDS: 'Bonds',
  ALTERNATES: 'Alternates',
} as const;
export type InvestAccountType = (typeof InvestAccountType)[keyof typeof InvestAccountType];

/** The views of the investments. */
export const InvestTab = {
  OVERVIEW: 'Overview',
  ALLOCATION: 'Allocation',
  CASH: 'CASH',
} as const;
export type InvestTab = (typeof InvestTab)[keyof typeof InvestTab];

/** What the phone app writes into the session storage as "customerSegment". */
export const CustomerSegment = {
  RETAIL: 'RETAIL',
  PRIORITY_PRIVATE: 'PRIORITY_PRIVATE',
  PRIORITY: 'PRIORITY',
  PERSONAL: 'PERSONAL',
  PREMIUM: 'PREMIUM',
  PRIVATE: 'PRIVATE',
  UNKNOWN: 'UNKNOWN__',
} as const;
export type CustomerSegment = (typeof CustomerSegment)[keyof typeof CustomerSegment];

/** Which way a value has gone. */
export const TrendType = {
  POSITIVE: 'POSITIVE',
  NEGATIVE: 'NEGATIVE',
  NEUTRAL: 'NEUTRAL',
} as const;
export type TrendType = (typeof TrendType)[keyof typeof TrendType];
