import { lazyPage } from '@/modules/shared/frame/lazyPage';

/** What few clients see, or only once, fetched when it is shown. */
export const pages = {
  FirstVisitTours: lazyPage(async () => (await import('./tours/FirstVisitTours')).FirstVisitTours),
};
