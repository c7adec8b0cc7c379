const DURATION_MS = 400;

/** Scrolls an element to its top, fast at first and slowing down. */
export function scrollToTop(element: Element | null): void {
  if (!element?.scrollTop) return;
  const start = element.scrollTop;
  const startedAt = performance.now();
  const step = () => {
    const progress = Math.min((performance.now() - startedAt) / DURATION_MS, 1);
    element.scrollTop = start * (1 - progress) ** 3;
    if (progress < 1) requestAnimationFrame(step);
  };
  requestAnimationFrame(step);
}
