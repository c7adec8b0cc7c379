/*
 * Brings the two shapes of the back end's details answer into one form for the page. A first
 * structured product summary takes precedence; otherwise the first entry of the notification
 * attributes is read as an equity order. Both readers leave out the id, which is added at the end
 * from the answer itself.
 */
import type { LctTransactionSummary, TransactionDetailResponse } from '../../records/notificationRecords';
import { structuredProductLabels } from './structuredProducts';
import type { TransactionPayload } from './TransactionPayload';

export interface TransactionDetail {
  id: string;
  subject: string;
  date: string;
  description: string;
  payload: TransactionPayload;
}

/** Null for an answer that holds neither a structured product nor an order. */
export function toTransactionDetail(answer: TransactionDetailResponse): TransactionDetail | null {
  // Just the first summary counts; further ones are ignored.
  const summary = answer.transactionSummaryListVO?.[0];
  const content = summary ? readStructuredProduct(summary) : readEquityOrder(answer);
  // Null from the order reader passes through unchanged.
  return content && { id: String(answer.notificationId), ...content };
}

function readStructuredProduct(summary: LctTransactionSummary): Omit<TransactionDetail, 'id'> {
  // What is named here is renamed or moved; the remaining terms reach the payload under their own
  // names. A new property of the summary therefore goes along without a change here.
  const { eventTypeCode, band, notificationDate, referenceId, tradeStatus, ...terms } = summary;
  // Raised once, so that the label lookup and the payload use the same form of the code.
  const code = eventTypeCode?.toUpperCase() ?? '';
  return {
    subject: structuredProductLabels[code] ?? band ?? '',
    date: notificationDate ?? '',
    description: referenceId ?? '',
    payload: {
      ...terms,
      transactionStatus: tradeStatus,
      lctEventTypeCode: code,
      referenceNumber: referenceId,
    },
  };
}

function readEquityOrder(answer: TransactionDetailResponse): Omit<TransactionDetail, 'id'> | null {
  const order = answer.notificationAttributes?.[0];
  // An empty entry is still an order: its fields stay undefined and are dealt with when the card
  // is filled.
  if (!order) return null;
  // The answer and its entry overlap: the entry's stock name goes before the answer's, while the
  // answer's portfolio goes before the entry's. The fallbacks apply to null and undefined, not to
  // an empty text.
  return {
    subject: answer.notificationHeader ?? answer.stockName ?? '',
    date: answer.notificationDate ?? '',
    description: answer.eventTypeDescription ?? '',
    payload: {
      transactionStatus: answer.eventCodeStatus,
      eventCodeType: answer.eventCodeType,
      stockName: order.stock_name ?? answer.stockName,
      referenceNumber: answer.referenceId,
      portfolio: answer.portfolioId ?? order.portfolio,
      orderType: order.order_type,
      orderSide: order.order_side,
      stockExchange: order.stock_exchange,
      stockCode: order.stock_code,
      totalOrderQty: order.order_quantity,
      totalFilledQty: order.filled_quantity,
      outstandingQty: order.outstanding_quantity,
      expiredQty: order.expired_quantity,
      orderPrice: order.order_price,
      stopLossPrice: order.stop_loss_price,
      lowestSellingPrice: order.lowest_selling_price,
      avgFilledPrice: order.filled_price,
      validity: order.validity,
      channel: order.channel,
      initiatedBy: order.initiatedBy,
      disclaimerText: answer.notificationFooter,
    },
  };
}
