/*
 * Fills a `Button` with one of three contents: a spinner, a text that shows reading progress, or
 * plain text with something on either side. The choice is made once, in that order, so loading
 * wins over progress. The name is taken from the children beforehand and therefore survives when
 * the spinner replaces them.
 */
import type { ReactNode } from 'react';
import { Spinner } from '../spinner/Spinner';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import { Button, type ButtonProps } from './Button';
import styles from './PillButton.module.css';
import { createProgressStyle, ReadingProgress } from './ReadingProgress';

export interface PillButtonProps extends ButtonProps {
  /** "lightPrimary", "lightSecondary", "lightScroll", or any palette of `Button`. */
  variant?: string;
  isFullWidth?: boolean;
  leftIcon?: ReactNode;
  /**
   * Belongs to the plain content only; the spinner and the progress text are drawn without it.
   */
  rightContent?: ReactNode;
  /** How much of the text above has been read, 0 to 100: fills the "lightScroll" variant. */
  percentage?: number;
}

const PILL_BUTTON_DEFAULTS = { isFullWidth: false, percentage: 0 } as const;

/** The call to action of forms and pages. */
export function PillButton({
  variant,
  isFullWidth = PILL_BUTTON_DEFAULTS.isFullWidth,
  isLoading,
  isDisabled,
  leftIcon,
  rightContent,
  percentage = PILL_BUTTON_DEFAULTS.percentage,
  className,
  style,
  children,
  'aria-label': ariaLabel = readText(children),
  ...others
}: PillButtonProps) {
  // Decides the content and the style separately: a loading "lightScroll" button shows the spinner
  // but keeps its `--scroll-progress`.
  const showsProgress = variant === 'lightScroll';
  const leftContent = leftIcon && (
    <span className={styles.leftIcon} data-testid="left-icon-wrapper">
      {leftIcon}
    </span>
  );

  let content: ReactNode;
  // Replaces the text and both side contents, not just the left icon as in `CurvedButton`.
  if (isLoading) {
    content = (
      <span className={styles.spinnerWrapper}>
        <Spinner variant={variant} />
      </span>
    );
  } else if (showsProgress) {
    content = (
      <ReadingProgress styles={styles} before={leftContent}>
        {children}
      </ReadingProgress>
    );
  } else {
    content = (
      <>
        {leftContent}
        {children}
        {rightContent && <span data-testid="right-content-wrapper">{rightContent}</span>}
      </>
    );
  }

  // Without a `variant`, `Button` applies its own "lightPrimary" and no palette class of this
  // style sheet is added. The progress is merged after the caller's `style`, so it wins there, but
  // a `style` cannot arrive through the rest props.
  return (
    <Button
      variant={variant}
      aria-label={ariaLabel}
      className={joinClasses(
        styles.pillButton,
        variant && styles[variant],
        isLoading && styles.loading,
        isDisabled && styles.disabled,
        isFullWidth && styles.fullWidth,
        className,
      )}
      isLoading={isLoading}
      isDisabled={isDisabled}
      style={showsProgress ? { ...style, ...createProgressStyle(percentage) } : style}
      {...others}
    >
      {content}
    </Button>
  );
}
