/*
 * Listens to the scrolling of the window and turns the position into a whole percentage, which is
 * looked up in a table of four depths.
 */
import { useEffect, useEffectEvent } from 'react';
import { Events } from '@/analytics/AnalyticsConstants';
import { useOffersTracking } from '../core/useOffersTracking';

const EVENT_BY_DEPTH: Partial<Record<number, string>> = {
  25: Events.SCROLL_25,
  50: Events.SCROLL_50,
  75: Events.SCROLL_75,
  100: Events.SCROLL_100,
};

/** Reports each quarter of the page that the client meets exactly, once in the life of the page. */
export function useScrollDepth(): void {
  const { sendOnce, buildAdobeDataId } = useOffersTracking();

  const report = useEffectEvent(() => {
    const scrollable = document.documentElement.scrollHeight - window.innerHeight;
    // A page that fits the window cannot scroll, and the division below would have no meaning.
    if (scrollable <= 0) return;
    // With 2000 px to scroll, 505 px is 25.25, rounds to 25 and reports. 520 px is 26 and finds no
    // event, so a jump from 20 to 30 reports nothing.
    const depth = Math.round((window.scrollY / scrollable) * 100);
    const event = EVENT_BY_DEPTH[depth];
    if (!event) return;
    const data = {
      customLinkText: `scroll-${depth}%`,
      customLinkPosition: `scroll depth-${depth}`,
      customLinkType: 'scroll',
    };
    sendOnce(event, data, buildAdobeDataId({ title: String(depth) }));
  });

  useEffect(() => {
    const onScroll = () => report();
    window.addEventListener('scroll', onScroll, { passive: true });
    return () => window.removeEventListener('scroll', onScroll);
  }, []);
}
