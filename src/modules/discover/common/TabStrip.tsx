import { useEffect, useRef } from 'react';
import { Repeated } from '@/design-system/skeleton/Repeated';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { joinClasses } from '@/design-system/styles/joinClasses';
import styles from './TabStrip.module.css';
import { withKeys } from './withKeys';

/** Blue for categories, black for what divides them. */
export type TabVariant = 'blue' | 'black';

interface TabStripProps<Tab> {
  tabs: readonly Tab[];
  /** -1 for none. */
  activeIndex: number;
  isLoading?: boolean;
  /** The look of the row, and of its active button. */
  className: string;
  activeClassName: string | undefined;
  scrollBehavior: ScrollBehavior;
  getAnalyticsId: (tab: Tab, index: number) => string;
  onSelect: (tab: Tab, analyticsId: string) => void;
}

/** A row of tabs that scrolls sideways and keeps the active one in its middle. */
export function TabStrip<Tab extends { name: string }>({
  tabs,
  activeIndex,
  isLoading = false,
  className,
  activeClassName,
  scrollBehavior,
  getAnalyticsId,
  onSelect,
}: TabStripProps<Tab>) {
  const strip = useRef<HTMLDivElement>(null);

  // Not `scrollIntoView`, which would also scroll the page while it slides in.
  useEffect(() => {
    const active = strip.current?.children[activeIndex];
    if (isLoading || !strip.current || !(active instanceof HTMLElement)) return;
    const left = active.offsetLeft - (strip.current.clientWidth - active.offsetWidth) / 2;
    strip.current.scrollTo({ left, behavior: scrollBehavior });
  }, [activeIndex, isLoading, scrollBehavior]);

  return (
    <div ref={strip} className={joinClasses(styles.tabBar, className)}>
      {isLoading ? (
        <div className={styles.skeletonWrap} aria-hidden>
          <Repeated times={3}>
            <Skeleton containerClassName={styles.skeletonItem} />
          </Repeated>
        </div>
      ) : (
        withKeys(tabs).map(({ entry: tab, key: index }) => (
          <button
            key={index}
            type="button"
            className={index === activeIndex ? activeClassName : undefined}
            aria-pressed={index === activeIndex}
            data-analytics-id={getAnalyticsId(tab, index)}
            onClick={() => onSelect(tab, getAnalyticsId(tab, index))}
          >
            <span>{tab.name}</span>
          </button>
        ))
      )}
    </div>
  );
}
