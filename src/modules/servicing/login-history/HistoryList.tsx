import { type CSSProperties, memo, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { SkeletonRows } from '../common/SkeletonRows';
import { EventAccordionItem } from './EventAccordionItem';
import type { LoginHistoryEvent } from './historyFilters';
import styles from './LoginSecurityReview.module.css';
import type { useGetLoginHistory } from './useGetLoginHistory';

/** The events that have come, and under them what the next page is doing. */
export function HistoryList({
  pages,
  status,
  hasMore,
  fetchNextPage,
}: ReturnType<typeof useGetLoginHistory>) {
  const { t } = useTranslation();
  if (status === 'loaded' && pages.length === 0) {
    return <EmptyView description={t('pages.loginSecurityReview.NoDataText')} />;
  }
  return (
    <div className={styles.eventList}>
      {pages.map((events, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pages are only ever added
        <HistoryPage key={place} events={events} />
      ))}
      {status === 'loading' && <SkeletonRows count={pages.length > 0 ? 3 : 5} height={72} borderRadius={9} />}
      {status === 'failed' && <FailureNotice onRetry={fetchNextPage} />}
      {status === 'loaded' && hasMore && <Sentinel key={pages.length} onSight={fetchNextPage} />}
    </div>
  );
}

/** Pages that are drawn stay as they are when another is added. */
const HistoryPage = memo(function HistoryPage({ events }: { events: readonly LoginHistoryEvent[] }) {
  return (
    <ul className={styles.historyPage} style={{ '--rows': events.length } as CSSProperties}>
      {events.map((event, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two sessions may have the same time and text
        <EventAccordionItem key={place} event={event} />
      ))}
    </ul>
  );
});

/** Stands at the end of the list, and tells when that comes into view. */
function Sentinel({ onSight }: { onSight: () => void }) {
  const element = useRef<HTMLDivElement>(null);
  const tell = useEffectEvent(onSight);
  useEffect(() => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) tell();
      },
      { threshold: 0.1 },
    );
    if (element.current) observer.observe(element.current);
    return () => observer.disconnect();
  }, []);
  return <div ref={element} className={styles.sentinel} />;
}
