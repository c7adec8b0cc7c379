import type { Locator } from '@playwright/test';

/** Scrolls an element as near as it goes to an edge of its scrolling area, where a bar lies, and gives it the focus. */
export function focusUnderBar(element: Locator, edge: 'top' | 'bottom') {
  return element.evaluate((target, side) => {
    const scrolls = (area: Element) =>
      area.scrollHeight > area.clientHeight && getComputedStyle(area).overflowY === 'auto';
    let area = target.parentElement;
    while (area && !scrolls(area)) area = area.parentElement;
    if (!area) throw new Error('Nothing scrolls around the element');
    area.scrollTop += target.getBoundingClientRect()[side] - area.getBoundingClientRect()[side];
    target.focus();
  }, edge);
}
