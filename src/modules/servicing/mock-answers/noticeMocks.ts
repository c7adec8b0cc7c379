/*
 * Answers the four notification requests from demo data held in memory. The list and its unread
 * count come from a module variable that the update request replaces, so later list requests show
 * the change. The two detail answers search the demo tables instead of that variable, and both
 * answer with the same refusal when they find nothing.
 */
import { describeFailure } from '@/services/logging/describeFailure';
import { accept, refuse } from '@/services/private-bank/mockEnvelopes';
import { deploymentSettings } from '@/services/settings';
import { applyUpdate, isRecordUnread } from '../notifications/serverNotification';
import type {
  NotificationSummary,
  OpenNotificationResponse,
  TransactionDetailResponse,
} from '../records/notificationRecords';
import { demoNotices, demoRecords } from './demoNotices';

/** It lives as long as the page, like the back end that it stands for. */
let mockNotificationList = demoRecords;

/**
 * Counts the unread records on each call, so the number agrees with the list sent beside it.
 */
function retrieveNotificationMock() {
  return accept({
    header: { userId: 'demo-client' },
    notification: mockNotificationList,
    totalCount: mockNotificationList.length,
    unReadCount: mockNotificationList.filter(isRecordUnread).length,
  });
}

/**
 * An empty request is read as `{}` and gives no event and no changes. Text that is not JSON is
 * logged, and the answer is the same as after an update.
 */
function updateNotificationMock(request: string) {
  try {
    const { statusEvent, updateNotificationData = [] } = JSON.parse(request || '{}').requestBody ?? {};
    // Assigned only after applyUpdate has returned, so a throw leaves the former list in place.
    mockNotificationList = applyUpdate(mockNotificationList, { statusEvent, updateNotificationData });
  } catch (error) {
    console.error('[mock] Failed to apply updateNotification mock state:', describeFailure(error));
  }
  return accept({ code: '200', message: 'UPDATED' });
}

/**
 * Takes the date from the record at the same place, so demoNotices and demoRecords must keep the
 * same order. An unknown id gives place -1 and so undefined. The request must be JSON with a
 * `requestBody`, or this throws.
 */
function findNotice(request: string) {
  const id = JSON.parse(request).requestBody.notificationId;
  const place = demoNotices.findIndex((notice) => notice.id === id);
  const notice = demoNotices[place];
  return notice && { ...notice, date: demoRecords[place]?.notificationDate };
}

/**
 * Built once and shared by both detail answers, so it must not be changed by whoever receives it.
 */
const NOT_FOUND = refuse('ERR_NOTIFICATION_NOT_FOUND');

function openNotificationMock(request: string) {
  const notice = findNotice(request);
  if (!notice) return NOT_FOUND;
  const { id, kind, subject, text, points, furtherIdea, date } = notice;
  // Only a notice with points gets the address of a PDF, which is named after the notice's id.
  const pdfUrl = points && `${deploymentSettings.origins.publicWeb}/insights/publications/${id}.pdf`;

  // Reads a row by position: subtype, description, then any number of summary lines. `['A', 'B',
  // 'C', 'D']` gives subtype A, description B and the summary C, D.
  const toSummary = ([
    categorySubType,
    notificationDesc,
    ...summaryList
  ]: readonly string[]): NotificationSummary => ({
    categorySubType,
    notificationSubject: subject,
    notificationDate: date,
    notificationSummaryDetailsListVOS: [{ notificationDesc, pdfUrl, summaryList }],
  });
  // The notice's own row comes first; a furtherIdea is already a row in the same order and becomes
  // a second summary with the same subject, date and PDF.
  const ideas = [[kind[1], text, ...(points ?? [])], ...(furtherIdea ? [furtherIdea] : [])];
  return accept({
    notificationId: id,
    category: kind[0],
    notificationSummaryListVOList: ideas.map(toSummary),
  } satisfies OpenNotificationResponse);
}

/**
 * A notice without an order is answered as not found. The slash in orderTypeSide parts type from
 * side: `Limit/Buy` gives `Limit` and `Buy`, and a missing value leaves both undefined.
 */
function transactionDetailMock(request: string) {
  const notice = findNotice(request);
  if (!notice?.order) return NOT_FOUND;
  const { id, subject, text, date, order } = notice;
  const [orderType, orderSide] = order.orderTypeSide?.split('/') ?? [];
  return accept({
    notificationId: id,
    notificationHeader: subject,
    notificationDate: date,
    notificationFooter: order.disclaimerText,
    eventTypeDescription: text,
    eventCodeStatus: order.transactionStatus,
    stockName: order.stockName,
    transactionId: `T${id}`,
    referenceId: order.referenceNumber,
    portfolioId: order.portfolio,
    notificationAttributes: [
      {
        order_type: orderType,
        order_side: orderSide,
        stock_exchange: order.stockExchange,
        stock_code: order.stockCode,
        order_quantity: order.totalOrderQty,
        filled_quantity: order.totalFilledQty,
        outstanding_quantity: order.outstandingQty,
        expired_quantity: order.expiredQty,
        order_price: order.orderPrice,
        stop_loss_price: order.stopLossPrice,
        lowest_selling_price: order.lowestSellingPrice,
        filled_price: order.avgFilledPrice,
        validity: order.validity,
        channel: order.channel,
        initiatedBy: order.initiatedBy,
      },
    ],
  } satisfies TransactionDetailResponse);
}

/** What the private-bank back end answers about the bell's notices, by the JSON text of the request. */
export const noticeMocks = {
  '/notification/retrieveNotification': retrieveNotificationMock,
  '/notification/updateNotification': updateNotificationMock,
  '/notification/openNotification': openNotificationMock,
  '/notification/transactionDetail': transactionDetailMock,
};
