import { useTranslation } from 'react-i18next';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { FailureNotice } from '@/modules/shared/frame/FailureNotice';
import type { MarketInsightsDocument, MarketInsightsItem } from '../../records/researchDocuments';
import { NoticeFrame, type NoticePlace } from '../notice/NoticeFrame';
import { useNotificationLink } from '../text/useNotificationLink';
import { ResearchContent } from './ResearchContent';

interface CommonMarketInsightsDetailProps extends NoticePlace {
  isLoading?: boolean;
  document: MarketInsightsDocument | null;
  item: MarketInsightsItem | undefined;
  hasClientFooter?: boolean;
  /** Offered when there is nothing to show. */
  onRetry?: () => void;
}

/** One market view or trade idea, with the way to its full document. */
export function CommonMarketInsightsDetail({
  isLoading = false,
  document,
  item,
  hasClientFooter,
  onRetry,
  ...place
}: CommonMarketInsightsDetailProps) {
  const { t } = useTranslation();
  const openLink = useNotificationLink();

  if (isLoading) return <NoticeFrame {...place}>{placeholders}</NoticeFrame>;
  if (!document || !item)
    return <NoticeFrame {...place}>{onRetry && <FailureNotice onRetry={onRetry} />}</NoticeFrame>;

  const address = item.viewFullDetailsUrl;
  const label = t('pages.notification.marketInsights.viewFullDetails');
  return (
    <NoticeFrame
      {...place}
      title={document.title}
      date={document.date}
      hasClientFooter={hasClientFooter}
      action={address ? { label, onPress: () => openLink(address) } : undefined}
    >
      <ResearchContent content={item.content} />
    </NoticeFrame>
  );
}

const placeholders = (
  <div>
    <Skeleton width="80%" height={24} />
    <Skeleton width="50%" height={16} style={{ margin: '12px 0 32px' }} />
    <Skeleton width="90%" height={21} style={{ marginBottom: 8 }} />
    <Skeleton count={4} height={25} style={{ marginBottom: 4 }} />
  </div>
);
