/** What the notification calls of the private-bank back end send and receive. */
type Texts<Field extends string> = Partial<Record<Field, string>>;

/** One entry of the bell's list. Changes send it back as it came. */
export interface ServerNotification
  extends Texts<
    | 'guid'
    | 'category'
    | 'categorySubType'
    | 'notificationType'
    | 'notificationSubject'
    | 'notificationDesc'
    | 'notificationDate'
    | 'status'
    | 'payload'
  > {
  notificationId?: number;
  value?: boolean;
}

/**
 * Each field may be absent; storeNotifications then keeps an empty list and zeros.
 */
export interface RetrieveNotificationResponse {
  notification?: ServerNotification[];
  totalCount?: number;
  /**
   * Not derived from the list: after a change, showUpdate shifts it by the difference in unread
   * records. With 5 here and one of the listed notices newly read, it becomes 4.
   */
  unReadCount?: number;
}

export interface UpdateNotificationRequest {
  /** "UPDATE" marks as read. */
  statusEvent: 'UPDATE' | 'DELETE';
  /**
   * An empty array is never sent, since useUpdateNotification returns before the call.
   */
  updateNotificationData: readonly ServerNotification[];
}

/**
 * Also the base of the two detailed answers, in which the id is the one field that must be
 * present.
 */
export interface NoticeRequest {
  notificationId: number;
}

/**
 * The description serves as the headline. The summary list holds the points and may repeat that
 * headline, which toItem filters out.
 */
interface NotificationSummaryDetail extends Texts<'notificationDesc' | 'pdfUrl'> {
  summaryList?: string[];
}

export interface NotificationSummary
  extends Texts<'categorySubType' | 'notificationSubject' | 'notificationDate'> {
  /**
   * Of these, toItem reads the first alone.
   */
  notificationSummaryDetailsListVOS?: NotificationSummaryDetail[];
}

export interface OpenNotificationResponse extends NoticeRequest, Texts<'category'> {
  notificationSummaryListVOList?: NotificationSummary[];
}

export interface TransactionDetailRequest extends NoticeRequest {
  /**
   * May be undefined, for a notice whose subtype is not known.
   */
  categorySubType?: string;
  pnsClicked: boolean;
}

/**
 * Named apart from the other summary fields, so that code can take a term as a key and still read
 * it from LctTransactionSummary. A term added here becomes an optional text there.
 */
export type ProductTerm =
  | 'instrument'
  | 'tenor'
  | 'currency'
  | 'strikeLevel'
  | 'koLevel'
  | 'sharesPerDay'
  | 'rollOverPricing'
  | 'tradeDate'
  | 'knockOutDate';

export type LctTransactionSummary = Texts<
  'eventTypeCode' | 'band' | 'notificationDate' | 'referenceId' | 'tradeStatus' | 'portfolio' | ProductTerm
>;

/**
 * Quantities and prices are typed as text too, so they need parsing before any sum. The keys mix
 * two spellings and have to match the answer letter by letter.
 */
type EquityNotificationAttributes = Texts<
  | 'stock_name'
  | 'portfolio'
  | 'order_type'
  | 'order_side'
  | 'stock_exchange'
  | 'stock_code'
  | 'order_quantity'
  | 'filled_quantity'
  | 'outstanding_quantity'
  | 'expired_quantity'
  | 'order_price'
  | 'stop_loss_price'
  | 'lowest_selling_price'
  | 'filled_price'
  | 'validity'
  | 'channel'
  | 'initiatedBy'
>;

/** A structured product comes as a summary; an equity order as attributes, with the other fields. */
export interface TransactionDetailResponse
  extends NoticeRequest,
    Texts<
      | 'stockName'
      | 'notificationHeader'
      | 'transactionId'
      | 'referenceId'
      | 'portfolioId'
      | 'eventCodeType'
      | 'eventCodeStatus'
      | 'eventTypeDescription'
      | 'notificationFooter'
      | 'notificationDate'
    > {
  /**
   * Both lists are optional, so a reader has to allow for an answer with neither.
   */
  transactionSummaryListVO?: LctTransactionSummary[];
  notificationAttributes?: EquityNotificationAttributes[];
}
