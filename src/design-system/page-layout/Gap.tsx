/*
 * Draws an empty span sized by a CSS variable in one direction and filling its parent in the
 * other.
 */
import { type CSSProperties, memo } from 'react';

interface GapProps {
  /** In gutters of 4 px. */
  scale?: number;
  direction?: 'horizontal' | 'vertical';
}

/** A spacer of fixed size. */
export const Gap = memo(function Gap({ scale = 2, direction = 'horizontal' }: GapProps) {
  // A scale of 3 gives three gutters; a null, which the default does not replace, gives one.
  const size =
    typeof scale === 'number' ? `calc(${scale} * var(--nalvo-gutter-xxs))` : 'var(--nalvo-gutter-xxs)';
  const box: CSSProperties =
    direction === 'vertical'
      ? { display: 'block', width: '100%', height: size }
      : { display: 'inline-block', width: size, height: '100%' };
  return <span aria-hidden="false" style={{ ...box, flexShrink: 0 }} />;
});
