import { type RefCallback, useCallback, useState } from 'react';

/** Whether the element that gets the reference has ever been in view, or almost. */
export function useIsNearView(): [ref: RefCallback<Element>, isNearView: boolean] {
  const [isNearView, setNearView] = useState(false);
  const ref = useCallback((element: Element | null) => {
    if (!element) return undefined;
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some((entry) => entry.isIntersecting)) return;
        observer.disconnect();
        setNearView(true);
      },
      { rootMargin: '200px' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [ref, isNearView];
}
