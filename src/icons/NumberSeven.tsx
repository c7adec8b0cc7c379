/*
 * Draws a 7 in one stroke, bar first, down to y 14.25.
 */
import { createIcon } from './createIcon';

export const NumberSeven = /*#__PURE__*/ createIcon({
  name: 'NumberSeven',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M4.25 1.75H12l-5.1 12.5" {...line} />,
});
