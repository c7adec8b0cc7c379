import type { ProductTerm } from '../../records/notificationRecords';

export type TransactionField =
  | 'transactionStatus'
  | 'eventCodeType'
  | 'lctEventTypeCode'
  | 'stockName'
  | 'referenceNumber'
  | 'portfolio'
  | 'orderType'
  | 'orderSide'
  | 'stockExchange'
  | 'stockCode'
  | 'totalOrderQty'
  | 'totalFilledQty'
  | 'outstandingQty'
  | 'expiredQty'
  | 'orderPrice'
  | 'stopLossPrice'
  | 'lowestSellingPrice'
  | 'avgFilledPrice'
  | 'validity'
  | 'channel'
  | 'initiatedBy'
  | 'initiatedByDescription'
  | 'disclaimerText'
  | ProductTerm;

/** The facts of an order or a structured product, each written out for display by the back end. */
export type TransactionPayload = Partial<Record<TransactionField, string>>;

/** One cell of a card. */
export interface DetailField {
  key: TransactionField;
  label: string;
  /** Its value follows after a slash. */
  secondaryKey?: TransactionField;
  fullWidth?: boolean;
  /** Left out when its value is absent or blank. */
  conditional?: boolean;
  isInitiatedBy?: boolean;
}
