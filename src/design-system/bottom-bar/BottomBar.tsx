/*
 * Draws a row of tabs with a highlight behind the active one. One index drives everything: it is
 * kept by `useActiveIndex`, clamped on each render, and picks the highlight's classes, the current
 * tab and its height. Clicks and the activating keys meet in `choose`, which moves the index and
 * tells the caller, while arrow keys move the index alone.
 */
import type { KeyboardEventHandler } from 'react';
import { MenuIconHomeActive } from '@/icons/MenuIconHomeActive';
import { MenuLineCurve } from '@/icons/MenuLineCurve';
import { useKeyboardNavigation } from '../keyboard/useKeyboardNavigation';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import type { BarItem } from '../top-bar/BarItem';
import { useActiveIndex } from '../top-bar/useActiveIndex';
import styles from './BottomBar.module.css';

export interface BottomBarProps<Item extends BarItem = BarItem> {
  /** Two to five tabs. */
  barItems?: readonly Item[];
  /** Clamped into the list. */
  defaultActiveIndex?: number;
  /** Whether the caller moves the active tab by itself, through `defaultActiveIndex`. */
  disableClickActiveIndex?: boolean;
  ariaLabel?: string;
  /**
   * Runs for a click or an activating key, after the index was set; arrow keys do not call it.
   */
  onMenuClick?: (item: Item, index: number) => void;
  /** Arrow keys move the active tab; Enter or Space then chooses it. */
  enableKeyboardNavigation?: boolean;
  /**
   * Passed through the keyboard hook, whose handler sits on each tab's button, not on the `nav`.
   */
  onKeyDown?: KeyboardEventHandler<HTMLElement>;
}

/** The tab bar at the bottom of the phone's pages. The first tab is home. */
export function BottomBar<Item extends BarItem = BarItem>({
  barItems = [],
  defaultActiveIndex = 0,
  disableClickActiveIndex = false,
  ariaLabel = 'Bottom navigation bar',
  onMenuClick,
  enableKeyboardNavigation = false,
  onKeyDown,
}: BottomBarProps<Item>) {
  const count = barItems.length;
  const [chosenIndex, setActiveIndex] = useActiveIndex(defaultActiveIndex);
  // Clamped while rendering, so a list that shrinks is covered too. With four tabs 7 becomes 3 and
  // -1 becomes 0; an empty list gives min(x, -1), then 0, which points at no item.
  const activeIndex = Math.max(0, Math.min(chosenIndex, count - 1));

  const choose = (index: number) => {
    const item = barItems[index];
    // Index 0 of an empty list has no item, so nothing is set or reported.
    if (!item) return;
    // With `disableClickActiveIndex` the highlight waits for a new `defaultActiveIndex`, but the
    // caller still hears of the choice.
    if (!disableClickActiveIndex) setActiveIndex(index);
    onMenuClick?.(item, index);
  };

  // The hook gets one blank object for each tab: the callbacks here use only the index and look
  // the tab up themselves.
  const { handleKeyDown } = useKeyboardNavigation({
    items: barItems.map(() => ({})),
    currentIndex: activeIndex,
    wrap: true,
    enabledKeys: ['ArrowLeft', 'ArrowRight', 'Enter', ' '],
    enableKeyboardNavigation,
    originalOnKeyDown: onKeyDown,
    onFocusChange: (_item, index) => setActiveIndex(index),
    onActivate: (_item, index) => choose(index),
  });

  const activeOffset = barItems[activeIndex]?.offset;
  // The style sheet needs a class for each pair of count and place: the third of four tabs asks
  // for `activeBgOffset4-2`. Shadow and icon background share these classes, so they stay aligned.
  const highlightClasses = joinClasses(
    styles.activeBg,
    styles[`activeBgOffset${count}-${activeIndex}`],
    activeOffset ? styles[`customOffset${activeOffset}`] : undefined,
  );

  return (
    <nav className={styles.bottomBarWrapper} aria-label={ariaLabel}>
      <div className={joinClasses(highlightClasses, styles.activeBgShadow)} />
      <div className={styles.line}>
        <MenuLineCurve className={styles.menuLineCurve} aria-hidden />
      </div>
      <div className={joinClasses(highlightClasses, styles.activeIconBg)} />
      <div className={joinClasses(styles.menuItems, styles[`bottomBarMargin-${count}-items`])}>
        {barItems.map((item, index) => {
          // Compared with the clamped index, so a list with tabs has exactly one current. Only the
          // first tab swaps its own icon for the filled home icon when active.
          const isActive = index === activeIndex;
          return (
            <div
              // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
              key={index}
              className={joinClasses(
                styles.menuItem,
                item.offset !== undefined && styles[`customOffset${item.offset}`],
                isActive && styles.menuItemActive,
              )}
            >
              <button
                type="button"
                aria-label={`Navigate to ${readText(item.title)}`}
                aria-current={isActive ? 'page' : undefined}
                data-analytics-id={`bottomBarItem_${index}`}
                data-analytics-check="yes"
                style={{ height: `var(--bottom-bar-${isActive ? 'total-' : ''}height)` }}
                onClick={() => choose(index)}
                onKeyDown={handleKeyDown}
              >
                <span className={styles.menuIcon}>
                  {isActive && index === 0 ? (
                    <MenuIconHomeActive width={30} height={30} aria-hidden />
                  ) : (
                    item.icon
                  )}
                </span>
                <span className={styles.menuTitle}>
                  <span className={styles.text}>{item.title}</span>
                </span>
              </button>
            </div>
          );
        })}
      </div>
      <div className={styles.safeAreaCover} />
    </nav>
  );
}
