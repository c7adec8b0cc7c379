/*
 * Two feed cards, one for a wide video and one for a short, hand the same record to a shared
 * component and differ in which content they play, the ratio they begin with and the media type.
 * The rest spread carries the last two on to the player unchanged.
 */
import { useId } from 'react';
import { type ContentFeedItem, TrackMediaType } from '../../core/contentFeedRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { VideoPlayer } from './VideoPlayer';
import styles from './VideoPlayer.module.css';

interface FeedVideoProps {
  data: ContentFeedItem;
  content: ContentFeedItem['videoContent'];
  initRatio: string;
  mediaType: TrackMediaType;
}

function FeedVideo({ data: { id, title, topic }, content, ...kind }: FeedVideoProps) {
  // A record without an id still needs a name of its own, or two such videos would hold the turn
  // to play together. Tracking gets the record's bare id.
  const ownId = useId();
  return (
    <div className={styles.container}>
      <VideoPlayer
        {...kind}
        id={id || ownId}
        src={content?.videoUrl ?? ''}
        poster={content?.imageUrl ?? ''}
        mediaId={id}
        mediaName={title || topic || ''}
      />
    </div>
  );
}

function WideVideo({ data }: { data: ContentFeedItem }) {
  return (
    <FeedVideo data={data} content={data.videoContent} initRatio="16/9" mediaType={TrackMediaType.video} />
  );
}

function ShortVideo({ data }: { data: ContentFeedItem }) {
  return (
    <FeedVideo data={data} content={data.shortsContent} initRatio="1" mediaType={TrackMediaType.short} />
  );
}

export const Video = withEmptyCheck(withPrefixProvider(WideVideo));
export const Shorts = withEmptyCheck(withPrefixProvider(ShortVideo));
