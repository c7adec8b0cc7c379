/*
 * Draws one chosen option in the first form that applies: the caller's own rendering, plain
 * content when it cannot be removed, or a `Clip` with that content when it can. The display mode
 * decides between label, icon and both for the last two forms.
 */
import type { ComponentType, CSSProperties, ReactNode } from 'react';
import type { ActionClipProps } from '../choice/ActionClip';
import { joinClasses } from '../styles/joinClasses';
import styles from './Select.module.css';
import type { SelectOption } from './selectOptions';

export type SelectDisplayMode = 'label' | 'icon' | 'both';

export interface SelectedItemClipProps {
  showRemove?: boolean;
  className?: string;
  style?: CSSProperties;
}

interface SelectedOptionProps {
  option: SelectOption;
  displayMode: SelectDisplayMode;
  /** Draws a removable chip instead of plain text. */
  onRemove?: () => void;
  renderItem?: (option: SelectOption, remove?: () => void) => ReactNode;
  Clip: ComponentType<ActionClipProps>;
  clipProps?: SelectedItemClipProps;
  disabled: boolean;
}

/** One chosen option in the field. */
export function SelectedOption({
  option,
  displayMode,
  onRemove,
  renderItem,
  Clip,
  clipProps = {},
  disabled,
}: SelectedOptionProps) {
  // The caller's rendering wins over everything else, so display mode, clip settings and
  // `disabled` have no effect on it. Its second argument is undefined when the option cannot be
  // removed.
  if (renderItem) return <span className={styles.selectedItem}>{renderItem(option, onRemove)}</span>;

  const content = display(option, displayMode);
  if (!onRemove) return <span className={styles.selectedItem}>{content}</span>;

  const { showRemove = true, className, style } = clipProps;
  return (
    <span className={joinClasses(styles.selectedItem, className)} style={style}>
      <Clip content={content} onRemove={onRemove} showRemove={showRemove} disabled={disabled} />
    </span>
  );
}

function display({ icon, label }: SelectOption, mode: SelectDisplayMode): ReactNode {
  const flag = icon && <span className={styles.flagStyle}>{icon}</span>;
  // An option without an icon falls back to its label, so that the field does not show an empty
  // item.
  if (mode === 'icon') return flag || label;
  if (mode !== 'both') return label;
  return (
    <span className={styles.bothStyle}>
      {flag}
      <span className={styles.primaryLabelGap}>{label}</span>
    </span>
  );
}
