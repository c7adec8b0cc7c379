/*
 * Draws a chevron pointing left, its tip at (5, 8).
 */
import { createIcon } from './createIcon';

export const CaretLeft = /*#__PURE__*/ createIcon({
  name: 'CaretLeft',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M10 3 5 8l5 5" {...line} />,
});
