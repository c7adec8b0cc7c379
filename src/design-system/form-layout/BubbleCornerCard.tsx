import type { ReactNode } from 'react';
import { joinClasses } from '../styles/joinClasses';
import styles from './BubbleCornerCard.module.css';

export interface BubbleCornerCardProps {
  children?: ReactNode;
  variant?: 'light' | 'dark';
  className?: string;
  scrollable?: boolean;
  /** Rounds the top right corner inwards, in place of the curve that rises above it. */
  hideCornerBubble?: boolean;
  /** Whether the card fills the height that is left. */
  growContent?: boolean;
}

/** The panel whose top right edge curves up into what lies above. */
export function BubbleCornerCard({
  children,
  variant = 'light',
  className,
  scrollable = false,
  hideCornerBubble = false,
  growContent = false,
}: BubbleCornerCardProps) {
  return (
    <div
      className={joinClasses(
        styles.container,
        styles[variant],
        className,
        growContent && styles.growContent,
        hideCornerBubble && styles.hideCornerBubble,
        scrollable && styles.scrollable,
      )}
    >
      {children}
    </div>
  );
}
