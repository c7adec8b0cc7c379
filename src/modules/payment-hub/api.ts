/** The hub's operations, all under "/payment". */
export const API_PATHS = {
  PAYMENT_HISTORY: '/history',
  ACTIONS: '/actions',
  DETAIL: '/history/detail',
  AANI_CUSTOMER_DETAILS: '/getEnrolledCustomerDetails',
  MY_PAYEES: '/my-payee/fetch',
} as const;

/** Narrows a list to one of its sub-tabs. */
export interface ListFilter {
  filterType?: string;
}
