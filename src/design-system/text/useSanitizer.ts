import { useEffect, useReducer } from 'react';

export type Sanitize = (html: string) => string;

let sanitize: Sanitize | undefined;

async function fetchSanitizer(): Promise<void> {
  sanitize = (await import('./sanitizeHtml')).sanitizeHtml;
}

const keep: Sanitize = (text) => text;

export const hasMarkup = (text: string) => /[<&]/.test(text);

/**
 * What makes this text safe to put into the page as markup; undefined until that is there. Few texts carry markup, and
 * what sanitises them is large: it is fetched for the first one.
 */
export function useSanitizer(text: string): Sanitize | undefined {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const found = hasMarkup(text) ? sanitize : keep;
  useEffect(() => {
    if (!found) fetchSanitizer().then(redraw, () => undefined);
  }, [found]);
  return found;
}
