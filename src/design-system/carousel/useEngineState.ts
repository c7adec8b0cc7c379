/*
 * Reads three facts from a carousel engine as external store snapshots, so a component renders
 * again when `select` or `reInit` changes one of them.
 */
import { useCallback, useSyncExternalStore } from 'react';
import type { CarouselEngine } from './CarouselEngine';

interface EngineState {
  selectedIndex: number;
  canScrollPrev: boolean;
  canScrollNext: boolean;
}

/** What the engine shows; before there is one, what it will show first. */
export function useEngineState(
  engine: CarouselEngine | undefined,
  startIndex: number,
  slideCount: number,
): EngineState {
  // Stable per engine, since a new function on each render would make React subscribe anew every
  // time.
  const subscribe = useCallback(
    (onChange: () => void) => {
      engine?.on('select', onChange).on('reInit', onChange);
      return () => void engine?.off('select', onChange).off('reInit', onChange);
    },
    [engine],
  );
  // Read separately because a snapshot must compare equal while nothing changes, which a fresh
  // object would not.
  return {
    selectedIndex: useSyncExternalStore(subscribe, () => engine?.selectedScrollSnap() ?? startIndex),
    canScrollPrev: useSyncExternalStore(subscribe, () => engine?.canScrollPrev() ?? false),
    canScrollNext: useSyncExternalStore(subscribe, () => engine?.canScrollNext() ?? slideCount > 1),
  };
}
