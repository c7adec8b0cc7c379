import type { ComponentProps, ReactNode } from 'react';
import { generateAnalyticsDataId } from '../analytics/analyticsDataId';
import { clickWithKey } from '../keyboard/clickWithKey';
import { Label } from '../label/Label';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './EntryCard.module.css';

export interface EntryCardProps extends Omit<ComponentProps<'div'>, 'title'> {
  title?: ReactNode;
  /** Right after the title. */
  customTitle?: ReactNode;
  description?: ReactNode;
  /** After the description. */
  customContent?: ReactNode;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Before the right icon. */
  customRightContent?: ReactNode;
  /** Marks something new. */
  hasRedDot?: boolean;
  titleClassName?: string;
  descriptionClassName?: string;
  /** The name of one more class of the style sheet. */
  variant?: string;
  'data-testid'?: string;
}

/** The card that leads into a page or a flow. */
export function EntryCard({
  title,
  customTitle,
  description,
  customContent,
  leftIcon,
  rightIcon,
  customRightContent,
  hasRedDot = false,
  titleClassName,
  descriptionClassName,
  variant,
  className,
  onClick,
  onKeyDown,
  role = onClick && 'button',
  tabIndex = onClick && 0,
  ...others
}: EntryCardProps) {
  const titleText = readText(title);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a button as soon as it can be pressed
    <div
      {...others}
      className={joinClasses(styles.entryCard, variant && styles[variant], className)}
      role={role}
      tabIndex={tabIndex}
      onClick={onClick}
      onKeyDown={(event) => {
        onKeyDown?.(event);
        if (onClick) clickWithKey(event);
      }}
      data-analytics-id={`entryCardTitle_${generateAnalyticsDataId(titleText)}`}
      data-analytics-check="yes"
    >
      {hasRedDot && <span className={styles.redDot} />}
      {leftIcon && <div className={styles.leftIcon}>{leftIcon}</div>}
      <div className={styles.textContent}>
        <div className={styles.titleContainer}>
          <Label
            className={joinClasses(styles.cardTitle, titleClassName)}
            color="zv-black-10"
            data-analytics-text={titleText}
          >
            {title}
          </Label>
          {customTitle}
        </div>
        {/* The blank keeps title and description apart where only the text is read. */}
        {description && ' '}
        {description && (
          <Label className={joinClasses(styles.description, descriptionClassName)}>{description}</Label>
        )}
        {customContent}
      </div>
      {customRightContent && <div className={styles.customRightContent}>{customRightContent}</div>}
      {rightIcon && <div className={styles.rightIcon}>{rightIcon}</div>}
    </div>
  );
}
