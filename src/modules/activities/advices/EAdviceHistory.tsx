/*
 * Feeds the advice groups from the store to the shared document list and redraws when they change.
 * It starts no load of its own on mount; the load function is used here only for a retry.
 */
import { useTranslation } from 'react-i18next';
import type { HistoryListProps } from '../common/HistoryListProps';
import { DocumentList } from '../documents/DocumentList';
import { useGetActivitiesHistory } from '../history/useGetActivitiesHistory';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import { EAdviceItem } from './EAdviceItem';

/** The advices, day by day. */
export function EAdviceHistory(error: HistoryListProps) {
  const { t } = useTranslation();
  const { getEAdviceHistory } = useGetActivitiesHistory();
  const groups = useActivitiesHistoryStore((state) => state.eAdvicesHistory);
  // A retry sends this stored request again, and does nothing while there is none.
  const request = useActivitiesHistoryStore((state) => state.eAdvicesRequest);
  return (
    <DocumentList
      {...error}
      groups={groups}
      headingTemplate="DDMMMYYYY"
      item={EAdviceItem}
      emptyMsg={t('pages.landing.tab.eadvices.emptyMsg')}
      errorSource="EAdviceHistory"
      onRetry={() => request && getEAdviceHistory(request)}
    />
  );
}
