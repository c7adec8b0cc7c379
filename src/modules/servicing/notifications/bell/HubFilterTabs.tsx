/*
 * Renders the filter chips in a row and scrolls it sideways to centre the active one. A click on a
 * disabled item goes to onDisabledClick, so the caller can explain the refusal.
 */
import { useEffect, useRef } from 'react';
import styles from './HubFilterTabs.module.css';
import { NotificationChipButton } from './NotificationChipButton';

interface HubFilterTab {
  key: string;
  label: string;
  disabled?: boolean;
}

interface HubFilterTabsProps {
  items: readonly HubFilterTab[];
  activeKey: string;
  onChange: (item: HubFilterTab) => void;
  onDisabledClick: (item: HubFilterTab) => void;
}

export function HubFilterTabs({ items, activeKey, onChange, onDisabledClick }: HubFilterTabsProps) {
  const row = useRef<HTMLDivElement>(null);
  const activePlace = items.findIndex(({ key }) => key === activeKey);

  useEffect(() => {
    // Finds the chip by its place, so each item must render exactly one direct child. Without an
    // active item the place is -1 and nothing scrolls.
    const chip = row.current?.children[activePlace];
    if (!row.current || !(chip instanceof HTMLElement)) return;
    // A chip at 300 that is 80 wide, in a row of 200, gives 300 + (80 - 200) / 2 = 240. The
    // browser limits values beyond either end.
    row.current.scrollLeft = chip.offsetLeft + (chip.offsetWidth - row.current.clientWidth) / 2;
  }, [activePlace]);

  return (
    <div ref={row} className={styles.row}>
      {items.map((item) => (
        <NotificationChipButton
          key={item.key}
          active={item.key === activeKey}
          disabled={item.disabled}
          onClick={() => (item.disabled ? onDisabledClick(item) : onChange(item))}
        >
          {item.label}
        </NotificationChipButton>
      ))}
    </div>
  );
}
