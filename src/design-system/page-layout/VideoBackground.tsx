import { useEffect, useRef } from 'react';
import { useVideoSource } from './useVideoSource';
import styles from './VideoBackground.module.css';

interface VideoBackgroundProps {
  /** Relative to the page. */
  src?: string;
  poster?: string;
}

/** What the built-in browsers of some phones need to play a video in its place, without controls. */
const INLINE_PLAYBACK = {
  'x5-playsinline': 'true',
  'x5-video-player-type': 'h5',
  'x5-video-player-fullscreen': 'false',
  'webkit-playsinline': 'true',
  'x-webkit-airplay': 'deny',
};

/** A silent, looping video behind a page. */
export function VideoBackground({
  src = './static/videos/background-video.mp4',
  poster,
}: VideoBackgroundProps) {
  const videoRef = useRef<HTMLVideoElement>(null);
  const source = useVideoSource(src);

  useEffect(() => {
    if (source && videoRef.current) return keepPlaying(videoRef.current);
  }, [source]);

  return (
    <video
      ref={videoRef}
      className={styles.video}
      src={source}
      poster={poster}
      muted
      loop
      autoPlay
      playsInline
      controls={false}
      controlsList="nodownload nofullscreen noremoteplayback"
      disablePictureInPicture
      disableRemotePlayback
      preload="auto"
      aria-hidden="true"
      tabIndex={-1}
      {...INLINE_PLAYBACK}
    />
  );
}

/** Phones refuse or stop playback for reasons of their own; every chance to start again is taken. */
function keepPlaying(video: HTMLVideoElement): () => void {
  // React sets the property only, but some browsers judge by the attribute whether a video may start by itself.
  video.setAttribute('muted', '');
  video.muted = true;

  const play = () => {
    if (video.paused) video.play().catch(() => undefined);
  };
  const resume = () => {
    if (!video.ended) play();
  };
  const playWhenVisible = () => {
    if (document.visibilityState === 'visible') play();
  };

  if (video.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) play();
  const listening = new AbortController();
  const { signal } = listening;
  video.addEventListener('loadeddata', play, { signal });
  video.addEventListener('pause', resume, { signal });
  document.addEventListener('visibilitychange', playWhenVisible, { signal });
  document.addEventListener('pointerdown', play, { signal, capture: true, passive: true });
  document.addEventListener('keydown', play, { signal, capture: true });
  return () => listening.abort();
}
