/**
 * Describes payments as the history lists and the detail request use them: the codes for kind and
 * state, the lines and buttons of a receipt, the titled groups and the answer that brings the
 * lists. A payment may lack any of its fields, so `{}` is a valid item and readers must allow for
 * gaps.
 */
export const TransactionType = {
  OWN_ACCOUNT: 'OAT',
  THIRD_PARTY: 'LOCAL',
  BILL_PAYMENT: 'BILL',
  CARD_PAYMENT: 'CARD',
  INTER_TRANSFER: 'TT',
  EXPENSES: 'EXPENSES',
} as const;

export const TransactionStatus = {
  SUCCEED: 'SUCCEED',
  SCHEDULED: 'SCHEDULED',
  SUBMITTED: 'SUBMITTED',
  TIMEOUT: 'TIMEOUT',
  REJECTED: 'REJECTED',
  PROCESS: 'PROCESS',
  RECURRING: 'RECURRING',
} as const;

/** A further line of a receipt: an amount, or else a text. */
export interface TransactionField {
  fieldName?: string;
  fieldValue?: string;
  isCurrency?: boolean;
  currencyCode?: string;
  amount?: number;
}

export interface TransactionAction {
  /** A key of `ICONS_MAP`. */
  icon?: string;
  displayName?: string;
  link?: string;
}

export interface PaymentHistoryItem {
  transactionTypeCode?: string;
  title?: string;
  description?: string;
  /** The caption; the back end spells it so. */
  captain?: string;
  status?: string;
  transferDate?: string;
  applyDate?: string;
  toAccountName?: string;
  toAccountNumber?: string;
  toAccountAmount?: number;
  toAccountCurrencyCode?: string;
  fromAccountName?: string;
  fromAccountNumber?: string;
  fromAccountAmount?: number;
  fromAccountCurrencyCode?: string;
  crossCurrency?: boolean;
  /**
   * May be a number or text, so it needs converting before any arithmetic.
   */
  exchangeRate?: number | string;
  /**
   * Together with the next two fields it forms the body of the detail request.
   */
  referenceNumber?: string;
  payeeId?: string;
  transactionCategory?: string;
  recurrenceInterval?: string;
  recurrenceOccurrence?: number | string;
  recurrenceNextTransferDate?: string;
  recurrenceStartDate?: string;
  recurrenceEndDate?: string;
  chargesToDebit?: number | string;
  configList?: TransactionField[];
  reason?: string;
  remark?: string;
  actions?: TransactionAction[];
}

export interface PaymentHistoryGroup {
  title: string;
  historyList: PaymentHistoryItem[];
}

export interface PaymentHistoryResponse {
  transactions?: PaymentHistoryItem[];
  pendingTransactions?: PaymentHistoryItem[];
  /**
   * Belongs to the whole answer, not to a single payment.
   */
  isRequireDetailCall?: boolean;
  tabs?: string[] | null;
}
