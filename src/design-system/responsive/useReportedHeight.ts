import { type RefCallback, useCallback } from 'react';

/** Tells the height of the element that gets the reference: at once, and whenever it changes. */
export function useReportedHeight(report: ((height: number) => void) | undefined): RefCallback<HTMLElement> {
  return useCallback(
    (element: HTMLElement | null) => {
      if (!element || !report) return undefined;
      report(element.offsetHeight);
      const observer = new ResizeObserver(() => report(element.offsetHeight));
      observer.observe(element);
      return () => observer.disconnect();
    },
    [report],
  );
}
