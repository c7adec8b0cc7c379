import { useEffect, useRef, useState } from 'react';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';

const LONGEST_SPLASH_MS = 5000;
/** What the phone app takes to fade its splash out. */
const FADE_MS = 500;

/**
 * Tells the phone app to hide its splash screen when the offers have come or failed, or have taken too long. True once
 * the splash is gone and there is something to show.
 */
export function useSplash(hasSplash: boolean, isSettled: boolean): boolean {
  const emitEvent = useEmitEvent();
  const [isOver, setOver] = useState(isSettled);
  const wasHidden = useRef(false);

  useEffect(() => {
    if (!hasSplash) return;
    const hide = () => {
      if (!wasHidden.current) emitEvent(AppEvent.HideSplash);
      wasHidden.current = true;
    };
    if (!isSettled) {
      const patience = setTimeout(hide, LONGEST_SPLASH_MS);
      return () => clearTimeout(patience);
    }
    if (wasHidden.current) return setOver(true);
    hide();
    const fading = setTimeout(() => setOver(true), FADE_MS);
    return () => clearTimeout(fading);
  }, [hasSplash, isSettled, emitEvent]);

  return isOver;
}
