import { lazyPage } from '@/modules/shared/frame/lazyPage';

/** What the home doesn't need, fetched when it is shown. */
export const pages = {
  FirstVisitTours: lazyPage(async () => (await import('./tours/FirstVisitTours')).FirstVisitTours),
  ProductDetailPage: lazyPage(
    async () => (await import('./account-detail/ProductDetailPage')).ProductDetailPage,
  ),
  InvestDetailPage: lazyPage(async () => (await import('./invest-detail/InvestDetailPage')).InvestDetailPage),
  PostOtpEntry: lazyPage(
    async () => (await import('@/modules/login/one-time-password/PostOtpEntry')).PostOtpEntry,
  ),
  ClientManagement: lazyPage(async () => (await import('./clients/ClientManagement')).ClientManagement),
};
