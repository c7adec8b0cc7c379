/*
 * Draws one button per record and hands the pressed record itself back to the caller. Each title
 * is used twice: as a node for display, and as plain text from `readText` for the React key and
 * the analytics id.
 */
import type { ComponentProps, ReactNode } from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './SubNavigationActionCard.module.css';

export interface SubNavigationAction {
  title: ReactNode;
  icon?: ReactNode;
  /**
   * Adds the word "New" inside the button, so it becomes part of the button's accessible name.
   */
  isNew?: boolean;
}

export interface SubNavigationActionCardProps<Action extends SubNavigationAction>
  extends ComponentProps<'div'> {
  /** The chips; whatever else a record holds comes back with `onItemClick`. */
  actions: readonly Action[];
  onItemClick?: (action: Action) => void;
}

/** One row of small chips that lead on. */
export function SubNavigationActionCard<Action extends SubNavigationAction>({
  actions,
  onItemClick,
  className,
  ...others
}: SubNavigationActionCardProps<Action>) {
  // Without records not even the outer element is drawn, so `others` and `className` have no
  // effect then.
  if (actions.length === 0) return null;
  return (
    <div className={joinClasses(styles.subNavigationActionCard, className)} {...others}>
      {actions.map((action, index) => {
        const title = readText(action.title);
        // The index keeps keys apart when titles repeat: two chips called "Funds" at places 0 and
        // 1 get "Funds-0" and "Funds-1".
        return (
          <button
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
            key={`${title}-${index}`}
            type="button"
            className={styles.subNavigationActionItem}
            data-analytics-id={`subNav_${generateAnalyticsDataId(title)}`}
            data-analytics-check="yes"
            onClick={() => onItemClick?.(action)}
          >
            {action.icon && (
              <span className={styles.icon} aria-hidden="true">
                {action.icon}
              </span>
            )}
            <span className={styles.text}>{action.title}</span>
            {action.isNew && (
              <span className={styles.newLabel}>
                <span className={styles.newText}>New</span>
              </span>
            )}
          </button>
        );
      })}
    </div>
  );
}
