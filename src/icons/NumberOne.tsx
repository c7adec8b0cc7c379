/*
 * Draws a 1 in one stroke, flag first, down to y 14.25.
 */
import { createIcon } from './createIcon';

export const NumberOne = /*#__PURE__*/ createIcon({
  name: 'NumberOne',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="m5.75 4.25 3-2.5v12.5" {...line} />,
});
