import {
  isHLSProvider,
  isVideoProvider,
  MediaPlayer,
  type MediaPlayerInstance,
  MediaProvider,
  useMediaState,
} from '@vidstack/react';
import '@vidstack/react/player/styles/base.css';
import { type SyntheticEvent, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { readWords } from '@/design-system/text/SafeHtml';
import type { Playback } from './mediaTracker';
import { VideoLayout } from './VideoLayout';
import styles from './VideoPlayer.module.css';

interface VideoSurfaceProps {
  src: string;
  /** Markup. */
  name: string;
  /** In seconds: where the player before this one had come to. */
  startAt: number;
  /** It plays exactly while it is active … */
  isActive: boolean;
  /** … and tells when the client or the end of the video has changed that. */
  onActiveChange: (isActive: boolean) => void;
  onRatio: (ratio: string) => void;
  onPlayback: (playback: Playback) => void;
  onReady: () => void;
  onFailure: () => void;
}

/** Left to guess the kind of a source, the player would fetch scripts and frames from other hosts for some. */
const toSource = (src: string) =>
  /\.m3u8($|[?#])/i.test(src)
    ? ({ src, type: 'application/x-mpegurl' } as const)
    : ({ src, type: 'video/mp4' } as const);

/** One attempt to load a video, with the controls that it gets once it can play. */
export function VideoSurface(props: VideoSurfaceProps) {
  const { src, name, isActive, onActiveChange, onRatio, onPlayback, onReady, onFailure } = props;
  const playerRef = useRef<MediaPlayerInstance>(null);
  const source = useMemo(() => toSource(src), [src]);
  const [startAt] = useState(props.startAt);
  const canPlay = useMediaState('canPlay', playerRef);
  const isFullScreen = useMediaState('fullscreen', playerRef);

  const report = useEffectEvent(onPlayback);
  useEffect(() => {
    if (!canPlay) return;
    return playerRef.current?.subscribe(({ currentTime, duration, paused, playing }) => {
      report({ currentTime, duration, paused, playing });
    });
  }, [canPlay]);

  useEffect(() => {
    const player = playerRef.current;
    if (!player || !canPlay) return;
    // A phone that saves power refuses to start a video by itself.
    (isActive ? player.play() : player.pause()).catch(() => isActive && onActiveChange(false));
  }, [canPlay, isActive, onActiveChange]);

  const readRatio = () => {
    const provider = playerRef.current?.provider;
    if (!isVideoProvider(provider) && !isHLSProvider(provider)) return;
    const { videoWidth, videoHeight } = provider.video;
    if (videoHeight > 0) onRatio(String(videoWidth / videoHeight));
  };

  /** Only the source element hears that its file cannot be had; a playlist's reader tells the player itself. */
  const noteMissingFile = ({ target }: SyntheticEvent) => {
    if (target instanceof HTMLSourceElement && !isHLSProvider(playerRef.current?.provider)) onFailure();
  };

  const takeOver = () => {
    const element = playerRef.current?.el;
    // The play button that stood for the player is about to go.
    if (element?.parentElement?.contains(document.activeElement)) element.focus({ preventScroll: true });
    onReady();
  };

  return (
    <MediaPlayer
      ref={playerRef}
      className={styles.player}
      src={source}
      title={readWords(name)}
      viewType="video"
      logLevel="warn"
      crossOrigin="anonymous"
      load="visible"
      currentTime={startAt}
      playsInline
      muted
      onProviderChange={(provider) => {
        if (isHLSProvider(provider)) provider.library = () => import('hls.js');
      }}
      onLoadedMetadata={readRatio}
      onCanPlay={takeOver}
      onPlay={() => onActiveChange(true)}
      onPause={() => onActiveChange(false)}
      onStalled={() => playerRef.current?.startLoading()}
      onError={onFailure}
    >
      <MediaProvider onErrorCapture={noteMissingFile} />
      {canPlay && <VideoLayout isFullScreen={isFullScreen} />}
    </MediaPlayer>
  );
}
