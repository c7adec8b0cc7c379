/*
 * Draws a 5 in one open stroke, from the flag to the bowl.
 */
import { createIcon } from './createIcon';

export const NumberFive = /*#__PURE__*/ createIcon({
  name: 'NumberFive',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M11.25 1.75H5.6L4.9 7.7a3.95 3.95 0 1 1-.4 4.6" {...line} />,
});
