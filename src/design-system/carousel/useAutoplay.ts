import { useEffect } from 'react';
import { usePrefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import type { CarouselEngine } from './CarouselEngine';

interface AutoplayOptions {
  autoplay: boolean;
  /** In ms. */
  autoplayInterval: number;
  /** Whether slides stand still while nobody sees the page. */
  pauseOnHidden: boolean;
}

/** Advances the slides, except for clients who want little motion, and under the hands of those who use the keyboard. */
export function useAutoplay(engine: CarouselEngine | undefined, options: AutoplayOptions): void {
  const { autoplay, autoplayInterval, pauseOnHidden } = options;
  const isCalm = usePrefersReducedMotion();
  const isOn = autoplay && !isCalm;

  useEffect(() => {
    if (!engine || !isOn) return;
    let timer: ReturnType<typeof setInterval> | undefined;
    const restart = () => {
      clearInterval(timer);
      if (pauseOnHidden && document.hidden) return;
      timer = setInterval(() => advance(engine), autoplayInterval);
    };

    restart();
    if (pauseOnHidden) document.addEventListener('visibilitychange', restart);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', restart);
    };
  }, [engine, isOn, autoplayInterval, pauseOnHidden]);
}

function advance(engine: CarouselEngine): void {
  if (engine.rootNode().parentElement?.querySelector(':focus-visible')) return;
  if (engine.canScrollNext()) engine.scrollNext();
  else engine.scrollTo(0);
}
