/*
 * Draws an episode with its artwork, play button, shortened description and progress. usePodcast
 * supplies the playback and turns clicks and slider moves into requests. The button and the
 * progress are drawn from that playback, not from the click itself.
 */
import podcastThumbnail from '@/assets/offers/podcastThumbnail.svg';
import { MediaState } from '@/services/events/MediaState';
import type { ContentFeedItem } from '../../core/contentFeedRecords';
import { withEmptyCheck } from '../../core/withEmptyCheck';
import { withPrefixProvider } from '../../core/withPrefixProvider';
import { Ellipsis } from '../ellipsis/Ellipsis';
import { formatDuration } from '../formatDuration';
import { PlayButton } from '../PlayButton';
import styles from './Podcast.module.css';
import { ProgressBar } from './ProgressBar';
import { usePodcast } from './usePodcast';

function Episode({ data }: { data: ContentFeedItem }) {
  // An item without podcast content falls back to an empty object, so the thumbnail and an empty
  // description are used.
  const { title, podcastContent: { imageUrl, description = '' } = {} } = data;
  const { playback, isLoading, toggle, seek } = usePodcast(data);
  // A stopped episode shows its length as a badge, and any other state the slider. A report
  // without a state leaves no playback, and then neither is drawn.
  return (
    <div className={styles.podcast}>
      {title && <h3 className={styles.title}>{title}</h3>}
      <div className={styles.panel}>
        <div className={styles.artwork}>
          <img src={imageUrl || podcastThumbnail} alt="Audio Background" aria-hidden loading="lazy" />
          <PlayButton
            isLoading={isLoading}
            isPlaying={playback?.state === MediaState.PLAY}
            onClick={toggle}
          />
        </div>
        <div className={styles.details}>
          <Ellipsis rows={3}>{description}</Ellipsis>
          {playback?.state === MediaState.STOP ? (
            <p className={styles.badge}>{formatDuration(playback.duration)}</p>
          ) : (
            playback && <ProgressBar state={playback} onSeek={seek} label={title} />
          )}
        </div>
      </div>
    </div>
  );
}

export const Podcast = withEmptyCheck(withPrefixProvider(Episode));
