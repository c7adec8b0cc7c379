import type { Ruler } from '../../core/Ruler';

export const FEWEST_LINES = 3;
const MOST_LINES = 5;

export interface ClampedDescription {
  lineCount: number;
  html: string;
}

/** Parsing runs nothing of the markup. */
const parse = (html: string) => new DOMParser().parseFromString(html, 'text/html').body;

/** The markup up to so many characters of its text, and "..."; what stands open there is closed. */
function cutAfter(html: string, length: number): string {
  const body = parse(html);
  const texts = body.ownerDocument.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  let left = length;
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const characters = [...(node.textContent ?? '')];
    if (characters.length >= left) {
      node.textContent = `${characters.slice(0, left).join('')}...`;
      const rest = body.ownerDocument.createRange();
      rest.selectNodeContents(body);
      rest.setStartAfter(node);
      rest.deleteContents();
      break;
    }
    left -= characters.length;
  }
  return body.innerHTML;
}

/** The longest beginning that fits; the whole when none does. */
function cutToFit(html: string, fits: (html: string) => boolean): string {
  let best = html;
  let [shortest, longest] = [1, [...(parse(html).textContent ?? '')].length - 1];
  while (shortest <= longest) {
    const length = Math.ceil((shortest + longest) / 2);
    const candidate = cutAfter(html, length);
    if (fits(candidate)) [best, shortest] = [candidate, length + 1];
    else longest = length - 1;
  }
  return best;
}

/** How many lines a card gives to its description, three to five, and what of the description they hold. */
export function clampDescription(html: string, { lineHeight, measure }: Ruler): ClampedDescription {
  const needed = lineHeight ? Math.round(measure(html) / lineHeight) : 0;
  if (needed <= MOST_LINES) return { lineCount: Math.max(needed, FEWEST_LINES), html };
  const fits = (candidate: string) => Math.ceil(measure(candidate)) <= Math.ceil(lineHeight * MOST_LINES);
  return { lineCount: MOST_LINES, html: cutToFit(html, fits) };
}
