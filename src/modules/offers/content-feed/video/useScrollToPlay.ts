import { useEffect, useEffectEvent, useRef } from 'react';

/** Of the screen's height. */
const BAND = 0.3;

interface ScrollListeners {
  /** The element is less than a screen away. */
  onNear: () => void;
  /** It has entered or left the band in the middle of the screen. */
  onBand: (isInside: boolean) => void;
}

/** Watches where on the screen the element stands that gets the returned reference. */
export function useScrollToPlay({ onNear, onBand }: ScrollListeners) {
  const containerRef = useRef<HTMLDivElement>(null);

  const reportNear = useEffectEvent((entries: IntersectionObserverEntry[]) => {
    if (entries.some(({ isIntersecting }) => isIntersecting)) onNear();
  });
  const reportBand = useEffectEvent((entries: IntersectionObserverEntry[]) => {
    // Full screen takes the video out of its place in the page.
    if (document.fullscreenElement) return;
    for (const { isIntersecting } of entries) onBand(isIntersecting);
  });

  useEffect(() => {
    const container = containerRef.current;
    if (!container) return;
    const margin = Math.floor((window.innerHeight - BAND * window.innerHeight) / 2);
    const observers = [
      new IntersectionObserver((entries) => reportNear(entries), { rootMargin: '100% 0px' }),
      new IntersectionObserver((entries) => reportBand(entries), {
        rootMargin: `-${margin}px 0px -${margin}px 0px`,
        threshold: 0.5,
      }),
    ];
    for (const observer of observers) observer.observe(container);
    return () => {
      for (const observer of observers) observer.disconnect();
    };
  }, []);

  return containerRef;
}
