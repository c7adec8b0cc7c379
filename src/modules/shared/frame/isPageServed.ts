import { isLocalPage } from '@/services/navigation/isLocalPage';

const LONGEST_WAIT = 10_000;

/** Whether this page would come if it were loaded anew: neither a cache nor the page of a hot spot counts. */
export async function isPageServed(): Promise<boolean> {
  if (isLocalPage()) return true;
  try {
    const signal = AbortSignal.timeout(LONGEST_WAIT);
    const response = await fetch(window.location.href, { cache: 'no-store', signal });
    return response.ok && (await response.text()).includes('id="root"');
  } catch {
    return false;
  }
}
