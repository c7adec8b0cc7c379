import { useSearchParams } from 'react-router';
import { useLeaveWhenEmpty } from '../notice/useLeaveWhenEmpty';
import { toNumericId } from '../payloads';
import { useNotificationNavigation } from '../useNotificationNavigation';
import { CommonMarketInsightsDetail } from './CommonMarketInsightsDetail';
import { type ResearchLoad, useMarketInsights, useTradeIdeas } from './useResearchDocument';

export const useAskedNotificationId = () => toNumericId(useSearchParams()[0].get('notificationId'));

/** Shows the item that the address names, or else the document's first. */
function ItemPage({ document, isLoading, hasClientFooter }: ResearchLoad & { hasClientFooter?: boolean }) {
  const itemId = useSearchParams()[0].get('itemId');
  const item = document?.items.find(({ id }) => id === itemId) ?? document?.items[0];
  useLeaveWhenEmpty(!isLoading && !item, useNotificationNavigation().leaveForList);
  return (
    <CommonMarketInsightsDetail
      isLoading={isLoading}
      document={document}
      item={item}
      hasClientFooter={hasClientFooter}
    />
  );
}

export function MarketInsightsDetailPage() {
  return <ItemPage {...useMarketInsights(useAskedNotificationId())} />;
}

export function TradeIdeasSingle() {
  return <ItemPage {...useTradeIdeas(useAskedNotificationId())} hasClientFooter />;
}
