import { useTranslation } from 'react-i18next';
import { useIntersectionObserver } from '@/services/tracking/useIntersectionObserver';
import { useDateFormat } from '../history/useDateFormat';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import styles from './income.module.css';
import { LoadMoreSkeleton } from './LoadMoreSkeleton';

const VISIBLE_SHARE = 0.1;

/** Under the last payment: asks for the next page when it comes into view, and after the last page dates the list. */
export function IncomeListEnd() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.landing.tab.transactionDetail' });
  const { formatDate } = useDateFormat();
  const { getMoreIncomeExpenses } = useGetActivitiesHistory();
  const { ieHasMore, ieIsFetchingMore, ieCurrentPage, ieResponse } = useActivitiesHistoryStore();
  const watch = useIntersectionObserver(
    ({ isIntersecting }) => {
      if (isIntersecting) void getMoreIncomeExpenses();
    },
    [],
    VISIBLE_SHARE,
  );

  if (!ieHasMore) {
    const { asOfDate } = ieResponse;
    return (
      asOfDate && (
        <p className={styles.endLine}>{t('dateAsOf', { date: formatDate(asOfDate, 'DDMMMYYYY') })}</p>
      )
    );
  }
  return (
    // Watched anew after each page: one that adds little leaves it in view, of which the old watcher would say nothing.
    <div key={ieCurrentPage} ref={watch} className={styles.loadMore}>
      {ieIsFetchingMore ? <LoadMoreSkeleton /> : <p className={styles.endLine}>{t('loadingMore')}</p>}
    </div>
  );
}
