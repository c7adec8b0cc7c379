import type { CSSProperties, ReactNode } from 'react';
import { readText } from '../text/readText';

interface ReadingProgressProps {
  styles: Readonly<Record<string, string | undefined>>;
  before?: ReactNode;
  after?: ReactNode;
  children: ReactNode;
}

/**
 * A button's content, drawn once in its own colour and once, right over it, in the colour that it has where the fill
 * has arrived. The second copy is clipped to the fill's width; its text is drawn by the style sheet, so that the page
 * holds it once.
 */
export function ReadingProgress({ styles, before, after, children }: ReadingProgressProps) {
  return (
    <span className={styles.scrollContentWrapper}>
      <span className={styles.scrollRemaining} data-testid="scroll-remaining">
        {before}
        {children}
        {after}
      </span>
      <span className={styles.scrollCompleted} data-testid="scroll-completed" aria-hidden="true">
        {before}
        <span data-text={readText(children)} />
        {after}
      </span>
    </span>
  );
}

/** How far the button's background layer reaches. */
export function createProgressStyle(percentage: number): CSSProperties {
  return { '--scroll-progress': `${Math.min(100, Math.max(0, percentage))}%` } as CSSProperties;
}
