/*
 * Draws a chevron pointing up, its tip at (8, 5).
 */
import { createIcon } from './createIcon';

export const CaretUp = /*#__PURE__*/ createIcon({
  name: 'CaretUp',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="m3 10 5-5 5 5" {...line} />,
});
