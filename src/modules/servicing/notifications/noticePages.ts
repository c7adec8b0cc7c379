import { lazyPage } from '@/modules/shared/frame/lazyPage';

export const ServiceNotificationDetail = lazyPage(
  async () => (await import('./notice/ServiceNotificationDetail')).ServiceNotificationDetail,
);
export const TransactionDetailRouter = lazyPage(
  async () => (await import('./transaction/TransactionDetailRouter')).TransactionDetailRouter,
);
export const MarketInsightsDetailPage = lazyPage(
  async () => (await import('./research/researchPages')).MarketInsightsDetailPage,
);
export const TradeIdeasSingle = lazyPage(
  async () => (await import('./research/researchPages')).TradeIdeasSingle,
);
export const TradeIdeasList = lazyPage(
  async () => (await import('./research/TradeIdeasList')).TradeIdeasList,
);

/** Fetched while the client looks at the bell's list, so that a notice opens at once. A page that fails is asked for again. */
export function fetchNoticePages(): void {
  for (const page of [
    ServiceNotificationDetail,
    TransactionDetailRouter,
    MarketInsightsDetailPage,
    TradeIdeasSingle,
    TradeIdeasList,
  ])
    page.fetch().catch(() => {});
}
