export const LANDING_PATH = '/landing/payment';
/** Under the landing. */
export const INTERIM_ROUTE = 'interimstatement';
/** Under the request page. */
export const INTERIM_RESULT_ROUTE = 'interim-acknowledgement';
