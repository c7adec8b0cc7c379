/*
 * Shows the chosen options in a field and lets the client change them in a drawer. useSelectedIds
 * holds two sets of ids: the current ones, which the field shows, and the pending ones, which the
 * check boxes show until they are confirmed. A single pick is reported and closes the drawer at
 * once, whereas ticks wait for the confirm button. Both ways report first, then call onBlur, then
 * close, so that a form which validates on blur already has the new value.
 */
import {
  type ComponentType,
  type FocusEvent,
  type FocusEventHandler,
  type KeyboardEvent,
  type KeyboardEventHandler,
  type ReactNode,
  type Ref,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { CaretDown } from '@/icons/CaretDown';
import { ActionClip, type ActionClipProps } from '../choice/ActionClip';
import clipStyles from '../choice/ActionClip.module.css';
import { Drawer, type DrawerProps } from '../drawer/Drawer';
import { clickWithKey } from '../keyboard/clickWithKey';
import { joinClasses } from '../styles/joinClasses';
import { type FieldErrorProps, hasErrorMessages, INPUT_STATUS } from '../text-input/fieldErrors';
import { renderErrorMessages } from '../text-input/renderErrorMessages';
import styles from './Select.module.css';
import { SelectDrawerContent } from './SelectDrawerContent';
import { type SelectDisplayMode, type SelectedItemClipProps, SelectedOption } from './SelectedOption';
import { pickOptions, type SelectOption } from './selectOptions';
import { useSelectedIds } from './useSelectedIds';

interface SingleChoice {
  /** "single": a tap picks and closes. "multiple": check boxes and a confirm button. */
  mode?: 'single';
  /** The id is empty after the last chip was removed. */
  onChange?: (value: string, options: SelectOption[]) => void;
}

/**
 * Here onChange gets a list of ids, which is empty after the last chip was removed.
 */
interface MultipleChoice {
  mode: 'multiple';
  onChange?: (value: string[], options: SelectOption[]) => void;
}

/**
 * Describes one tick together with the whole pending choice after it. The ids stand in the order
 * of the ticks, the options in the order of the list.
 */
interface OptionCheckChange {
  option: SelectOption;
  checked: boolean;
  checkedValues: string[];
  checkedOptions: SelectOption[];
}

/** The field's element, with what its owner may do to it. */
export type SelectHandle = HTMLDivElement & { open: () => void; close: () => void; isOpen: () => boolean };

/**
 * The mode decides the type of onChange: one id as a text, or a list of ids.
 */
export type SelectProps = (SingleChoice | MultipleChoice) &
  FieldErrorProps & {
    options?: readonly SelectOption[];
    value?: string | readonly string[];
    defaultValue?: string | readonly string[];
    /** Hears of every tick, before the choice is confirmed. */
    onOptionCheckChange?: (change: OptionCheckChange) => void;
    drawerTitle?: string;
    drawerHeight?: string;
    showSearch?: boolean;
    searchPlaceholder?: string;
    /** Groups the options by their first letter, with letters to jump to. */
    showIndexBar?: boolean;
    confirmLabel?: string;
    closeOnOverlayClick?: boolean;
    /** Replaces the options. */
    drawerContent?: ReactNode | ((close: () => void) => ReactNode);
    /**
     * Gets the chosen options at once and replaces their display, so renderSelectedItem and the
     * removable chips are not used.
     */
    renderSelectedValue?: (options: SelectOption[]) => ReactNode;
    renderSelectedItem?: (option: SelectOption, remove?: () => void) => ReactNode;
    /** How a single choice is shown. */
    chipMode?: 'text' | 'chip';
    selectedItemClipProps?: SelectedItemClipProps;
    ActionClipComponent?: ComponentType<ActionClipProps>;
    placeholder?: string;
    dropdownIcon?: ReactNode;
    displayMode?: SelectDisplayMode;
    /**
     * Called when a click or key opens the drawer, but not when the owner opens it through the
     * ref.
     */
    onOpen?: () => void;
    /**
     * Called on closing whether or not a choice was made.
     */
    onClose?: () => void;
    onFocus?: FocusEventHandler<HTMLDivElement>;
    /**
     * Withheld while the drawer is open. A finished choice calls it with an event made by hand.
     */
    onBlur?: FocusEventHandler<HTMLDivElement>;
    onKeyDown?: KeyboardEventHandler<HTMLDivElement>;
    /** Has no effect of its own: the field answers the keyboard in any case. */
    enableKeyboardNavigation?: boolean;
    id?: string;
    'aria-label'?: string;
    'aria-labelledby'?: string;
    'aria-describedby'?: string;
    'aria-required'?: boolean;
    className?: string;
    disabled?: boolean;
    showBottomBorder?: boolean;
    /** Replaces any property of the drawer. */
    drawerProps?: Partial<DrawerProps>;
    showOptionArrow?: boolean;
    ref?: Ref<SelectHandle>;
  };

/** A field that shows what is chosen and opens a drawer with the options. */
export function Select(props: SelectProps) {
  // The mode and onChange stay in props, because testing props.mode there tells TypeScript which
  // onChange it has. showIndexBar must be unpacked before drawerHeight, whose default reads it.
  const {
    options = [],
    value,
    defaultValue,
    onOptionCheckChange,
    drawerTitle = 'Select',
    showSearch = false,
    searchPlaceholder = 'Search...',
    showIndexBar = false,
    drawerHeight = showIndexBar ? '92%' : '60vh',
    confirmLabel = 'Done',
    closeOnOverlayClick = true,
    drawerContent,
    renderSelectedValue,
    renderSelectedItem,
    chipMode = 'text',
    selectedItemClipProps,
    ActionClipComponent = ActionClip,
    placeholder = 'Select',
    dropdownIcon = <CaretDown width={24} height={24} aria-hidden />,
    displayMode = 'label',
    onOpen,
    onClose,
    onFocus,
    onBlur,
    onKeyDown,
    id,
    'aria-label': ariaLabel,
    // The label of a form item bears this id; a label's `for` names native fields only.
    'aria-labelledby': labelledBy = id && !ariaLabel ? `${id}-label` : undefined,
    'aria-describedby': describedBy,
    'aria-required': ariaRequired,
    className,
    disabled = false,
    showBottomBorder = true,
    status,
    errMessage,
    drawerProps,
    showOptionArrow = false,
    ref,
  } = props;
  const isMultiple = props.mode === 'multiple';

  const instanceId = useId();
  // The other ids derive from this one: "country" gives "country-error" and "country-options", so
  // they stay unique as long as the id is.
  const triggerId = id ?? `select-trigger-${instanceId}`;
  const errorId = `${triggerId}-error`;
  const optionsId = `${triggerId}-options`;

  const triggerRef = useRef<HTMLDivElement>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  const ids = useSelectedIds(value, defaultValue);
  // Drawn from the reported ids, not the pending ones, so the field does not change while boxes
  // are being ticked.
  const chosen = pickOptions(options, ids.current);

  // Restarting first drops ticks that were left unconfirmed the last time, so the drawer begins
  // with the current choice.
  const show = () => {
    ids.restart();
    setIsOpen(true);
  };
  const open = () => {
    // Without options there is nothing to open, even if drawerContent is given; opening through
    // the ref skips this check.
    if (disabled || options.length === 0) return;
    show();
    setSearch('');
    onOpen?.();
  };
  // Leaves the pending ticks unreported; the next show discards them.
  const close = () => {
    setIsOpen(false);
    setSearch('');
    onClose?.();
  };

  // Without a list of dependencies the handle is renewed after each render, so isOpen and close do
  // not answer from an old one. The functions are put on the field's own element, so the owner can
  // still focus or measure it.
  useImperativeHandle(ref, () =>
    Object.assign(triggerRef.current as HTMLDivElement, { open: show, close, isOpen: () => isOpen }),
  );

  // Stores the ids before the owner hears of them. In single mode the list is reduced to its first
  // id: "hk" alone gives "hk", an empty list gives an empty text.
  const report = (next: string[]) => {
    ids.choose(next);
    const nextOptions = pickOptions(options, next);
    if (props.mode === 'multiple') props.onChange?.(next, nextOptions);
    else props.onChange?.(next[0] ?? '', nextOptions);
  };

  /** The choice is made: a form checks the field now, as it does when the client leaves one. */
  const finish = () => {
    const trigger = triggerRef.current;
    if (!disabled && trigger) {
      // The event holds just these three properties, so an onBlur handler must not count on
      // others, such as preventDefault.
      onBlur?.({
        type: 'blur',
        target: trigger,
        currentTarget: trigger,
      } as unknown as FocusEvent<HTMLDivElement>);
    }
    // Comes after onBlur, so the owner hears of the blur before onClose.
    close();
  };

  const pick = (optionId: string) => {
    // With nothing chosen the first id is undefined, so a first pick is reported; tapping the
    // current choice again is not.
    if (optionId !== ids.current[0]) report([optionId]);
    finish();
  };

  const tick = (next: string[]) => {
    // Finds the one id that differs between the old and the new ticks. From "hk" to "hk, sg" the
    // first search gives "sg"; from "hk, sg" to "sg" it finds nothing and the second gives "hk".
    // It must compare before the pending ids are replaced.
    const changedId =
      next.find((optionId) => !ids.pending.includes(optionId)) ??
      ids.pending.find((optionId) => !next.includes(optionId));
    ids.setPending(next);
    const option = options.find((other) => other.id === changedId);
    // An equal list or an id without an option still becomes pending, but there is no tick to tell
    // the owner about.
    if (!option) return;
    onOptionCheckChange?.({
      option,
      checked: next.includes(option.id),
      checkedValues: next,
      checkedOptions: pickOptions(options, next),
    });
  };

  const confirm = () => {
    // Confirming without anything new skips onChange, yet the choosing still ends with a blur and
    // closes.
    if (ids.hasUnreportedTicks()) report(ids.pending);
    finish();
  };

  const handleKeyDown = (event: KeyboardEvent<HTMLDivElement>) => {
    // The owner's handler runs first, then a key such as Enter is turned into a click, which opens
    // the drawer.
    onKeyDown?.(event);
    clickWithKey(event);
  };

  const drawChosen = () => {
    if (chosen.length === 0) return <span className={clipStyles.placeholder}>{placeholder}</span>;
    if (renderSelectedValue) return renderSelectedValue(chosen);
    // Several choices can be removed one by one, a single one just when it is shown as a chip.
    // Removing "sg" from "hk, sg" reports "hk" straight from the field, without the drawer.
    const isRemovable = isMultiple || chipMode === 'chip';
    const items = chosen.map((option) => (
      <SelectedOption
        key={option.id}
        option={option}
        displayMode={displayMode}
        onRemove={
          isRemovable ? () => report(ids.current.filter((optionId) => optionId !== option.id)) : undefined
        }
        renderItem={renderSelectedItem}
        Clip={ActionClipComponent}
        clipProps={selectedItemClipProps}
        disabled={disabled}
      />
    ));
    return isRemovable ? <span className={styles.chips}>{items}</span> : items;
  };

  const drawDrawerContent = () => {
    // Content given as a function receives close, so it can shut the drawer itself; doing so
    // reports no choice and no blur.
    if (typeof drawerContent === 'function') return drawerContent(close);
    // Custom content comes before the options. With neither, the drawer has no content from here.
    if (drawerContent || options.length === 0) return drawerContent;
    return (
      <SelectDrawerContent
        id={optionsId}
        title={drawerTitle}
        options={options}
        isMultiple={isMultiple}
        chosenIds={isMultiple ? ids.pending : ids.current}
        search={search}
        onSearch={setSearch}
        onPick={pick}
        onTick={tick}
        showSearch={showSearch}
        searchPlaceholder={searchPlaceholder}
        showIndexBar={showIndexBar}
        showOptionArrow={showOptionArrow}
      />
    );
  };

  const isInvalid = status === INPUT_STATUS.ERROR;
  // React writes false out as a text for both attributes, so a style must match the value and not
  // just the attribute's presence.
  const disabledState = { 'data-disabled': disabled, 'aria-disabled': disabled };
  // The drawerProps come last on the drawer, so an onClose or onConfirm among them replaces close
  // or confirm, and with it the state changes and reports made there.
  return (
    <div className={joinClasses(styles.select, className)} {...disabledState}>
      <div
        ref={triggerRef}
        id={triggerId}
        className={clipStyles.multiSelect}
        tabIndex={disabled ? -1 : 0}
        role="combobox"
        aria-expanded={isOpen}
        aria-haspopup="listbox"
        aria-controls={isOpen && !drawerContent ? optionsId : undefined}
        aria-label={ariaLabel ?? placeholder}
        aria-labelledby={labelledBy}
        aria-invalid={isInvalid || undefined}
        aria-required={ariaRequired}
        aria-describedby={
          joinClasses(hasErrorMessages(status, errMessage) && errorId, describedBy) || undefined
        }
        aria-disabled={disabled || undefined}
        onClick={open}
        onFocus={disabled ? undefined : onFocus}
        // While the drawer is open the client is still busy with this field.
        onBlur={disabled || isOpen ? undefined : onBlur}
        onKeyDown={disabled ? undefined : handleKeyDown}
      >
        <div
          className={joinClasses(
            clipStyles.selectWrapper,
            chosen.length > 0 && clipStyles.filled,
            !showBottomBorder && clipStyles.selectNoBorder,
          )}
          {...disabledState}
        >
          {drawChosen()}
          {dropdownIcon}
        </div>
      </div>
      <Drawer
        show={isOpen}
        title={drawerTitle}
        height={drawerHeight}
        closeOnOverlayClick={closeOnOverlayClick}
        onClose={close}
        customContent={drawDrawerContent()}
        confirmBtnLabel={isMultiple && !drawerContent ? confirmLabel : undefined}
        onConfirm={isMultiple ? confirm : undefined}
        {...drawerProps}
      />
      {renderErrorMessages({ status, errMessage, errorId })}
    </div>
  );
}
