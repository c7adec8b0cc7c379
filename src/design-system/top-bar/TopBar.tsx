/*
 * Lays out the top bar from its mode and the window width. On a phone it shows a heading, on a
 * desktop root page the tab menu, and on an inner page a back button at either width. The active
 * index comes from the caller or from a click, and feeds the heading, the menu's highlight and the
 * chat bubble. Visibility and callbacks arrive as props, so apart from that index the bar keeps no
 * state of its own here.
 */
import type { ReactNode } from 'react';
import { ArrowLeft } from '@/icons/ArrowLeft';
import { Power } from '@/icons/Power';
import { useIsDesktop } from '../responsive/useIsDesktop';
import { joinClasses } from '../styles/joinClasses';
import { BackLabelMotion } from './BackLabelMotion';
import type { BarItem } from './BarItem';
import { Bell } from './Bell';
import { Chat } from './Chat';
import styles from './TopBar.module.css';
import { useActiveIndex } from './useActiveIndex';

export interface TopBarProps<Item extends BarItem = BarItem> {
  /** "L1" on a tab's root, "L2" on an inner page, which has a way back. */
  mode?: 'L1' | 'L2';
  /** "black": dark icons on white; "white": white icons on whatever lies behind the bar. */
  topBarTheme?: 'black' | 'white';
  /** Stands in the page title's place when not empty. */
  greetingMsg?: ReactNode;
  /**
   * Shown next to the arrow and also joined to the button's accessible name, as in "Back button -
   * Statements".
   */
  backLabel?: string;
  onBack?: () => void;
  /**
   * When this and `showChat` are both false, the group around the two icons is left out as well.
   */
  showBell?: boolean;
  showBellDot?: boolean;
  onBell?: () => void;
  showChat?: boolean;
  showChatDot?: boolean;
  chatBubbleText?: string;
  onChat?: () => void;
  /**
   * Counts on a root page alone; an inner page has no log-out button whatever the value.
   */
  showLogout?: boolean;
  onLogout?: () => void;
  variant?: 'default' | 'frosted-glass';
  /**
   * A tab is known by its place in this list, which serves as React key and as active index.
   */
  barItems?: readonly Item[];
  /**
   * An index outside `barItems` is allowed: no tab is highlighted and no page title appears.
   */
  defaultActiveIndex?: number;
  /** Whether the caller moves the active tab by itself, through `defaultActiveIndex`. */
  disableClickActiveIndex?: boolean;
  /**
   * Called on each menu click, even when `disableClickActiveIndex` keeps the highlight where it
   * is.
   */
  onMenuClick?: (item: Item, index: number) => void;
  ariaLabelForBack?: string;
  ariaLabelForBell?: string;
}

/** The fixed bar at the top of a page. */
export function TopBar<Item extends BarItem = BarItem>({
  mode = 'L1',
  topBarTheme = 'black',
  greetingMsg = '',
  backLabel = 'Back',
  onBack,
  showBell = true,
  showBellDot = false,
  onBell,
  showChat = true,
  showChatDot = false,
  chatBubbleText = 'New Messages!',
  onChat,
  showLogout = true,
  onLogout,
  variant = 'default',
  barItems = [],
  defaultActiveIndex = 0,
  disableClickActiveIndex = false,
  onMenuClick,
  ariaLabelForBack = 'Back button',
  ariaLabelForBell = 'Bell button',
}: TopBarProps<Item>) {
  const isDesktop = useIsDesktop();
  // This live index, not the prop, is what `Chat` receives, so a tab chosen by a click also brings
  // its bubble back while the dot is on.
  const [activeIndex, setActiveIndex] = useActiveIndex(defaultActiveIndex);
  const isRoot = mode === 'L1';
  const isFrosted = variant === 'frosted-glass';
  // Shared by the bell and chat group and the log-out button, so both follow the same theme and
  // glass look.
  const groupClasses = joinClasses(
    styles[`iconGroup_${topBarTheme}`],
    isFrosted && styles.iconGroup_frostedGlass,
  );

  return (
    <header
      className={joinClasses(
        styles.topBar,
        styles[`topBar_${topBarTheme}`],
        !isRoot && styles.topBarL2,
        isFrosted && styles.topBar_frostedGlass,
      )}
    >
      <div className={styles.actionContainer}>
        <div className={styles.barContainer}>
          {!isDesktop && <Heading greeting={greetingMsg} pageTitle={barItems[activeIndex]?.pageTitle} />}
          {!isRoot && (
            <button
              type="button"
              className={styles.onBackButton}
              aria-label={`${ariaLabelForBack} - ${backLabel}`}
              onClick={() => onBack?.()}
            >
              <ArrowLeft width={24} height={24} color="var(--zv-black-main)" aria-hidden />
              <BackLabelMotion backLabel={backLabel} />
            </button>
          )}
          {isRoot && isDesktop && (
            <nav className={styles.menuBar}>
              {barItems.map((item, index) => (
                <button
                  // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
                  key={index}
                  type="button"
                  className={joinClasses(styles.menuItem, index === activeIndex && styles.activeMenuItem)}
                  aria-current={index === activeIndex ? 'page' : undefined}
                  onClick={() => {
                    // The new index takes effect with the next render; `onMenuClick` therefore
                    // gets the clicked index as an argument.
                    if (!disableClickActiveIndex) setActiveIndex(index);
                    onMenuClick?.(item, index);
                  }}
                >
                  {item.title}
                </button>
              ))}
            </nav>
          )}
          <div className={styles.flexGrow} />
          {(showBell || showChat) && (
            <div className={joinClasses(styles.iconGroup, groupClasses)}>
              <Bell {...{ ariaLabelForBell, topBarTheme, showBell, showBellDot, onBell }} />
              <Chat
                {...{ showChat, showChatDot, chatBubbleText, onChat }}
                iconTheme={topBarTheme}
                defaultActiveIndex={activeIndex}
              />
            </div>
          )}
          {isRoot && showLogout && (
            <button
              type="button"
              className={joinClasses(styles.logoutIcon, styles[`icon_${topBarTheme}`], groupClasses)}
              aria-label="Log out"
              data-analytics-id="logoutBtn"
              onClick={() => onLogout?.()}
            >
              <Power width={24} height={24} aria-hidden />
            </button>
          )}
        </div>
      </div>
    </header>
  );
}

/**
 * Picks the phone heading: a greeting first, then the page title, then nothing.
 */
function Heading({ greeting, pageTitle }: { greeting: ReactNode; pageTitle: string | undefined }) {
  // Plain text needs the styled wrapper. The default empty string fails here and at the next
  // check, and so gives way to the page title.
  if (typeof greeting === 'string' && greeting !== '')
    return <div className={styles.greeting}>{greeting}</div>;
  // Any other node brings its own markup and is returned unwrapped. Falsy ones such as `null`,
  // `false` or 0 fall through to the title.
  if (greeting) return greeting;
  return pageTitle ? <div className={styles.pageTitle}>{pageTitle}</div> : null;
}
