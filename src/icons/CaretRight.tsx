/*
 * Draws a chevron pointing right, its tip at (11, 8).
 */
import { createIcon } from './createIcon';

export const CaretRight = /*#__PURE__*/ createIcon({
  name: 'CaretRight',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="m6 3 5 5-5 5" {...line} />,
});
