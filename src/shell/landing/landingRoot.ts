import { lazyPage } from '@/modules/shared/frame/lazyPage';

/** The frame of the pages behind the log-in. */
export const landing = lazyPage(async () => (await import('./Landing')).Landing);
