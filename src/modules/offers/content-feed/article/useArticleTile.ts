import { useFollowLink } from '@/services/navigation/useFollowLink';
import type { FeedArticle, Theme } from '../../core/contentFeedRecords';
import { createAccessibleClickProps } from '../../core/createAccessibleClickProps';
import { type FeedTrackInfo, useContentFeedTrack } from '../useContentFeedTrack';

export interface ArticleTileProps {
  content: FeedArticle;
  /** Of the card, like the data. */
  analyticsId: string;
  analyticsData: FeedTrackInfo;
  theme?: Theme;
  innerBackground?: string;
}

/** The properties of a tile that reports its tap and opens its article. */
export function useArticleTile({ content, analyticsId, analyticsData, theme }: ArticleTileProps) {
  const goto = useFollowLink();
  const { trackArticleClick } = useContentFeedTrack();
  const open = () => {
    trackArticleClick(content, analyticsData, analyticsId);
    goto(content.link);
  };
  return { ...createAccessibleClickProps(open), 'data-theme': theme };
}
