import { NotificationReadStatus, NotificationTopic } from '@/services/bridge/records';
import { NOTIFICATION_FILTER_ALL } from '../stores/useCommunicationHubStore';

/** The topics of the bell's list. */
export const HubTopic = {
  TRANSACTIONS: NotificationTopic.NOTIF_HUB,
  MARKET_INSIGHTS: 'MARKET_INSIGHTS',
  TRADE_IDEAS: 'TRADE_IDEAS',
  SERVICES: 'SERVICES',
} as const;

const notificationTopicMap: ReadonlyMap<string, string> = new Map([
  ['Trading', HubTopic.TRANSACTIONS],
  ['TXN', HubTopic.TRANSACTIONS],
  ['System', HubTopic.SERVICES],
  ['Marketing', HubTopic.MARKET_INSIGHTS],
  ['MCE', HubTopic.MARKET_INSIGHTS],
  ['Trade', HubTopic.TRADE_IDEAS],
  ['MarketInsights', HubTopic.MARKET_INSIGHTS],
]);

/** What is of no known category counts as a transaction, and so stays behind the one-time password. */
export function getTopic(category: string | undefined): string {
  return notificationTopicMap.get(category ?? '') ?? HubTopic.TRANSACTIONS;
}

export const hubFilterTabs = [
  { key: NOTIFICATION_FILTER_ALL, labelKey: 'filterAll' },
  { key: HubTopic.TRANSACTIONS, labelKey: 'filterBanking' },
  { key: HubTopic.MARKET_INSIGHTS, labelKey: 'filterOffers' },
  { key: HubTopic.TRADE_IDEAS, labelKey: 'filterTradeIdeas' },
  { key: HubTopic.SERVICES, labelKey: 'filterServices' },
] as const;

export const inboxFilterTabs = [
  { key: NOTIFICATION_FILTER_ALL, labelKey: 'filterAll' },
  { key: NotificationTopic.NOTIF_HUB, labelKey: 'filterBanking' },
  { key: NotificationTopic.NOTIF_HUB_MARKETING, labelKey: 'filterOffers' },
] as const;

export const isUnread = ({ status }: { status: NotificationReadStatus }): boolean =>
  status === NotificationReadStatus.UNREAD;

export function filterByTopic<Item extends { topic: string }>(
  list: readonly Item[],
  topic: string = NOTIFICATION_FILTER_ALL,
): readonly Item[] {
  return topic === NOTIFICATION_FILTER_ALL ? list : list.filter((item) => item.topic === topic);
}

/** Puts the number of unread notices behind the label of each topic that has some. */
export function withUnreadCounts<Filter extends { key: string; label: string }>(
  filters: readonly Filter[],
  notifications: readonly { topic: string; status: NotificationReadStatus }[],
): Filter[] {
  const unread = notifications.filter(isUnread);
  return filters.map((filter) => {
    const count = filter.key === NOTIFICATION_FILTER_ALL ? 0 : filterByTopic(unread, filter.key).length;
    return count > 0 ? { ...filter, label: `${filter.label}(${count})` } : filter;
  });
}
