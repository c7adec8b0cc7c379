import { lazyPage } from '@/modules/shared/frame/lazyPage';

/** What few clients see, or only once, fetched when it is shown. */
export const pages = {
  DesktopSoftLanding: lazyPage(async () => (await import('./tours/DesktopSoftLanding')).DesktopSoftLanding),
};
