import { useRequestAtMount } from '@/services/http/useRequestAtMount';
import { withEmptyCheck } from '../core/withEmptyCheck';
import { withPrefixProvider } from '../core/withPrefixProvider';
import { useOffersTexts } from '../locales/useOffersTexts';
import { FeedList } from './FeedList';
import { SkeletonWrapper } from './SkeletonWrapper';
import { isUnanswered, useGetContentFeedData } from './useGetContentFeedData';

function FeedSection({ header }: { header?: string }) {
  const { contentFeedHeader } = useOffersTexts('content-feed');
  const { isLoading, isError, contentFeedData, fetchContentFeedData } = useGetContentFeedData();
  useRequestAtMount(isUnanswered(contentFeedData), fetchContentFeedData);

  if (isLoading) return <SkeletonWrapper />;
  if (isError) return null;
  return <FeedList data={contentFeedData} header={header ?? contentFeedHeader} />;
}

/** "Latest Insights", asked for once a session. Nobody came for it, so a feed that fails goes without a word. */
export const InnerHoldingsFeedList = withEmptyCheck(withPrefixProvider(FeedSection));
