import { LazyRoot } from '../LazyRoot';

/** The frame of the pages behind the log-in. */
export const landing = new LazyRoot(() => import('./Landing').then(({ Landing }) => ({ default: Landing })));
