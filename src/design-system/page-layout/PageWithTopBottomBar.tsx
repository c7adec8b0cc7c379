/*
 * Keeps one active tab index for two bars, so that a click in either marks the same tab in both.
 * The desktop check and the caller's switches decide which bars and which background are drawn,
 * and the main area's classes follow from that. Tab clicks pass through a single handler that
 * updates the index before it tells the caller.
 */
import type { ReactNode } from 'react';
import { BottomBar } from '../bottom-bar/BottomBar';
import { useIsDesktop } from '../responsive/useIsDesktop';
import { joinClasses } from '../styles/joinClasses';
import type { BarItem } from '../top-bar/BarItem';
import { TopBar, type TopBarProps } from '../top-bar/TopBar';
import { useActiveIndex } from '../top-bar/useActiveIndex';
import styles from './PageWithTopBottomBar.module.css';

/**
 * The top bar's theme is left out because it is derived here from the blue band.
 */
export interface PageWithTopBottomBarProps<Item extends BarItem = BarItem>
  extends Omit<
    TopBarProps<Item>,
    'mode' | 'topBarTheme' | 'backLabel' | 'onBack' | 'ariaLabelForBack' | 'ariaLabelForBell'
  > {
  children?: ReactNode;
  /**
   * Also the name of the class looked up in the style module, so a new theme needs a class of that
   * name.
   */
  pageTheme?: 'white' | 'grey';
  /** Draws a dark blue band behind the top of the content, and the top bar in white. */
  isGradientBg?: boolean;
  showTopBar?: boolean;
  /** A desktop never shows it. */
  showBottomBar?: boolean;
}

/** The phone's tab layout: a top bar, the scrolling content and the tabs. */
export function PageWithTopBottomBar<Item extends BarItem = BarItem>({
  children,
  pageTheme = 'white',
  isGradientBg = false,
  showTopBar = true,
  showBottomBar = true,
  variant = 'default',
  barItems = [],
  defaultActiveIndex = 0,
  disableClickActiveIndex = false,
  onMenuClick,
  ...topBar
}: PageWithTopBottomBarProps<Item>) {
  const isDesktop = useIsDesktop();
  const [activeIndex, setActiveIndex] = useActiveIndex(defaultActiveIndex);
  const hasBottomBar = showBottomBar && !isDesktop;
  // A desktop gets neither the band nor the white bar, even with isGradientBg set.
  const hasBlueBand = isGradientBg && !isDesktop;
  // Spread after the caller's remaining props in the top bar. The bars receive the current index,
  // not the caller's first one, as their default.
  const tabs = {
    barItems,
    defaultActiveIndex: activeIndex,
    disableClickActiveIndex,
    onMenuClick: (item: Item, index: number) => {
      // When disabled, a click on tab 2 while tab 0 is active still reaches the caller with index
      // 2, but tab 0 stays marked.
      if (!disableClickActiveIndex) setActiveIndex(index);
      onMenuClick?.(item, index);
    },
  };

  return (
    <div className={styles.container}>
      {showTopBar && (
        <TopBar {...topBar} {...tabs} variant={variant} topBarTheme={hasBlueBand ? 'white' : 'black'} />
      )}
      <main
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls what has the focus
        tabIndex={0}
        className={joinClasses(
          styles.scrollableContent,
          styles[pageTheme],
          !hasBottomBar && styles.noBottomBar,
          variant === 'frosted-glass' && styles.noTopBar,
        )}
      >
        {hasBlueBand && (
          <div className={styles.bgWrapper}>
            <div className={styles.blueBg} />
          </div>
        )}
        <div className={styles.contentWrapper}>{children}</div>
      </main>
      {hasBottomBar && <BottomBar {...tabs} />}
    </div>
  );
}
