/*
 * Shows a row of tab buttons and, under it, the content of the one active item. The active key is
 * state of this component: presses, navigation keys and a changed `activeKey` prop all write to
 * it, and the header and the panel are both derived from it on each render. A press reports to
 * `onTabClick` and then `onChange`, the keyboard to `onChange` alone, and a change of the prop to
 * neither. While loading, placeholders replace the tabs and `loadingContent` replaces the panel's
 * content.
 */
import {
  type ComponentProps,
  type CSSProperties,
  type KeyboardEvent,
  type ReactNode,
  type UIEventHandler,
  useRef,
  useState,
} from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { createKeyboardNavigationHandler } from '../keyboard/createKeyboardNavigationHandler';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './Tab.module.css';
import { TabHeaderSkeleton } from './TabHeaderSkeleton';

export interface TabItem {
  /**
   * Must be unique among the items: it finds the active one and builds the ids that tie a header
   * to its panel.
   */
  key: string;
  label?: ReactNode;
  children?: ReactNode;
  /** Takes the item's header away; its place in the numbering stays. */
  hide?: boolean;
  role?: string;
  suffixIcon?: ReactNode;
}

export interface TabProps extends Omit<ComponentProps<'div'>, 'onChange' | 'onScroll'> {
  tabItems: readonly TabItem[];
  /** Followed whenever it changes; in between the client's choice holds. */
  activeKey?: string;
  hideTabHeader?: boolean;
  /** A header was pressed. */
  onTabClick?: (item: TabItem) => void;
  /** The client made another item the active one. */
  onChange?: (item: TabItem) => void;
  /** The panel scrolled. */
  onScroll?: UIEventHandler<HTMLDivElement>;
  prefixText?: ReactNode;
  withUnderline?: boolean;
  activeTextColor?: string;
  activeUnderlineColor?: string;
  isLoading?: boolean;
  loadingContent?: ReactNode;
  /** Has no effect of its own: tabs answer the keyboard in any case. */
  enableKeyboardNavigation?: boolean;
}

/**
 * The up and down arrows are left out, so they keep their usual effect on the page.
 */
const MOVE_KEYS = ['ArrowLeft', 'ArrowRight', 'Home', 'End'];
const ACTIVE_COLOR = '#206cc2';

/** A row of tabs and the panel of the active one; the other panels are not mounted. */
export function Tab({
  tabItems,
  activeKey,
  hideTabHeader = false,
  onTabClick,
  onChange,
  onScroll,
  prefixText,
  withUnderline = false,
  activeTextColor = ACTIVE_COLOR,
  activeUnderlineColor = ACTIVE_COLOR,
  isLoading = false,
  loadingContent,
  role = 'tablist',
  'aria-label': ariaLabel = 'Tab Navigation',
  enableKeyboardNavigation: _enableKeyboardNavigation,
  onKeyDown,
  className,
  ...others
}: TabProps) {
  const rowRef = useRef<HTMLDivElement>(null);
  const [followedKey, setFollowedKey] = useState(activeKey);
  const [currentKey, setCurrentKey] = useState(activeKey);
  // Compares with the prop last followed, not with the current key. If the owner keeps passing
  // "one" after the client chose "two", nothing differs and "two" stays. Setting state during the
  // render makes React render again at once, before the old panel could be painted for a new key.
  if (activeKey !== followedKey) {
    setFollowedKey(activeKey);
    setCurrentKey(activeKey);
  }

  const shownItems = tabItems.filter((item) => !item.hide);
  // Looks through all items, so a hidden one can be active: its panel shows although no header is
  // selected.
  const activeItem = tabItems.find((item) => item.key === currentKey);

  // Also runs for the tab that is already active, so `onChange` can report the same item twice.
  const choose = (item: TabItem) => {
    setCurrentKey(item.key);
    onTabClick?.(item);
    onChange?.(item);
  };

  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    // The caller's handler goes first and can hold back the navigation with `preventDefault`.
    onKeyDown?.(event);
    if (event.defaultPrevented) return;
    // The row's children are the headers in the order of `shownItems`, which lets an index pair
    // each item with its element. Anything else placed in that row would shift the pairs; the
    // prefix therefore sits outside it.
    const headers = [...(rowRef.current?.children ?? [])] as HTMLElement[];
    createKeyboardNavigationHandler(
      shownItems.map((item, index) => ({ item, element: headers[index] })),
      shownItems.findIndex((item) => item.key === currentKey),
      { wrap: true, enabledKeys: MOVE_KEYS },
      {
        // Moving the focus also activates the tab, so the panel follows the arrow keys without a
        // press.
        onFocusChange: ({ item, element }) => {
          element?.focus();
          setCurrentKey(item.key);
          onChange?.(item);
        },
      },
    )(event);
  };

  // Only the active header is a stop for the Tab key; the others are reached with the navigation
  // keys. The number in `data-tab-key` counts hidden items too, so it does not shift when one is
  // hidden.
  const drawHeader = (item: TabItem) => {
    const isActive = item.key === currentKey;
    const name = readText(item.label);
    return (
      // biome-ignore lint/a11y/useAriaPropsSupportedByRole: a tab, unless the item says otherwise
      <button
        key={item.key}
        type="button"
        id={`tab-${item.key}`}
        data-tab-key={tabItems.indexOf(item)}
        data-analytics-id={`tab_${generateAnalyticsDataId(name)}`}
        data-analytics-check="yes"
        className={joinClasses(
          styles.tabTitle,
          isActive && (withUnderline ? styles.tabActiveUnderline : styles.tabActive),
        )}
        style={{ color: isActive ? activeTextColor : undefined }}
        role={item.role ?? 'tab'}
        aria-label={name || 'Tab'}
        aria-selected={isActive}
        aria-controls={`tabpanel-${item.key}`}
        tabIndex={isActive ? 0 : -1}
        onClick={() => choose(item)}
      >
        <span
          className={joinClasses(styles.tabLabel, isActive && withUnderline && styles.tabActiveLabel)}
          style={{ '--active-underline-color': activeUnderlineColor } as CSSProperties}
        >
          {item.label}
        </span>
        {item.suffixIcon && <span className={styles.tabSuffixIcon}>{item.suffixIcon}</span>}
      </button>
    );
  };

  // The caller's remaining props are spread after `tabIndex`, which they may replace, but before
  // the class, role, label and key handler, which they may not.
  const header = isLoading ? (
    <TabHeaderSkeleton />
  ) : (
    // biome-ignore lint/a11y/noStaticElementInteractions: a tablist, unless the caller says otherwise
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: likewise
    <div
      tabIndex={0}
      {...others}
      className={joinClasses(styles.tabContainerWrapper, className)}
      role={role}
      aria-label={ariaLabel}
      onKeyDown={handleKeyDown}
    >
      {prefixText && <div className={styles.tabHeaderLeft}>{prefixText}</div>}
      <div ref={rowRef} className={styles.tabTitleWrapper}>
        {shownItems.map(drawHeader)}
      </div>
    </div>
  );

  // Without drawn headers there is no element for `aria-labelledby` to point to, so the panel
  // takes its name from the text of the label instead.
  const hasHeader = !hideTabHeader && !isLoading;
  return (
    <div className={styles.tabWrapper}>
      {!hideTabHeader && header}
      <div
        id={activeItem && `tabpanel-${activeItem.key}`}
        className={joinClasses(styles.tabContent, hideTabHeader && styles.otherPadding)}
        role="tabpanel"
        aria-labelledby={activeItem && hasHeader ? `tab-${activeItem.key}` : undefined}
        aria-label={hasHeader ? undefined : readText(activeItem?.label) || undefined}
        // A panel that scrolls takes the focus, so that the arrow keys can move it.
        tabIndex={onScroll && 0}
        onScroll={onScroll}
      >
        {isLoading ? loadingContent : activeItem?.children}
      </div>
    </div>
  );
}
