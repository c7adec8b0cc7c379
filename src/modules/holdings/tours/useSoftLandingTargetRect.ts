/*
 * Measures the elements behind a selector on every animation frame and hands the surrounding
 * rectangle to the component, which renders again only when it has changed.
 */
import { useEffect, useState } from 'react';
import type { Rect } from './softLandingLayout';

/** Brings the target into view and follows it, frame by frame, wherever the layout moves it. */
export function useSoftLandingTargetRect(selector: string): Rect | undefined {
  const [rect, setRect] = useState<Rect>();

  useEffect(() => {
    // Only the first match is scrolled to, though the rectangle covers them all.
    document.querySelector(selector)?.scrollIntoView({ block: 'center', behavior: 'instant' });
    let frame = 0;
    const follow = () => {
      const next = measure(selector);
      // Returning the known object lets React skip the render; a fresh but equal one would cause a
      // render per frame.
      setRect((known) => (isSameRect(known, next) ? known : next));
      frame = requestAnimationFrame(follow);
    };
    follow();
    // Each frame overwrites the variable, so this cancels the one still pending.
    return () => cancelAnimationFrame(frame);
  }, [selector]);

  return rect;
}

/** What surrounds all that the selector finds. */
function measure(selector: string): Rect | undefined {
  const rects = [...document.querySelectorAll(selector)].map((element) => element.getBoundingClientRect());
  // Math.min of nothing is Infinity, so an empty result must leave here.
  if (rects.length === 0) return undefined;
  const left = Math.min(...rects.map((rect) => rect.left));
  const top = Math.min(...rects.map((rect) => rect.top));
  return {
    left,
    top,
    width: Math.max(...rects.map((rect) => rect.right)) - left,
    height: Math.max(...rects.map((rect) => rect.bottom)) - top,
  };
}

function isSameRect(a: Rect | undefined, b: Rect | undefined): boolean {
  // If either is missing, they are the same only when both are.
  if (!a || !b) return a === b;
  return a.left === b.left && a.top === b.top && a.width === b.width && a.height === b.height;
}
