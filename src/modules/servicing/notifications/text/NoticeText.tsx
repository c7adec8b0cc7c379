import { type MouseEvent, useEffect, useMemo, useState } from 'react';
import { joinClasses } from '@/design-system/styles/joinClasses';
import boxStyles from '@/design-system/text/SafeHtml.module.css';
import styles from './NoticeText.module.css';
import type { sanitizeNotice } from './noticeSanitizer';
import { htmlToPlainText } from './notificationBody';
import { useNotificationLink } from './useNotificationLink';

interface NoticeTextProps {
  html: string;
  /** A service letter, which may not bring styles of its own. */
  isLetter?: boolean;
  className?: string;
}

let fetched: typeof sanitizeNotice | undefined;

/** A page calls it while its notice loads, so that the text appears in its final form. */
export async function fetchNoticeSanitizer(): Promise<void> {
  fetched = await import('./noticeSanitizer').then(
    (module) => module.sanitizeNotice,
    () => undefined,
  );
}

/** The text of a notice, sanitised. Its bare words stand there as long as the sanitiser has not arrived. */
export function NoticeText({ html, isLetter = false, className }: NoticeTextProps) {
  const openLink = useNotificationLink();
  const [sanitize, setSanitize] = useState(() => fetched);
  useEffect(() => {
    if (!sanitize) void fetchNoticeSanitizer().then(() => setSanitize(() => fetched));
  }, [sanitize]);
  const markup = useMemo(() => sanitize && { __html: sanitize(html, isLetter) }, [sanitize, html, isLetter]);

  const handleClick = (event: MouseEvent) => {
    const address = event.target instanceof Element && event.target.closest('[href]')?.getAttribute('href');
    if (isLetter && typeof address !== 'string') return;
    event.preventDefault();
    event.stopPropagation();
    if (address) openLink(address);
  };

  const classes = joinClasses(boxStyles.wide, styles.text, className);
  if (!markup) return <div className={classes}>{htmlToPlainText(html)}</div>;
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears the clicks of its links
    // biome-ignore lint/a11y/useKeyWithClickEvents: Enter on a link is a click
    // biome-ignore lint/security/noDangerouslySetInnerHtml: sanitised
    <div className={classes} onClick={handleClick} dangerouslySetInnerHTML={markup} />
  );
}
