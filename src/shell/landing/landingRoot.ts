import { LazyRoot } from '../LazyRoot';

/** The frame of the pages behind the log-in. */
export const landing = new LazyRoot(async () => (await import('./Landing')).Landing);
