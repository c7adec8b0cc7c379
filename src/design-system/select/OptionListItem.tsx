/*
 * Draws one row through ListItem and fits it to the list around it. The context tells whether that
 * list is a listbox; if so, the row takes the role of an option, by which OptionList finds it for
 * the arrow keys. Content can be replaced in part by children or as a whole by customChildren. A
 * right icon with its own handler is turned into a button first.
 */
import { cloneElement, isValidElement, type MouseEventHandler, type ReactNode, useContext } from 'react';
import { ListItem } from '../list/ListItem';
import { joinClasses } from '../styles/joinClasses';
import styles from './OptionList.module.css';
import { OptionListContext } from './OptionListContext';

export interface OptionListItemProps {
  label?: ReactNode;
  subLabel?: ReactNode;
  /** Stands after a text `subLabel`. */
  subLabelValue?: ReactNode;
  icon?: ReactNode;
  rightIcon?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  /** Replaces the label and what stands under it. */
  children?: ReactNode;
  /** Replaces the whole row. */
  customChildren?: ReactNode;
  className?: string;
  'aria-label'?: string;
  'aria-selected'?: boolean;
  /**
   * Follows onClick by default. A right icon takes the arrow's place and is shown even when this
   * is false.
   */
  showArrow?: boolean;
}

/** One row of an `OptionList`. */
export function OptionListItem({
  label,
  subLabel,
  subLabelValue,
  icon,
  rightIcon,
  selected = false,
  disabled = false,
  onClick,
  children,
  customChildren,
  className,
  showArrow = Boolean(onClick),
  'aria-label': ariaLabel,
  'aria-selected': ariaSelected = selected || undefined,
}: OptionListItemProps) {
  // The context is read before the early return, so that the hook runs in each render.
  const isOption = useContext(OptionListContext).listRole === 'listbox';
  // Nothing else applies to such a row: it gets no role, no onClick and no selected style from
  // here.
  if (customChildren) return customChildren;

  // The value joins a text alone; beside an element as subLabel it is dropped.
  const subtitle =
    typeof subLabel === 'string' && subLabelValue ? (
      <>
        {subLabel}
        <span className={styles.subLabelValue}>{subLabelValue}</span>
      </>
    ) : (
      subLabel
    );

  return (
    <ListItem
      role={isOption ? 'option' : undefined}
      aria-selected={isOption ? ariaSelected : undefined}
      aria-label={ariaLabel}
      style={{ borderBottom: '1px solid var(--nalvo-dark-90)' }}
      className={joinClasses(selected && styles.selected, className)}
      leftIndicator={icon}
      arrowIcon={wrapPressable(rightIcon, disabled)}
      showArrow={showArrow || Boolean(rightIcon)}
      onClick={onClick}
      disabled={disabled}
      data-testid="option-list-item"
      title={children ? <span className={styles.itemContent}>{children}</span> : label}
      subtitle={children ? undefined : subtitle}
    />
  );
}

interface PressableProps {
  onClick?: MouseEventHandler;
  'aria-label'?: string;
  style?: object;
}

/** An icon that can be pressed becomes a button, so that the keyboard reaches it. */
function wrapPressable(icon: ReactNode, disabled: boolean): ReactNode {
  // An icon without a handler stays as it is and adds no stop for the Tab key.
  if (!isValidElement<PressableProps>(icon) || !icon.props.onClick) return icon;
  // The handler and the label move to the button. If the icon kept its onClick, one press would
  // run it twice, as the click bubbles.
  const { onClick, 'aria-label': ariaLabel, style } = icon.props;
  return (
    <button type="button" aria-label={ariaLabel} disabled={disabled} onClick={onClick}>
      {cloneElement(icon, { onClick: undefined, style: { ...style, pointerEvents: 'none' } })}
    </button>
  );
}
