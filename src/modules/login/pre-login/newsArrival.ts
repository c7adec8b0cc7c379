import { DXA_API_PATHS } from '../api';

/** Some visits begin on a page without news. */
const PATIENCE_MS = 4000;

const awaited = new Set<string>([DXA_API_PATHS.IMPORTANT_SYSTEM_NOTICE, DXA_API_PATHS.MARKET_INSIGHTS]);
let tellArrival = () => {};
const arrival = new Promise<void>((resolve) => {
  tellArrival = resolve;
});

export function noteNewsSettled(endpoint: string): void {
  awaited.delete(endpoint);
  if (awaited.size === 0) tellArrival();
}

/** Settles when the first page has its notice and its insight, or has waited long enough for them. */
export function untilNewsArrived(): Promise<void> {
  setTimeout(tellArrival, PATIENCE_MS);
  return arrival;
}
