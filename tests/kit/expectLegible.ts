import { expect, type Locator } from '@playwright/test';

/** Amounts and the captions of tiles stand whole: neither cut nor covered, and no number goes on in the next line. */
export async function expectLegible(part: Locator) {
  const faults = await part.evaluate((root) => {
    const BAR_HEIGHT = 120;
    const found = new Set<string>();
    const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { currentNode: text } = texts;
      const owner = text.parentElement;
      const content = text.textContent ?? '';
      // A Chinese word may go on in the next line.
      const words = owner?.closest('[class*="quickActionText"]')
        ? /[^\s\p{Script=Han}]+/gu
        : /[-+]?\d[\d,]*\.\d+/g;
      const isSeen = owner?.checkVisibility({ visibilityProperty: true, contentVisibilityAuto: true });
      if (!isSeen || owner?.closest('.sr-only')) continue;

      for (const { index, 0: word } of content.matchAll(words)) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        const place = range.getBoundingClientRect();
        if (place.top < BAR_HEIGHT || place.bottom > innerHeight - BAR_HEIGHT) {
          owner?.scrollIntoView({ behavior: 'instant', block: 'center' });
          // A card must show its text by itself.
          for (let box = owner; box; box = box.parentElement) box.scrollLeft = 0;
        }
        const { left, right, top, height } = range.getBoundingClientRect();
        const isWhole = [left + 2, right - 2].every((x) =>
          owner?.contains(document.elementFromPoint(x, top + height / 2)),
        );
        if (!isWhole || range.getClientRects().length > 1) found.add(content.trim());
      }
    }
    return [...found];
  });
  expect.soft(faults, 'cut, covered or broken').toEqual([]);
}
