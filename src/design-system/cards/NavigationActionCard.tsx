import type { ComponentProps, CSSProperties, ReactNode } from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { ActionButton } from '../button/ActionButton';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './NavigationActionCard.module.css';
import { arrangeTiles, type LastRowAlignment } from './tileRows';

export interface NavigationAction {
  title: ReactNode;
  icon?: ReactNode;
  /** Address of an image, used when there is no `icon`. */
  iconUrl?: string;
  'data-analytics-id'?: string;
}

export interface NavigationActionCardProps<Action extends NavigationAction> extends ComponentProps<'div'> {
  /** The tiles; whatever else a record holds comes back with `onItemClick`. */
  actions: readonly Action[];
  /** Chosen by the number of actions unless given. */
  columns?: number;
  /** The palette: the name of a class of the style sheet. */
  variant?: string;
  lastRowAlignment?: LastRowAlignment;
  onItemClick?: (action: Action) => void;
}

/** The card of icon tiles from which screens lead on. */
export function NavigationActionCard<Action extends NavigationAction>({
  actions,
  columns,
  variant = 'light',
  lastRowAlignment,
  onItemClick,
  className,
  ...others
}: NavigationActionCardProps<Action>) {
  const grids = arrangeTiles(actions, columns, lastRowAlignment);
  if (grids.length === 0) return null;

  const renderTile = (action: Action, index: number, firstColumn: number) => {
    const title = readText(action.title);
    const place: CSSProperties | undefined =
      index === 0 && firstColumn > 1 ? { gridColumnStart: firstColumn } : undefined;
    return (
      <ActionButton
        key={`${title}-${index}`}
        type="button"
        variant="heroAction"
        icon={action.icon}
        iconUrl={action.iconUrl}
        actionLabel={action.title}
        style={place}
        data-analytics-id={
          action['data-analytics-id'] ?? `navigationActionCard_${generateAnalyticsDataId(title)}`
        }
        onClick={() => onItemClick?.(action)}
      />
    );
  };

  return (
    <div className={joinClasses(styles.navigationActionCard, styles[variant], className)} {...others}>
      {grids.map((grid, row) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: the full rows come first, the last row second
          key={row}
          className={styles.navigationActionCardRow}
          style={{ gridTemplateColumns: `repeat(${grid.columns}, minmax(0, 1fr))` }}
        >
          {grid.tiles.map((action, index) => renderTile(action, index, grid.firstColumn))}
        </div>
      ))}
    </div>
  );
}
