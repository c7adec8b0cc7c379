/*
 * Lays out a list row from optional parts and picks one of three shapes for it. Without a click
 * handler the row is a plain div, with one it is a single button, and with a button in the arrow
 * slot it is a div that holds two buttons side by side. The text and arrow are built once and
 * shared by all the shapes.
 */
import { type CSSProperties, isValidElement, type MouseEventHandler, type ReactNode } from 'react';
import { CaretRight } from '@/icons/CaretRight';
import { joinClasses } from '../styles/joinClasses';
import styles from './ListItem.module.css';

export interface ListItemProps {
  title?: ReactNode;
  tag?: ReactNode;
  subtitle?: ReactNode;
  /** A call to action under the subtitle. */
  subCta?: ReactNode;
  /** A number is drawn as a step. */
  leftIndicator?: ReactNode;
  /** A large icon in place of the indicator. */
  heroIcon?: ReactNode;
  showArrow?: boolean;
  arrowIcon?: ReactNode;
  onClick?: MouseEventHandler<HTMLButtonElement>;
  disabled?: boolean;
  hideBottomBorder?: boolean;
  className?: string;
  style?: CSSProperties;
  role?: string;
  'aria-label'?: string;
  'aria-selected'?: boolean;
  'data-testid'?: string;
}

/** One row of a list: a button when it can be pressed. */
export function ListItem({
  title,
  tag,
  subtitle,
  subCta,
  leftIndicator,
  heroIcon,
  showArrow = true,
  arrowIcon,
  onClick,
  disabled = false,
  hideBottomBorder = false,
  className,
  style,
  'data-testid': testId = 'list-item',
  ...aria
}: ListItemProps) {
  // Only undefined means that there is no left slot. A null indicator still opens one, which keeps
  // an empty place.
  const hasLeftContent = heroIcon !== undefined || leftIndicator !== undefined;
  // Recognises a literal button element only. A component that draws a button has its function as
  // type and is treated as a mere icon.
  const hasArrowButton = isValidElement(arrowIcon) && arrowIcon.type === 'button';

  const text = (
    <>
      {hasLeftContent && (
        <span className={styles.leftContent}>{renderLeftContent(heroIcon, leftIndicator)}</span>
      )}
      <span className={styles.content}>
        <span className={styles.titleRow}>
          <span className={styles.title}>{title}</span>
          {tag && <span className={styles.tag}>{tag}</span>}
        </span>
        {subtitle && <span className={styles.subtitle}>{subtitle}</span>}
        {subCta && <span className={styles.subCta}>{subCta}</span>}
      </span>
    </>
  );
  // A mere icon is hidden from screen readers, but a button in this slot has to stay reachable for
  // them.
  const arrow = showArrow && (
    <span className={styles.arrow} aria-hidden={hasArrowButton ? undefined : true}>
      {arrowIcon ?? <CaretRight width={24} height={24} />}
    </span>
  );

  // Goes to the outermost element in each shape, so the caller's class and style apply to the
  // whole row. With two buttons, the ARIA attributes and the test id go to the inner one instead.
  const row = {
    className: joinClasses(
      styles.listItem,
      onClick && !disabled && styles.clickable,
      disabled && styles.disabled,
      hideBottomBorder && styles.noBorder,
      className,
    ),
    style,
  };

  // A div has no disabled attribute, so here the state is passed on through aria-disabled.
  if (!onClick) {
    return (
      <div {...row} {...aria} data-testid={testId} aria-disabled={disabled || undefined}>
        {text}
        {arrow}
      </div>
    );
  }

  // The explicit type keeps a row inside a form from submitting it.
  const button = { ...aria, type: 'button', disabled, onClick, 'data-testid': testId } as const;
  // A button can't hold another one, so the two stand side by side.
  return hasArrowButton && showArrow ? (
    <div {...row}>
      <button {...button} className={styles.rowButton}>
        {text}
      </button>
      {arrow}
    </div>
  ) : (
    <button {...button} {...row}>
      {text}
      {arrow}
    </button>
  );
}

function renderLeftContent(heroIcon: ReactNode, leftIndicator: ReactNode): ReactNode {
  // An empty hero icon such as null falls through, so the indicator is drawn after all.
  if (heroIcon) return <span className={styles.heroIcon}>{heroIcon}</span>;
  if (leftIndicator === undefined) return null;
  // Goes by type and not by truth, so 0 is a step, while the text '1' is drawn as an icon.
  const isStep = typeof leftIndicator === 'number';
  return <span className={isStep ? styles.stepNumber : styles.leftIcon}>{leftIndicator}</span>;
}
