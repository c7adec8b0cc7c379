import { type DependencyList, type RefCallback, useCallback, useInsertionEffect, useRef } from 'react';

type OnIntersection = (entry: IntersectionObserverEntry) => void;

/**
 * Tells when the element that gets the returned reference comes into view or leaves it. With dependencies it
 * also reports at once, when the element is attached and whenever one of them changes.
 */
export function useIntersectionObserver<Target extends Element = HTMLDivElement>(
  callback: OnIntersection,
  dependencies: DependencyList = [],
  threshold = 1,
): RefCallback<Target> {
  const newest = useRef(callback);
  // References are attached before other effects run.
  useInsertionEffect(() => {
    newest.current = callback;
  });

  const reportsAtOnce = dependencies.length > 0;
  return useCallback(
    (element: Target | null) => {
      if (!element) return undefined;
      const observer = new IntersectionObserver(
        (entries) => {
          for (const entry of entries) newest.current(entry);
        },
        { threshold: Math.min(Math.max(threshold, 0), 1) },
      );
      observer.observe(element);
      if (reportsAtOnce) newest.current(describeNow(element, observer));
      return () => observer.disconnect();
    },
    [threshold, reportsAtOnce, ...dependencies],
  );
}

function describeNow(target: Element, observer: IntersectionObserver): IntersectionObserverEntry {
  const box = target.getBoundingClientRect();
  return {
    target,
    isIntersecting: observer.takeRecords()[0]?.isIntersecting ?? true,
    intersectionRatio: 1,
    boundingClientRect: box,
    intersectionRect: box,
    rootBounds: null,
    time: Date.now(),
  };
}
