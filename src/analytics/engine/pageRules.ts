import { NAVIGATION_EVENT_TAGGING } from '../AnalyticsConstants';
import type { AnalyticsEventRule, AnalyticsPageConfig, PageEvents } from '../AnalyticsPageConfig';
import type { Fields } from '../fields';
import { doMergeArrayData } from './mergeArrayData';

/** The entries of a route, whatever its letter case; the last page that names it counts. */
export function findPageEvents(
  config: AnalyticsPageConfig | undefined,
  route: string,
): PageEvents | undefined {
  const key = route.toLowerCase();
  return config?.pages?.findLast(({ webKey }) => webKey?.toLowerCase() === key)?.events;
}

const isTagging = ({ eventType }: AnalyticsEventRule) => eventType === NAVIGATION_EVENT_TAGGING;

/** The entry that holds the data of a page. */
export const findTagging = (events: PageEvents | undefined): AnalyticsEventRule | undefined =>
  events?.navigation?.findLast(isTagging);

/** What all pages tell, under the page's own data. */
export function withGlobalData(config: AnalyticsPageConfig | undefined, pageData: Fields = {}): Fields {
  return doMergeArrayData(config?.globalEvents?.navigation?.find(isTagging)?.data ?? {}, pageData);
}

/** Every text of a page configuration. */
export function collectTexts(value: unknown, texts = new Set<string>()): ReadonlySet<string> {
  if (typeof value === 'string') texts.add(value);
  else if (typeof value === 'object' && value)
    for (const part of Object.values(value)) collectTexts(part, texts);
  return texts;
}
