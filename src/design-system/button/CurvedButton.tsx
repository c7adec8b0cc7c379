/*
 * Dresses a `Button` with icons on both sides, a loading mark and, for the scroll variants, a fill
 * that follows reading. Icons are wrapped first, then placed around the text either directly or
 * through `ReadingProgress`, which draws them twice. Colour and progress travel as custom
 * properties in `style`, where the style sheet can pick them up.
 */
import type { CSSProperties, ReactNode } from 'react';
import { Velmark } from '@/icons/Velmark';
import { joinClasses } from '../styles/joinClasses';
import { readText } from '../text/readText';
import { Button, type ButtonProps } from './Button';
import styles from './CurvedButton.module.css';
import { createProgressStyle, ReadingProgress } from './ReadingProgress';

export interface CurvedButtonProps extends ButtonProps {
  /** A palette of `Button`, "blueSecondary", "darkScroll" or "overlayScroll". */
  variant?: string;
  /**
   * Gives way to the rising arrows while the button loads.
   */
  leftIcon?: ReactNode;
  /**
   * Stays in place while the button loads.
   */
  rightIcon?: ReactNode;
  /** Colour of both icons. */
  iconColor?: string;
  /** Whether the icons take the text's colour instead of `iconColor`. */
  useStyleColor?: boolean;
  /** How much of the text above has been read, 0 to 100: fills the scroll variants. */
  percentage?: number;
}

/**
 * `layout` and `radius` are not taken out of the props: a caller's value arrives with the rest and
 * overrides these.
 */
const CURVED_BUTTON_DEFAULTS = {
  variant: 'lightPrimary',
  size: 'large',
  layout: 'start',
  radius: 'asymCorner',
  iconColor: 'currentcolor',
  percentage: 0,
} as const;

/**
 * Only these variants get the doubled content and `--scroll-progress`; for others `percentage` has
 * no effect.
 */
const SCROLL_VARIANTS = ['darkScroll', 'overlayScroll'];

/** The full-width action of dialogs, drawers and corner cards. */
export function CurvedButton({
  variant = CURVED_BUTTON_DEFAULTS.variant,
  size = CURVED_BUTTON_DEFAULTS.size,
  isLoading = false,
  isDisabled = false,
  leftIcon,
  rightIcon,
  iconColor = CURVED_BUTTON_DEFAULTS.iconColor,
  useStyleColor = false,
  percentage = CURVED_BUTTON_DEFAULTS.percentage,
  className,
  style,
  children,
  ...others
}: CurvedButtonProps) {
  const showsProgress = SCROLL_VARIANTS.includes(variant);
  const before = isLoading ? <RisingArrows /> : leftIcon && <IconSlot side="left">{leftIcon}</IconSlot>;
  const after = rightIcon && <IconSlot side="right">{rightIcon}</IconSlot>;

  // The name comes from the plain children, before icons and the second copy are added; blank text
  // becomes undefined so that `Button` can fall back. In `style` the later entries win:
  // `iconColor` replaces a caller's `--icon-color-default` unless `useStyleColor` is set, and a
  // `percentage` of 150 is written as 100%.
  return (
    <Button
      variant={variant}
      size={size}
      layout={CURVED_BUTTON_DEFAULTS.layout}
      radius={CURVED_BUTTON_DEFAULTS.radius}
      isLoading={isLoading}
      isDisabled={isDisabled}
      aria-label={readText(children).trim() || undefined}
      className={joinClasses(
        styles.curvedButton,
        styles[variant],
        isLoading && styles.loading,
        isDisabled && styles.disabled,
        className,
      )}
      style={
        {
          ...style,
          ...(!useStyleColor && { '--icon-color-default': iconColor }),
          ...(showsProgress && createProgressStyle(percentage)),
        } as CSSProperties
      }
      {...others}
    >
      {showsProgress ? (
        <ReadingProgress styles={styles} before={before} after={after}>
          {children}
        </ReadingProgress>
      ) : (
        <>
          {before}
          {children}
          {after}
        </>
      )}
    </Button>
  );
}

/**
 * The side picks both the class and the test id, such as "left-icon-wrapper".
 */
function IconSlot({ side, children }: { side: 'left' | 'right'; children: ReactNode }) {
  return (
    <span
      className={side === 'left' ? styles.leftIcon : styles.rightIcon}
      data-testid={`${side}-icon-wrapper`}
    >
      {children}
    </span>
  );
}

/** Three of the app's marks that rise one after another. */
function RisingArrows() {
  // Each class is also its element's key, so the three must differ.
  const arrows = [
    styles.firstArrowIconLoadingDiv,
    styles.secondArrowIconLoadingDiv,
    styles.thirdArrowIconLoadingDiv,
  ];
  // Hidden from screen readers, which learn of loading from the `aria-busy` that `Button` sets.
  return (
    <span className={styles.iconLoadingContainer} aria-hidden="true">
      {arrows.map((arrow) => (
        <span key={arrow} className={arrow}>
          <Velmark className={styles.iconLoading} width={7} height={7} enableVwConversion={false} />
        </span>
      ))}
    </span>
  );
}
