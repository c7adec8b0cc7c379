import type { Sanitize } from '@/design-system/text/useSanitizer';

/** Tells how high markup would stand, in pixels. */
export interface Ruler {
  /** Not a number where the box has no line height of its own. */
  lineHeight: number;
  measure: (html: string) => number;
}

/** Lends a ruler made of an invisible box as wide as the text, and leaves that box empty. */
export function withRuler<Result>(
  box: HTMLElement,
  sanitize: Sanitize,
  work: (ruler: Ruler) => Result,
): Result {
  const result = work({
    lineHeight: Number.parseFloat(getComputedStyle(box).lineHeight),
    measure: (html) => {
      box.innerHTML = sanitize(html);
      return box.scrollHeight;
    },
  });
  box.replaceChildren();
  return result;
}
