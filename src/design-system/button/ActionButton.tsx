/*
 * Draws an icon with a caption inside a `Button` whose palette is fixed. `variant` picks one of
 * two layouts, and the rounded kind is the quick layout with extra classes. The caption is both
 * shown and read as the button's name, and the background colour reaches the style sheet through a
 * custom property.
 */
import type { CSSProperties, ReactNode } from 'react';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import styles from './ActionButton.module.css';
import { Button, type ButtonProps } from './Button';
import buttonStyles from './Button.module.css';

/**
 * `variant` has another meaning than in `ButtonProps`: it chooses the layout here and is not
 * handed on, as `Button` gets "iconPrimary".
 */
export interface ActionButtonProps extends ButtonProps {
  /** "quickAction", "heroAction" or "roundedAction". */
  variant?: string;
  /**
   * Wins over `iconUrl` unless it is null or undefined.
   */
  icon?: ReactNode;
  /** Address of an image, used when there is no `icon`. */
  iconUrl?: string;
  /** The caption; also the button's name. */
  actionLabel?: ReactNode;
  /** "blue", "green" or any colour. */
  actionBgColor?: string;
  /** Whether a "roundedAction" has its soft shadow. */
  shadowMode?: boolean;
}

/**
 * Names with a fixed value; a text not listed is used as the colour itself, so "green" gives
 * #009A74 and "#123456" stays.
 */
const BACKGROUND_COLORS: Record<string, string> = { blue: '#0574EA', green: '#009A74' };

/** The icon-and-caption tile of quick-action rows and navigation cards. */
export function ActionButton({
  variant = 'quickAction',
  isDisabled = false,
  icon,
  iconUrl,
  actionLabel,
  actionBgColor = 'blue',
  shadowMode = true,
  className,
  ...others
}: ActionButtonProps) {
  // The image has an empty `alt` because the caption already names the button.
  const drawing = icon ?? (iconUrl && <img src={iconUrl} alt="" />);
  const background = BACKGROUND_COLORS[actionBgColor] ?? actionBgColor;
  const isRounded = variant === 'roundedAction';

  // A blank caption must become undefined, since `Button` would accept an empty string as a name
  // instead of falling back. The other props are spread last, so a caller's `aria-label` replaces
  // the caption. An unknown `variant` matches neither layout and leaves the button empty.
  return (
    <Button
      variant="iconPrimary"
      isDisabled={isDisabled}
      className={joinClasses(styles.actionButton, isDisabled && styles.disabled, className)}
      aria-label={readText(actionLabel).trim() || undefined}
      {...others}
    >
      {(variant === 'quickAction' || isRounded) && (
        <span className={styles.quickActionContainer}>
          <span
            className={joinClasses(
              styles.quickActionIconContainer,
              isRounded && styles.quickActionIconContainerRounded,
              isRounded && shadowMode && styles.quickActionIconContainerShadow,
            )}
            style={{ '--actionBgColor': background } as CSSProperties}
          >
            {drawing}
          </span>
          {actionLabel && <span className={styles.quickActionText}>{actionLabel}</span>}
        </span>
      )}
      {variant === 'heroAction' && (
        <span className={styles.heroActionContainer}>
          <span
            className={joinClasses(
              styles.heroActionIconContainer,
              buttonStyles.navigationActionIconContainer,
            )}
          >
            <span className={joinClasses(styles.heroActionIcon, buttonStyles.navigationActionIcon)}>
              {drawing}
            </span>
          </span>
          {actionLabel && (
            <span className={joinClasses(styles.heroActionText, buttonStyles.navigationActionText)}>
              {actionLabel}
            </span>
          )}
        </span>
      )}
    </Button>
  );
}
