/*
 * Draws a 4 in two strokes; the upright crosses the bar at 9.75,10.75.
 */
import { createIcon } from './createIcon';

export const NumberFour = /*#__PURE__*/ createIcon({
  name: 'NumberFour',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M8.25 1.75 4 10.75h8.5" {...line} />
      <path d="M9.75 6.5v7.75" {...line} />
    </>
  ),
});
