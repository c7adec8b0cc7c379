/*
 * Connects the statements in the history store to the general document list. It loads nothing by
 * itself except on a retry; the filter bar starts the other loads, and their result arrives here
 * through the store.
 */
import { useTranslation } from 'react-i18next';
import type { HistoryListProps } from '../common/HistoryListProps';
import { DocumentList } from '../documents/DocumentList';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { EStatementItem } from './EStatementItem';

/** The statements, month by month. */
export function EstatementHistory(error: HistoryListProps) {
  const { t } = useTranslation();
  const { getEStatementHistory } = useGetActivitiesHistory();
  const groups = useActivitiesHistoryStore((state) => state.eStatementsHistory);
  // Kept so that a retry repeats the same portfolio, type and period. While there is none,
  // retrying does nothing.
  const request = useActivitiesHistoryStore((state) => state.eStatementsRequest);
  return (
    <DocumentList
      {...error}
      groups={groups}
      headingTemplate="MMMYYYY"
      item={EStatementItem}
      emptyMsg={t('pages.landing.tab.estatements.emptyMsg')}
      errorSource="EstatementHistory"
      onRetry={() => request && getEStatementHistory(request)}
    />
  );
}
