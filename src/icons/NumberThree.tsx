/*
 * Draws a flat-topped 3 in one stroke, its diagonal leading into the bowl.
 */
import { createIcon } from './createIcon';

export const NumberThree = /*#__PURE__*/ createIcon({
  name: 'NumberThree',
  size: 16,
  kind: 'line',
  draw: ({ line }) => <path d="M4.5 1.75h7l-3.9 5H8a3.75 3.75 0 1 1-3.4 5.35" {...line} />,
});
