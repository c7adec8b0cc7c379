import type { ReactNode, UIEventHandler } from 'react';
import type { BarItem } from '../top-bar/BarItem';
import { TopBar, type TopBarProps } from '../top-bar/TopBar';
import styles from './PageWithTopBar.module.css';

export interface PageWithTopBarProps<Item extends BarItem = BarItem> extends TopBarProps<Item> {
  children?: ReactNode;
  onScroll?: UIEventHandler<HTMLElement>;
}

/** The frame of inner pages: a top bar over a scrolling main area. */
export function PageWithTopBar<Item extends BarItem = BarItem>({
  children,
  onScroll,
  ...topBar
}: PageWithTopBarProps<Item>) {
  return (
    <div className={styles.container}>
      <TopBar {...topBar} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard scrolls what has the focus */}
      <main className={styles.main} tabIndex={0} onScroll={onScroll}>
        {children}
      </main>
    </div>
  );
}
