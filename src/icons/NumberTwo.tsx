/*
 * Draws a 2 in one stroke: the hook, the diagonal, the base.
 */
import { createIcon } from './createIcon';

export const NumberTwo = /*#__PURE__*/ createIcon({
  name: 'NumberTwo',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M4.25 5.5a3.75 3.75 0 1 1 6.4 2.65L4 14.25h8.25" {...line} />,
});
