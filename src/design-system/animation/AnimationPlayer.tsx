import type { AnimationItem } from 'lottie-web';
import { type ComponentProps, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { prefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { copyRecord } from './copyRecord';

export const fetchPlayer = () => import('lottie-web/build/player/lottie_light');

export interface AnimationPlayerProps extends Omit<ComponentProps<'div'>, 'children' | 'ref'> {
  /** The animation as a Lottie record, or a function that draws one when it is first shown … */
  animationData?: object | (() => object);
  /** … or the address of one. */
  path?: string;
  loop?: boolean;
  play?: boolean;
  /** "cover" fills the container and cuts the animation's edges. */
  fit?: 'contain' | 'cover';
  /** Pictures a second, for a slow and costly animation; without it one for each frame of the screen. */
  frameRate?: number;
  /** Called once when an animation that doesn't loop has reached its last frame, which stays. */
  onComplete?: () => void;
}

/**
 * Plays a vector animation, fitted into its container, while it is in view. The player is loaded when the first one
 * comes into view; clients who prefer reduced motion see a still.
 */
export function AnimationPlayer({
  animationData,
  path,
  loop = true,
  play = true,
  fit = 'contain',
  frameRate,
  onComplete,
  ...others
}: AnimationPlayerProps) {
  const containerRef = useRef<HTMLDivElement>(null);
  const [animation, setAnimation] = useState<AnimationItem>();
  const [isInView, setInView] = useState(false);
  const completeRef = useRef(onComplete);
  useLayoutEffect(() => {
    completeRef.current = onComplete;
  });

  useEffect(() => {
    const container = containerRef.current;
    if (!container || !(animationData || path)) return;

    let current: AnimationItem | undefined;
    let hasStarted = false;
    let isGone = false;
    const start = async () => {
      const { default: player } = await fetchPlayer();
      const source = typeof animationData === 'function' ? animationData() : animationData;
      const record = source && (await copyRecord(source));
      if (isGone) return;
      current = player.loadAnimation({
        container,
        renderer: 'svg',
        loop,
        autoplay: false,
        ...(fit === 'cover' && { rendererSettings: { preserveAspectRatio: 'xMidYMid slice' } }),
        ...(record ? { animationData: record } : { path }),
      });
      current.addEventListener('complete', () => {
        observer.disconnect();
        completeRef.current?.();
      });
      setAnimation(current);
    };
    const observer = new IntersectionObserver((entries) => {
      const isIntersecting = entries.at(-1)?.isIntersecting ?? false;
      setInView(isIntersecting);
      if (!isIntersecting || hasStarted) return;
      hasStarted = true;
      // Decoration only: a page that cannot load it works without.
      start().catch(() => undefined);
    });
    observer.observe(container);

    return () => {
      isGone = true;
      observer.disconnect();
      current?.destroy();
      setAnimation(undefined);
    };
  }, [animationData, path, loop, fit]);

  useEffect(() => {
    if (!animation) return;
    if (!play || !isInView) {
      animation.pause();
    } else if (prefersReducedMotion()) {
      return whenLoaded(animation, () => {
        animation.goToAndStop(loop ? animation.totalFrames / 2 : animation.totalFrames - 1, true);
        if (!loop) completeRef.current?.();
      });
    } else if (frameRate) {
      return playInSteps(animation, frameRate, () => completeRef.current?.());
    } else {
      animation.play();
    }
  }, [animation, play, isInView, loop, frameRate]);

  return <div {...others} ref={containerRef} />;
}

/** @public The name under which other hosts of the design system know it. */
export { AnimationPlayer as Lottie };

/** Goes on from where the animation stands, and leaves the browser alone between two pictures. Gives the way to stop. */
function playInSteps(animation: AnimationItem, frameRate: number, onComplete: () => void): () => void {
  const [startFrame, startTime] = [animation.currentFrame, performance.now()];
  const timer = setInterval(() => {
    if (!animation.isLoaded || document.hidden) return;
    const { totalFrames, loop } = animation;
    const frame = startFrame + ((performance.now() - startTime) / 1000) * animation.frameRate;
    const isOver = !loop && frame >= totalFrames - 1;
    animation.goToAndStop(isOver ? totalFrames - 1 : frame % totalFrames, true);
    if (!isOver) return;
    clearInterval(timer);
    onComplete();
  }, 1000 / frameRate);
  return () => clearInterval(timer);
}

function whenLoaded(animation: AnimationItem, action: () => void): (() => void) | undefined {
  if (animation.isLoaded) {
    action();
    return;
  }
  return animation.addEventListener('DOMLoaded', action);
}
