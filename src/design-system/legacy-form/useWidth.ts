/*
 * Measures an element before the browser paints, then again whenever it is resized, and redraws
 * the caller when the width has changed.
 */
import { type RefObject, useLayoutEffect, useState } from 'react';

/**
 * Returned by the first draw, and for as long as the ref is empty.
 */
const UNMEASURED = 50;

/** The element's present width in pixels. */
export function useWidth(ref: RefObject<HTMLElement | null>): number {
  const [width, setWidth] = useState(UNMEASURED);

  useLayoutEffect(() => {
    const element = ref.current;
    if (!element) return;
    const measure = () => setWidth(element.clientWidth);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [ref]);

  return width;
}
