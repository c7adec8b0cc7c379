import { type KeyboardEvent, type ReactNode, type Ref, useMemo } from 'react';
import { createKeyboardNavigationHandler } from '../keyboard/createKeyboardNavigationHandler';
import { joinClasses } from '../styles/joinClasses';
import styles from './OptionList.module.css';
import { OptionListContext } from './OptionListContext';

export interface OptionListProps {
  children?: ReactNode;
  /** Keeps room for the index bar. */
  showIndexBar?: boolean;
  /** Keeps room for the confirm button. */
  multipleMode?: boolean;
  className?: string;
  /** In a "listbox" the rows are options, and the arrow keys move among them. */
  role?: string;
  'aria-label'?: string;
  ref?: Ref<HTMLDivElement>;
}

const MOVE_KEYS = ['ArrowUp', 'ArrowDown', 'Home', 'End'];

/** The scrolling list that holds option rows. */
export function OptionList({
  children,
  showIndexBar = false,
  multipleMode = true,
  className,
  role,
  'aria-label': ariaLabel,
  ref,
}: OptionListProps) {
  const context = useMemo(() => ({ listRole: role }), [role]);

  const moveFocus = (event: KeyboardEvent<HTMLDivElement>) => {
    const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="option"]:enabled')];
    createKeyboardNavigationHandler(
      options.map((element) => ({ element })),
      options.indexOf(document.activeElement as HTMLElement),
      { direction: 'vertical', enabledKeys: MOVE_KEYS },
    )(event);
  };

  return (
    <OptionListContext value={context}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: keys only for a listbox */}
      {/* biome-ignore lint/a11y/useAriaPropsSupportedByRole: a name only with a role */}
      <div
        ref={ref}
        tabIndex={0}
        role={role}
        aria-label={role && ariaLabel}
        className={joinClasses(
          styles.optionList,
          showIndexBar && styles.withIndexBar,
          multipleMode && styles.multipleMode,
          className,
        )}
        onKeyDown={role === 'listbox' ? moveFocus : undefined}
      >
        {children}
      </div>
    </OptionListContext>
  );
}
