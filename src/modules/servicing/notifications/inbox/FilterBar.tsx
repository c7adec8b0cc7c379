/*
 * Draws a button for each inbox topic, with a bar that marks the active one. A press only reports
 * the key; the choice comes back from the caller as activeKey.
 */
import type { InboxNotification } from '@/modules/shared/notifications/InboxNotification';
import { useListTexts } from '../list/useListTexts';
import { inboxFilterTabs, withUnreadCounts } from '../topics';
import styles from './FilterBar.module.css';

interface FilterBarProps {
  activeKey: string;
  notificationList: readonly InboxNotification[];
  onChange: (key: string) => void;
}

export function FilterBar({ activeKey, notificationList, onChange }: FilterBarProps) {
  const t = useListTexts();
  const tabs = withUnreadCounts(
    inboxFilterTabs.map(({ key, labelKey }) => ({ key, label: t(labelKey) })),
    notificationList,
  );
  // It is -1 for a topic without a tab, and the bar is then left out. The shift is a percentage of
  // the bar's own width: with four tabs the third has place 2, a width of 25% and a shift of 200%.
  const activePlace = tabs.findIndex(({ key }) => key === activeKey);

  return (
    <div className={styles.bar}>
      {activePlace >= 0 && (
        <span
          className={styles.activeBar}
          style={{ width: `${100 / tabs.length}%`, transform: `translateX(${activePlace * 100}%)` }}
        />
      )}
      {tabs.map(({ key, label }) => (
        <button
          key={key}
          type="button"
          className={styles.item}
          aria-pressed={key === activeKey}
          onClick={() => onChange(key)}
        >
          {label}
        </button>
      ))}
    </div>
  );
}
