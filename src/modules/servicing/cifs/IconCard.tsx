/*
 * Draws one list item with a title, a line of content and a button showing only an icon, so it
 * belongs inside a list and needs iconLabel to name that button.
 */
import type { ReactNode } from 'react';
import styles from './IconCard.module.css';

interface IconCardProps {
  title: string;
  /**
   * No badge is drawn for an empty string, which buildCifRows gives when no centre is known.
   */
  titleBadge?: string;
  content: ReactNode;
  icon: ReactNode;
  /** The name of the icon's button. */
  iconLabel: string;
  onIconClick: () => void;
}

export function IconCard({ title, titleBadge, content, icon, iconLabel, onIconClick }: IconCardProps) {
  return (
    <li className={styles.card}>
      <div className={styles.textGroup}>
        <div className={styles.titleRow}>
          {title}
          {titleBadge && <span className={styles.titleBadge}>{titleBadge}</span>}
        </div>
        <div className={styles.secondaryRow}>{content}</div>
      </div>
      <button type="button" className={styles.iconWrapper} aria-label={iconLabel} onClick={onIconClick}>
        {icon}
      </button>
    </li>
  );
}
