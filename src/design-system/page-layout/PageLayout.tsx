/*
 * Stacks a background layer and a content area in one container. The caller's background, or else
 * the variant, decides what is painted on the container and which media go into the layer.
 * Safe-area settings become style variables on the content area, and each enabled side also gets a
 * strip after the children. The video component is imported only when a page first draws a video.
 */
import { type ComponentProps, type CSSProperties, type ReactNode, useEffect, useState } from 'react';
import { describeFailure } from '@/services/logging/describeFailure';
import { joinClasses } from '../styles/joinClasses';
import { createSafeAreaVars, type SafePadding } from './createSafeAreaVars';
import styles from './PageLayout.module.css';
import type { VideoBackground } from './VideoBackground';

export interface PageLayoutProps {
  children?: ReactNode;
  className?: string;
  style?: CSSProperties;
  variant?: 'none' | 'video' | 'image' | 'gradient';
  /** A background of the caller's own; wins over `variant`. */
  background?: CSSProperties['background'];
  /**
   * Used only with the image variant and no background of the caller's own; without it no image is
   * drawn.
   */
  backgroundImageSrc?: string;
  /** Drawn behind the page, in place of an image that has to be loaded. */
  backgroundDrawing?: ReactNode;
  backgroundImageStyle?: CSSProperties;
  backgroundVideoSrc?: string;
  backgroundVideoPoster?: string;
  enableTopSafeArea?: boolean;
  enableBottomSafeArea?: boolean;
  enableLeftSafeArea?: boolean;
  enableRightSafeArea?: boolean;
  /** The least padding, in px, on the sides that honour the safe area. */
  minSafePadding?: number | SafePadding;
  safeAreaTopClassName?: string;
  safeAreaBottomClassName?: string;
  safeAreaLeftClassName?: string;
  safeAreaRightClassName?: string;
  contentClassName?: string;
  /**
   * Spread after the safe-area variables, so an entry of the same name wins here.
   */
  contentStyle?: CSSProperties;
}

/**
 * The stops lie at -8.81% and 16.18%, so the top edge is already about 35% of the way to the dark
 * colour (8.81 of 24.99), and all below 16.18% is plain dark.
 */
const DEFAULT_GRADIENT = 'linear-gradient(180deg, #1A81F0 -8.81%, #020B43 16.18%)';

/** The full-screen frame of log-in, form and result pages. */
export function PageLayout({
  children,
  className,
  style,
  variant = 'none',
  background,
  backgroundImageSrc,
  backgroundDrawing,
  backgroundImageStyle,
  backgroundVideoSrc,
  backgroundVideoPoster,
  enableTopSafeArea = true,
  enableBottomSafeArea = true,
  enableLeftSafeArea = false,
  enableRightSafeArea = false,
  minSafePadding,
  safeAreaTopClassName,
  safeAreaBottomClassName,
  safeAreaLeftClassName,
  safeAreaRightClassName,
  contentClassName,
  contentStyle,
}: PageLayoutProps) {
  // With a background given, the video variant becomes custom and no video is fetched. The drawing
  // does not depend on this and appears either way.
  const kind = background ? 'custom' : variant;
  // Stays undefined when there is neither a gradient nor a background; a background within the
  // caller's style then holds.
  const outerBackground = kind === 'gradient' ? DEFAULT_GRADIENT : background;
  // The fifth argument tells a least padding of 0 from none at all.
  const safeAreaVars = createSafeAreaVars(
    enableTopSafeArea,
    enableBottomSafeArea,
    enableLeftSafeArea,
    enableRightSafeArea,
    minSafePadding !== undefined,
    minSafePadding,
  );

  return (
    <div
      className={joinClasses(styles.container, className)}
      style={outerBackground ? { ...style, background: outerBackground } : style}
    >
      <div className={styles.backgroundLayer}>
        {backgroundDrawing}
        {kind === 'video' && <FetchedVideo src={backgroundVideoSrc} poster={backgroundVideoPoster} />}
        {kind === 'image' && backgroundImageSrc && (
          <img
            className={styles.image}
            alt="Background"
            src={backgroundImageSrc}
            style={backgroundImageStyle}
          />
        )}
      </div>
      <div
        className={joinClasses(styles.contentArea, contentClassName)}
        style={{ ...safeAreaVars, ...contentStyle }}
      >
        {children}
        {enableTopSafeArea && <div className={joinClasses(styles.safeAreaTop, safeAreaTopClassName)} />}
        {enableBottomSafeArea && (
          <div className={joinClasses(styles.safeAreaBottom, safeAreaBottomClassName)} />
        )}
        {enableLeftSafeArea && <div className={joinClasses(styles.safeAreaLeft, safeAreaLeftClassName)} />}
        {enableRightSafeArea && <div className={joinClasses(styles.safeAreaRight, safeAreaRightClassName)} />}
      </div>
    </div>
  );
}

/** Few pages have a video, and the first ones that clients see are none of them. A page can do without. */
function FetchedVideo(props: ComponentProps<typeof VideoBackground>) {
  const [Video, setVideo] = useState<typeof VideoBackground>();
  useEffect(() => {
    // React calls a function given to a state setter as an updater, so the component is wrapped in
    // one that returns it. After a failure the state stays empty: the page shows no video and the
    // reason is logged.
    import('./VideoBackground').then(
      (module) => setVideo(() => module.VideoBackground),
      (error) => console.error('The background video could not be fetched:', describeFailure(error)),
    );
  }, []);
  return Video && <Video {...props} />;
}
