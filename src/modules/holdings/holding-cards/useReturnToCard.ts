import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { prefersReducedMotion } from '@/design-system/responsive/reducedMotion';
import { getSessionNumber, isCurrentSession } from '@/services/session/sessionNumber';

/** As long as a card takes to open. */
const OPENING_TIME = 300;

let departure: { group: string; session: number } | undefined;

/** The client leaves the home by this group's card, for the one-time password. */
export function noteDeparture(group: string): void {
  departure = { group, session: getSessionNumber() };
}

/**
 * The home is drawn anew after the one-time password, and the client finds the card that he pressed at its lower edge.
 * There it opens without pushing anything that he sees, and then glides up. Gives the reference for the card's header.
 */
export function useReturnToCard(group: string, isExpanded: boolean) {
  const header = useRef<HTMLButtonElement>(null);
  const [isReturn] = useState(() => departure?.group === group && isCurrentSession(departure.session));
  const placedAt = useRef<number>(undefined);

  useLayoutEffect(() => {
    if (!isReturn) return;
    departure = undefined;
    header.current?.focus({ preventScroll: true });
    placedAt.current = header.current ? scrollToLowerEdge(header.current) : undefined;
  }, [isReturn]);

  useEffect(() => {
    if (!isExpanded || placedAt.current === undefined) return;
    const timer = setTimeout(() => {
      const hasScrolled = header.current?.closest('main')?.scrollTop !== placedAt.current;
      placedAt.current = undefined;
      if (hasScrolled) return;
      const behavior = prefersReducedMotion() ? 'auto' : 'smooth';
      header.current?.closest('section')?.scrollIntoView({ block: 'nearest', behavior });
    }, OPENING_TIME);
    return () => clearTimeout(timer);
  }, [isExpanded]);

  return header;
}

/** Gives the new position. `scrollIntoView` would also follow a page sideways that is still sliding in. */
function scrollToLowerEdge(element: HTMLElement): number | undefined {
  const scroller = element.closest('main');
  if (!scroller) return undefined;
  const barHeight = Number.parseFloat(getComputedStyle(scroller).scrollPaddingBottom) || 0;
  const edge = scroller.getBoundingClientRect().bottom - barHeight;
  scroller.scrollTop += element.getBoundingClientRect().bottom - edge;
  return scroller.scrollTop;
}
