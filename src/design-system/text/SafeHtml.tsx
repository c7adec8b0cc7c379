import { type ComponentProps, type MouseEvent, useEffect, useReducer } from 'react';
import { useBrowser } from '@/services/bridge/useBrowser';

interface SafeHtmlProps extends Omit<ComponentProps<'div'>, 'children'> {
  html: string;
}

let sanitize: ((html: string) => string) | undefined;

async function fetchSanitizer(): Promise<void> {
  const { default: DOMPurify } = await import('dompurify');
  sanitize = (html) => DOMPurify.sanitize(html);
}

const hasMarkup = (text: string) => /[<&]/.test(text);

/**
 * A text that may carry markup, which is sanitised. Few texts do, and what sanitises them is large: it is fetched for
 * the first one, whose bare words stand there until then. Its links open in a window of their own.
 */
export function SafeHtml({ html, onClick, ...rest }: SafeHtmlProps) {
  const { open } = useBrowser();
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (hasMarkup(html) && !sanitize) fetchSanitizer().then(redraw, () => undefined);
  }, [html]);

  const openLink = (event: MouseEvent<HTMLDivElement>) => {
    onClick?.(event);
    const link = event.target instanceof Element && event.target.closest('a');
    if (event.defaultPrevented || !link) return;
    event.preventDefault();
    open(link.getAttribute('href') ?? '');
  };
  const others = { ...rest, onClick: hasMarkup(html) ? openLink : onClick };

  if (!hasMarkup(html)) return <div {...others}>{html}</div>;
  // biome-ignore lint/security/noDangerouslySetInnerHtml: sanitised
  if (sanitize) return <div {...others} dangerouslySetInnerHTML={{ __html: sanitize(html) }} />;
  return <div {...others}>{readWords(html)}</div>;
}

/** Parsing runs nothing of the text. */
function readWords(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  return body.textContent ?? '';
}
