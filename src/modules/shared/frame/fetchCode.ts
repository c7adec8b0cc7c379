import { isPageServed } from './isPageServed';

/** Browsers may never ask again for a file of code that failed once, so offline they are not asked at all. */
export async function fetchCode<T>(load: () => Promise<T>): Promise<T> {
  if (!navigator.onLine && !(await isPageServed())) throw new Error('Offline');
  return load();
}
