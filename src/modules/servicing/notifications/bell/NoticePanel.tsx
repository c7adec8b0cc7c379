/*
 * Shows one notice in detail beside the list. NoticePanel converts the server record to an inbox
 * item and picks a panel by its topic; that panel loads the details through its own hook and
 * passes them to the matching detail view. Transactions and service notices fall back on the item
 * from the list while no details are there, whereas research has only its loaded document.
 */
import { useMemo } from 'react';
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import type { ServerNotification } from '../../records/notificationRecords';
import { CommonNotificationDetail } from '../notice/CommonNotificationDetail';
import { useNotificationDetail } from '../notice/useNotificationDetail';
import { getPayloadNumericId } from '../payloads';
import { CommonMarketInsightsDetail } from '../research/CommonMarketInsightsDetail';
import { type ResearchLoad, useMarketInsights, useTradeIdeas } from '../research/useResearchDocument';
import { toLocalNotification } from '../serverNotification';
import { formatHubNotificationBody } from '../text/notificationBody';
import { HubTopic } from '../topics';
import { CommonTransactionDetail } from '../transaction/CommonTransactionDetail';
import { useTransactionDetail } from '../transaction/useTransactionDetail';

interface NoticePanelProps {
  record: ServerNotification;
  onClose: () => void;
}

interface PanelProps extends NoticePanelProps {
  item: InboxNotification;
}

/** The notice that is open beside the list. It loads its details once: give each notice a panel of its own. */
export function NoticePanel({ record, onClose }: NoticePanelProps) {
  // Keeps the same item object for as long as the record is the same.
  const item = useMemo(() => toLocalNotification(record), [record]);
  // A topic without an entry in PANELS gets ServicePanel. Since each panel is a component of its
  // own, its hooks run in a fixed order whatever the topic.
  const Panel = PANELS[item.topic] ?? ServicePanel;
  return <Panel record={record} item={item} onClose={onClose} />;
}

/**
 * Needs the record beside the item, because the id and the subtype for loading are taken from
 * there.
 */
function TransactionPanel({ record, item, onClose }: PanelProps) {
  const categorySubType = record.categorySubType;
  const { isLoading, notice, retry } = useTransactionDetail(record.notificationId ?? null, categorySubType);
  return (
    <CommonTransactionDetail
      panelMode
      isLoading={isLoading}
      notification={notice ?? item}
      categorySubType={categorySubType}
      onRetry={retry}
      onClose={onClose}
    />
  );
}

function ServicePanel({ item, onClose }: PanelProps) {
  const { isLoading, detail } = useNotificationDetail(getPayloadNumericId(item));
  // A loaded body replaces the description in a copy of the item; with no body, or an empty one,
  // the text from the list stays.
  const notification = detail?.body ? { ...item, description: formatHubNotificationBody(detail.body) } : item;
  return <CommonNotificationDetail isLoading={isLoading} notification={notification} onClose={onClose} />;
}

function MarketViewsPanel({ item, onClose }: PanelProps) {
  return (
    <ResearchPanel {...useMarketInsights(getPayloadNumericId(item), { isFresh: true })} onClose={onClose} />
  );
}

function TradeIdeasPanel({ item, onClose }: PanelProps) {
  return <ResearchPanel {...useTradeIdeas(getPayloadNumericId(item), { isFresh: true })} onClose={onClose} />;
}

/**
 * Serves market views and trade ideas alike, as both hooks return a ResearchLoad that can be
 * spread into it. The view gets the first item of the document, or undefined until a document is
 * there.
 */
function ResearchPanel({ document, isLoading, retry, onClose }: ResearchLoad & { onClose: () => void }) {
  return (
    <CommonMarketInsightsDetail
      panelMode
      isLoading={isLoading}
      document={document}
      item={document?.items[0]}
      onRetry={retry}
      onClose={onClose}
    />
  );
}

/**
 * NoticePanel can use this table although it stands below, because it reads it only when
 * rendering, after the module has been evaluated. Partial types a lookup as possibly undefined,
 * which is why the fallback is needed.
 */
const PANELS: Partial<Record<string, typeof ServicePanel>> = {
  [HubTopic.TRANSACTIONS]: TransactionPanel,
  [HubTopic.MARKET_INSIGHTS]: MarketViewsPanel,
  [HubTopic.TRADE_IDEAS]: TradeIdeasPanel,
};
