import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ListEmpty } from '@/icons/ListEmpty';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import { SkeletonRows } from '../common/SkeletonRows';
import { EventAccordionItem } from './EventAccordionItem';
import styles from './LoginSecurityReview.module.css';
import type { useGetLoginHistory } from './useGetLoginHistory';

/** The events that have come, and under them what the next page is doing. */
export function HistoryList({
  events,
  status,
  hasMore,
  fetchNextPage,
}: ReturnType<typeof useGetLoginHistory>) {
  const { t } = useTranslation();
  if (status === 'loaded' && events.length === 0) {
    return (
      <div className={styles.noDataContainer} role="status">
        <ListEmpty width={242} height={200} aria-hidden />
        {t('pages.loginSecurityReview.NoDataText')}
      </div>
    );
  }
  return (
    <div className={styles.eventList}>
      {events.length > 0 && (
        <ul className={styles.eventList}>
          {events.map((event, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two sessions may look alike, and rows are only ever added
            <EventAccordionItem key={place} event={event} />
          ))}
        </ul>
      )}
      {status === 'loading' && (
        <SkeletonRows count={events.length > 0 ? 3 : 5} height={72} borderRadius={9} />
      )}
      {status === 'failed' && <FailureNotice onRetry={fetchNextPage} />}
      {status === 'loaded' && hasMore && <Sentinel key={events.length} onSight={fetchNextPage} />}
    </div>
  );
}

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
