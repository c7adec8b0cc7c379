import type { ReactNode } from 'react';

/** One tab of the top and bottom bars. Callers add data of their own; the bars hand the item back as it is. */
export interface BarItem {
  /** Label in the desktop menu and in the bottom bar. */
  title: ReactNode;
  /** What the top bar shows while this tab is active. */
  pageTitle?: string;
  /** The bottom bar's icon. */
  icon?: ReactNode;
  /** Nudges the tab in the bottom bar sideways: a whole number from -13 to 13. */
  offset?: number;
}
