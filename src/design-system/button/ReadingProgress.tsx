import type { CSSProperties, ReactNode } from 'react';

interface ReadingProgressProps {
  styles: Readonly<Record<string, string | undefined>>;
  children: ReactNode;
}

/**
 * A button's content, drawn once in its own colour and once, right over it, in the colour that it has where the fill
 * has arrived. The second copy is clipped to the fill's width.
 */
export function ReadingProgress({ styles, children }: ReadingProgressProps) {
  return (
    <span className={styles.scrollContentWrapper}>
      <span className={styles.scrollRemaining} data-testid="scroll-remaining">
        {children}
      </span>
      <span className={styles.scrollCompleted} data-testid="scroll-completed" aria-hidden="true">
        {children}
      </span>
    </span>
  );
}

/** How far the button's background layer reaches. */
export function createProgressStyle(percentage: number): CSSProperties {
  return { '--scroll-progress': `${Math.min(100, Math.max(0, percentage))}%` } as CSSProperties;
}
