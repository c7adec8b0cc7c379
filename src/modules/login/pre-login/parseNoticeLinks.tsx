import type { ReactNode } from 'react';
import { OutsideLink } from '@/design-system/link/OutsideLink';
import styles from './ImportantNotice.module.css';

/** "$$our contacts##https://…##": a label, which may be missing, and an address. */
const LINK = /\$\$(.*?)\s*##(\S+?)(?:##)?(?=\s|$)/g;

/** Draws the links that a notice's text is marked up with. An address that may not be opened leaves its label only. */
export function parseNoticeLinks(text: string): ReactNode[] {
  const parts: ReactNode[] = [];
  let end = 0;
  for (const match of text.matchAll(LINK)) {
    const [markup, label = '', address = ''] = match;
    if (match.index > end) parts.push(text.slice(end, match.index));
    end = match.index + markup.length;

    parts.push(
      <OutsideLink key={match.index} className={styles.noticeLink} address={address}>
        {label.trim() || address}
      </OutsideLink>,
    );
  }
  const rest = text.slice(end).replaceAll('##', '').trimEnd();
  if (rest) parts.push(rest);
  return parts;
}
