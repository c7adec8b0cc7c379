/*
 * Lays quick actions out as a list of small buttons and hands the click handler, size and
 * analytics place on to each of them unchanged.
 */
import { joinClasses } from '@/design-system/styles/joinClasses';
import type { QuickActionHandler, QuickActionItem, QuickActionPlace } from '../model/QuickActionItem';
import styles from './QuickActionRow.module.css';
import { QuickActionRowItem } from './QuickActionRowItem';

interface QuickActionRowProps {
  actionList: readonly QuickActionItem[];
  clickQuickAction: QuickActionHandler;
  size?: 'medium' | undefined;
  align?: 'left' | 'right' | undefined;
  analyticsInfo?: QuickActionPlace | undefined;
}

/** Quick actions side by side, to be scrolled. */
export function QuickActionRow({ actionList, align, ...shared }: QuickActionRowProps) {
  // Titles serve as keys, so two actions in one row must not share one. Without align no alignment
  // class is added.
  return (
    <ul className={joinClasses(styles.row, align && styles[align])}>
      {actionList.map((item, index) => (
        <li key={item.title}>
          <QuickActionRowItem item={item} index={index} {...shared} />
        </li>
      ))}
    </ul>
  );
}
