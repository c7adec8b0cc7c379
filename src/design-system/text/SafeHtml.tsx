import { createElement, type HTMLAttributes, type MouseEvent, type Ref, useMemo } from 'react';
import { useBrowser } from '@/services/bridge/useBrowser';
import { joinClasses } from '../styles/joinClasses';
import styles from './SafeHtml.module.css';
import { hasMarkup, useSanitizer } from './useSanitizer';

interface SafeHtmlProps extends Omit<HTMLAttributes<HTMLElement>, 'children'> {
  /** Without a text nothing is drawn. */
  html: string | null | undefined;
  tag?: keyof HTMLElementTagNameMap;
  ref?: Ref<HTMLElement>;
}

/** What may be wider than a phone. Other texts stay without a box of their own, so that their lines can be counted. */
const WIDE = /<(?:table|pre)\b|\bwidth:\s*[\d.]+p[tx]|nowrap/i;

/**
 * A text that may carry markup, which is sanitised; its bare words stand there until the sanitiser has arrived. Its
 * links open in a window of their own. It stands in lines of its own, whatever its tag.
 */
export function SafeHtml({ html, tag = 'div', onClick, className, ...others }: SafeHtmlProps) {
  const { open } = useBrowser();
  const text = typeof html === 'string' ? html : '';
  const sanitize = useSanitizer(text);
  const markup = useMemo(() => sanitize && { __html: sanitize(text) }, [sanitize, text]);
  if (typeof html !== 'string') return null;
  if (!hasMarkup(html)) return createElement(tag, { ...others, className, onClick }, html);

  const openLink = (event: MouseEvent<HTMLElement>) => {
    onClick?.(event);
    const link = event.target instanceof Element && event.target.closest('a');
    if (event.defaultPrevented || !link) return;
    event.preventDefault();
    open(link.getAttribute('href') ?? '');
  };
  const rest = { ...others, className: joinClasses(styles.markup, className), onClick: openLink };
  if (!markup) return createElement(tag, rest, readWords(html));
  if (WIDE.test(markup.__html)) {
    // biome-ignore lint/security/noDangerouslySetInnerHtml: sanitised
    return createElement(tag, rest, <span className={styles.wide} dangerouslySetInnerHTML={markup} />);
  }
  return createElement(tag, { ...rest, dangerouslySetInnerHTML: markup });
}

/** Parsing runs nothing of the text. */
export function readWords(html: string): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  return body.textContent ?? '';
}
