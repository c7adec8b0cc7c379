import { type RefObject, useEffect, useState } from 'react';

/** Whether an element is scrolled to its end, give or take `threshold` pixels. */
export function useScroll(elementRef: RefObject<HTMLElement | null>, threshold = 10) {
  const [isReachedBottom, setIsReachedBottom] = useState(true);

  useEffect(() => {
    const element = elementRef.current;
    if (!element) return;
    const measure = () => {
      const { scrollHeight, scrollTop, clientHeight } = element;
      setIsReachedBottom(scrollHeight - scrollTop - clientHeight < threshold);
    };
    const sizeObserver = new ResizeObserver(measure);
    const contentObserver = new MutationObserver(measure);
    sizeObserver.observe(element);
    contentObserver.observe(element, { childList: true, subtree: true });
    element.addEventListener('scroll', measure);
    return () => {
      sizeObserver.disconnect();
      contentObserver.disconnect();
      element.removeEventListener('scroll', measure);
    };
  }, [elementRef, threshold]);

  return { isReachedBottom };
}
