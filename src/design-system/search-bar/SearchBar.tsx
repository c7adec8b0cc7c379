/*
 * Shows a search field whose text belongs to the owner; the component itself remembers just
 * whether the input has the focus. The focus and the text decide which placeholder shows, and the
 * text, the variant and the icons decide which buttons stand beside it. Typing and clearing both
 * reach the owner through onChange, so an owner that stores the text there needs nothing more for
 * clearing.
 */
import {
  type ChangeEventHandler,
  type ComponentProps,
  type ReactNode,
  type Ref,
  useRef,
  useState,
} from 'react';
import { CaretLeft } from '@/icons/CaretLeft';
import { HeroSearch } from '@/icons/HeroSearch';
import { XSolid } from '@/icons/XSolid';
import { joinClasses } from '../styles/joinClasses';
import { enterText } from '../text-input/enterText';
import styles from './SearchBar.module.css';

/**
 * Properties not named here go to the outer element after its own attributes, so a given role
 * replaces "search". An onFocus among them also hears the buttons, as focus events bubble in
 * React.
 */
export interface SearchBarProps extends Omit<ComponentProps<'div'>, 'onChange' | 'ref'> {
  /**
   * The field is controlled: a change that the owner does not store is not kept in the input.
   */
  value: string;
  onChange?: ChangeEventHandler<HTMLInputElement>;
  /** Called after the field was emptied. */
  onClear?: () => void;
  /** Also the field's name unless `aria-label` is given. */
  placeholder?: string;
  /** Lies over the field while it is empty and has no focus. */
  customPlaceholder?: ReactNode;
  /** A box in a page with a search button, or a pill in a header with a back button. */
  variant?: 'page' | 'header';
  /** Null removes the button; so for the other icons. */
  backIcon?: ReactNode;
  searchIcon?: ReactNode;
  clearIcon?: ReactNode;
  /**
   * Has a button to call it in the header variant alone.
   */
  onBackClick?: () => void;
  /**
   * Called by the search button, which gives way to the clear button once there is a text, unless
   * clearIcon is null.
   */
  onSearchClick?: () => void;
  disabled?: boolean;
  name?: string;
  /** The input element. */
  ref?: Ref<HTMLInputElement>;
}

/** The one-line search field. */
export function SearchBar({
  value,
  onChange,
  onClear,
  placeholder = 'Search...',
  customPlaceholder,
  variant = 'page',
  backIcon = <CaretLeft color="#0473EA" aria-hidden />,
  searchIcon = <HeroSearch aria-hidden />,
  clearIcon = <XSolid color={variant === 'header' ? '#6B6E73' : '#B2B2B2'} aria-hidden />,
  onBackClick,
  onSearchClick,
  disabled = false,
  id,
  name,
  className,
  'aria-label': ariaLabel,
  ref,
  ...others
}: SearchBarProps) {
  // The owner's ref goes straight to the input, so the component finds the same input through this
  // wrapper.
  const wrapper = useRef<HTMLDivElement>(null);
  const [hasFocus, setHasFocus] = useState(false);
  // Just the empty text counts as empty, so a single space already hides the rich placeholder.
  const showsCustomPlaceholder = Boolean(customPlaceholder) && !hasFocus && value === '';
  // Null is the test because undefined would have brought in the default icon.
  const showsClearButton = clearIcon !== null && value !== '';

  const clear = () => {
    const input = wrapper.current?.querySelector('input');
    // Emptying the input this way raises its change event, so the owner's onChange runs before
    // onClear.
    if (input) enterText(input, '');
    onClear?.();
    // The clear button disappears once the value is empty, and the focus would be lost with it.
    input?.focus();
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: screens style and query this element
    <div
      className={joinClasses(styles.searchBar, styles[variant], className)}
      role="search"
      aria-label={ariaLabel}
      data-disabled={disabled}
      aria-disabled={disabled}
      {...others}
    >
      {variant === 'header' && backIcon !== null && (
        <button
          type="button"
          className={styles.backButton}
          aria-label="Go back"
          disabled={disabled}
          onClick={onBackClick}
        >
          {backIcon}
        </button>
      )}
      <div ref={wrapper} className={styles.inputWrapper}>
        {showsCustomPlaceholder && <div className={styles.customPlaceholder}>{customPlaceholder}</div>}
        <input
          ref={ref}
          type="text"
          id={id}
          name={name}
          className={styles.input}
          value={value}
          placeholder={showsCustomPlaceholder ? '' : placeholder}
          aria-label={ariaLabel ?? placeholder}
          disabled={disabled}
          onChange={(event) => onChange?.(event)}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
        />
      </div>
      {variant === 'page' && searchIcon !== null && !showsClearButton && (
        <button
          type="button"
          className={styles.searchButton}
          aria-label="Search"
          disabled={disabled}
          onClick={onSearchClick}
        >
          {searchIcon}
        </button>
      )}
      {showsClearButton && (
        <button
          type="button"
          className={styles.clearButton}
          aria-label="Clear search"
          disabled={disabled}
          onClick={clear}
        >
          {clearIcon}
        </button>
      )}
    </div>
  );
}
