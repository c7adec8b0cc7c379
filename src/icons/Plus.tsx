/*
 * Draws a plus from two 11-unit strokes that cross at 8,8.
 */
import { createIcon } from './createIcon';

export const Plus = /*#__PURE__*/ createIcon({
  name: 'Plus',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 8h11" {...line} />
      <path d="M8 2.5v11" {...line} />
    </>
  ),
});
