import { DateUtils } from '@/services/formatting/DateUtils';

/** Whether a dotted version is the minimum or a later one; a missing part counts as 0. */
export function isVersionValid(current: string, minimum: string): boolean {
  const parse = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));
  const [ours, required] = [parse(current), parse(minimum)];
  for (let place = 0; place < Math.max(ours.length, required.length); place++) {
    const [own, least] = [ours[place] ?? 0, required[place] ?? 0];
    // A part that is no number decides nothing.
    if (own > least) return true;
    if (own < least) return false;
  }
  return true;
}

/** Whether the phone app must be upgraded; a browser has no version. */
export function isOutdated(appVersion: string | undefined, minimum: string | undefined): boolean {
  return Boolean(appVersion && minimum && !isVersionValid(appVersion, minimum));
}

const WITHOUT_ZONE = /^\d{4}-\d{2}-\d{2}T\d{2}:\d{2}:\d{2}$/;

/** Milliseconds since the epoch; a time without a zone is read in the server's. */
export function getTimestamp(date: string): number {
  return WITHOUT_ZONE.test(date)
    ? DateUtils.getInstance().parseDateAsTimezoneDate(date).getTime()
    : Date.parse(date);
}

const MANY_TAPS = 10;
const TAPS_COUNT_FOR = 10_000;

/** Counts taps for the bank's own testers: whoever taps ten times within ten seconds gets past a maintenance. */
export function createTapCounter(onManyTaps: () => void): () => void {
  let taps: number[] = [];
  return () => {
    const now = performance.now();
    taps = [...taps.filter((time) => now - time < TAPS_COUNT_FOR), now];
    if (taps.length >= MANY_TAPS) onManyTaps();
  };
}
