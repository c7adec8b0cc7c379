/*
 * Draws a box with an optional icon beside an optional title and content, and marks the box for
 * analytics with an id made from the title. A missing part leaves no empty wrapper behind.
 */
import type { ComponentProps, ReactNode } from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { joinClasses } from '../styles/joinClasses';
import styles from './SimpleCard.module.css';

export interface SimpleCardProps extends Omit<ComponentProps<'div'>, 'content' | 'title'> {
  title?: string;
  content?: ReactNode;
  icon?: ReactNode;
  variant?: string;
}

/** A bordered note: icon, title and a few words. */
export function SimpleCard({
  title,
  content,
  icon,
  variant = 'light',
  className,
  ...others
}: SimpleCardProps) {
  // `others` is spread last, so a caller's `data-analytics-id` replaces the derived one;
  // `className` is taken out before, so it is joined to the card's classes.
  return (
    <div
      className={joinClasses(styles.borderedBox, styles.row, styles[variant], className)}
      data-analytics-id={`simpleCardTitle_${generateAnalyticsDataId(title)}`}
      data-analytics-check="yes"
      {...others}
    >
      {icon && <div className={styles.colIcon}>{icon}</div>}
      <div className={styles.colExpanded}>
        {title && (
          // Analytics names a press on the card by this text.
          <div className={styles.title} data-analytics-text={title}>
            {title}
          </div>
        )}
        {content && <div className={styles.content}>{content}</div>}
      </div>
    </div>
  );
}
