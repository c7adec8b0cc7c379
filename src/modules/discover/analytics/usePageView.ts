import { useEffect, useRef } from 'react';
import { type DiscoverAnalyticsInput, ScreenNames } from './discoverEvents';
import { useDiscoverAnalyticsEventHandler } from './useDiscoverAnalyticsEventHandler';

/** Reports a view of a list of products whenever it shows another category; nothing while it shows none. */
export function usePageView(
  shown: Pick<DiscoverAnalyticsInput, 'primaryCategory' | 'subCategory'> | undefined,
): void {
  const report = useDiscoverAnalyticsEventHandler();
  const lastKey = useRef<string>(undefined);
  useEffect(() => {
    const key = shown && [shown.primaryCategory, shown.subCategory].join('|');
    if (key === undefined || key === lastKey.current) return;
    lastKey.current = key;
    report({ pageName: ScreenNames.CATEGORY_LIST_SCREEN, ...shown });
  });
}
