import type { ComponentProps, CSSProperties } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './GradientCard.module.css';

export interface GradientCardProps extends ComponentProps<'div'> {
  borderWidth?: CSSProperties['borderWidth'];
  borderRadius?: CSSProperties['borderRadius'];
  /** What shows through the border, and anything else that the card's style shall say. */
  borderColorStyle?: CSSProperties;
}

/** A white card inside a line that fades from blue to green. */
export function GradientCard({
  borderWidth,
  borderRadius,
  borderColorStyle,
  className,
  style,
  ...others
}: GradientCardProps) {
  return (
    <div
      className={joinClasses(styles.gradientCard, className)}
      style={{
        ...style,
        ...(borderWidth !== undefined && { borderWidth }),
        ...(borderRadius !== undefined && { borderRadius }),
        ...borderColorStyle,
      }}
      {...others}
    />
  );
}
