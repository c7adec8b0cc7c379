/*
 * Draws two arcs that turn clockwise, each ending in the corner of its arrowhead, at (13.11, 6.25)
 * and (2.89, 9.75).
 */
import { createIcon } from './createIcon';

export const ArrowsClockwise = /*#__PURE__*/ createIcon({
  name: 'ArrowsClockwise',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M13.11 3.1v3.15H9.96" {...line} />
      <path d="M2.89 6.25a5.4 5.4 0 0 1 10.22 0" {...line} />
      <path d="M2.89 12.9V9.75h3.15" {...line} />
      <path d="M13.11 9.75a5.4 5.4 0 0 1-10.22 0" {...line} />
    </>
  ),
});
