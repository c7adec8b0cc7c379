/*
 * Turns a notice into the path and query of its page and leaves the navigating to the caller. The
 * payload is read in two ways: for transactions it is parsed for a key, for trade ideas, market
 * insights and services it goes into the query as an id.
 */
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { NotificationRoutes } from './NotificationRoutes';
import { parseHubPayload, type TransactionKey } from './payloads';
import { HubTopic } from './topics';

interface DetailTarget {
  pathname: string;
  search: Record<string, string>;
}

/** The page of a notice. A transaction's key is read from its payload, unless the caller knows it. */
export function getDetailTarget(
  { id, topic, payload }: Pick<InboxNotification, 'id' | 'topic' | 'payload'>,
  transaction?: TransactionKey,
): DetailTarget {
  // A missing or empty payload becomes "0", so the parameter is never blank.
  const payloadId = payload || '0';
  switch (topic) {
    case HubTopic.TRADE_IDEAS:
      return { pathname: NotificationRoutes.TRADE_IDEAS, search: { notificationId: payloadId } };
    case HubTopic.MARKET_INSIGHTS:
      return { pathname: NotificationRoutes.MARKET_INSIGHTS_DETAIL, search: { notificationId: payloadId } };
    case HubTopic.SERVICES:
      return {
        pathname: NotificationRoutes.SERVICE_NOTIFICATION_DETAIL,
        search: { notificationId: id || '0', dxaNumericId: payloadId },
      };
    case HubTopic.TRANSACTIONS: {
      const { dxaNumericId, categorySubType } = transaction ?? parseHubPayload(payload);
      // The subtype "eqt" leads to the equity page and stays in lower case in the query; an empty
      // one leads to the transaction page and is left out.
      const isEquity = categorySubType.toUpperCase() === 'EQT';
      return {
        pathname: isEquity ? NotificationRoutes.EQUITY_DETAIL : NotificationRoutes.TRANSACTION_DETAIL,
        search: { notificationId: id, dxaNumericId, ...(categorySubType && { categorySubType }) },
      };
    }
    default:
      return { pathname: NotificationRoutes.DETAIL, search: { notificationId: id } };
  }
}
