/*
 * Draws a chevron pointing down, its tip at (8, 11).
 */
import { createIcon } from './createIcon';

export const CaretDown = /*#__PURE__*/ createIcon({
  name: 'CaretDown',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="m3 6 5 5 5-5" {...line} />,
});
