/** The pages of the legacy online banking that can be opened. */
export const LegacyNavigation = {
  ADD_BILLER: 'ADD_BILLER',
  BILL_PAYMENT: 'BILL_PAYMENT',
  ONE_TIME_BILL_PAYMENT: 'ONE_TIME_BILL_PAYMENT',
  CARD_PAYMENT: 'CARD_PAYMENT',
  SCHEDULE_TRANSFER: 'SCHEDULE_TRANSFER',
  OWN_ACCOUNT_TRANSFER: 'OWN_ACCOUNT_TRANSFER',
  ONE_TIME_TRANSFER: 'ONE_TIME_TRANSFER',
  ADD_PAYEE: 'ADD_PAYEE',
  MANAGE_MMIDS: 'MANAGE_MMIDS',
  PAY_TO_MY_PAYEES: 'PAY_TO_MY_PAYEES',
  RECURRING_DEPOSIT: 'RECURRING_DEPOSIT',
} as const;
/**
 * The union of the values above. It shares its name with the constant, so one import can serve as
 * both, and a page added there becomes a valid key of `LegacyOperations` too.
 */
export type LegacyNavigation = (typeof LegacyNavigation)[keyof typeof LegacyNavigation];
