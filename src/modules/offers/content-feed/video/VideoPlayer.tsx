import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { untilIdle } from '@/services/untilIdle';
import { useMediaControlStore } from '../../core/useMediaControlStore';
import { PlayButton } from '../PlayButton';
import { AT_REST, type Playback } from './mediaTracker';
import { type TrackedMedia, useMediaTrack } from './useMediaTrack';
import { useScrollToPlay } from './useScrollToPlay';
import { useTurnToPlay } from './useTurnToPlay';
import { useVideoLoading } from './useVideoLoading';
import styles from './VideoPlayer.module.css';
import { hasPlayer } from './videoLoading';

const VideoSurface = lazyPage(async () => (await import('./VideoSurface')).VideoSurface);

interface VideoPlayerProps extends TrackedMedia {
  /** Its name among the videos of the page. */
  id: string;
  /** A file or an HLS playlist. */
  src: string;
  poster: string;
  /** Until the video's own is known: "16/9", or a number. */
  initRatio: string;
}

/**
 * Plays, muted, while it stands in the middle of the screen. The player is large: it is fetched when the first video
 * comes near, and poster and play button stand for it until it is ready, and when it has failed.
 */
export function VideoPlayer({ id, src, poster, initRatio, ...media }: VideoPlayerProps) {
  const [isActive, setActive] = useTurnToPlay(id);
  const [loading, dispatch] = useVideoLoading(isActive);
  const tracker = useMediaTrack(media);
  const [ratio, setRatio] = useState(initRatio || '16/9');
  const [isFetched, setFetched] = useState(false);
  const [isIdle, setIdle] = useState(false);
  const last = useRef(AT_REST);
  const isUnplayable = !src || loading.phase === 'failed' || loading.phase === 'offline';

  const containerRef = useScrollToPlay({
    onNear: () => src && dispatch({ type: 'near' }),
    onBand: (isInside) => {
      tracker.setAutoPlayNow(isInside);
      setActive(isInside && !isUnplayable);
    },
  });

  useEffect(() => void untilIdle().then(() => setIdle(true)), []);
  useEffect(() => {
    if (isUnplayable) setActive(false);
  }, [isUnplayable, setActive]);
  useEffect(() => {
    if (loading.phase !== 'loading' || isFetched) return;
    VideoSurface.fetch().then(
      () => setFetched(true),
      () => dispatch({ type: 'failure', at: 0 }),
    );
  }, [loading, isFetched, dispatch]);

  const follow = (now: Playback) => {
    const second = Math.round(now.currentTime);
    if (second !== Math.round(last.current.currentTime))
      useMediaControlStore.getState().setCurrentTime(id, second);
    last.current = now;
    tracker.follow(now);
  };
  const tryToPlay = () => {
    dispatch({ type: 'tap' });
    setActive(true);
  };

  return (
    <div ref={containerRef} className={styles.frame} style={{ '--ratio': ratio } as CSSProperties}>
      {poster && isIdle && <img className={styles.poster} src={poster} alt="" loading="lazy" />}
      {isFetched && hasPlayer(loading) && (
        <VideoSurface
          key={loading.attempt}
          src={src}
          name={media.mediaName}
          startAt={last.current.currentTime}
          isActive={isActive}
          onActiveChange={setActive}
          onRatio={setRatio}
          onPlayback={follow}
          onReady={() => dispatch({ type: 'ready' })}
          onFailure={() => dispatch({ type: 'failure', at: last.current.currentTime })}
        />
      )}
      {src && loading.phase !== 'ready' && <PlayButton isLarge isLoading={isActive} onClick={tryToPlay} />}
    </div>
  );
}
