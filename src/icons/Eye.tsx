/*
 * An almond outline around a circle of radius 2.5 at (8, 8), the circle being built from two half
 * arcs.
 */
import { createIcon } from './createIcon';

export const Eye = /*#__PURE__*/ createIcon({
  name: 'Eye',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M1 8c1.6-3 4.1-4.5 7-4.5S13.4 5 15 8c-1.6 3-4.1 4.5-7 4.5S2.6 11 1 8Z" {...line} />
      <path d="M5.5 8a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z" {...line} />
    </>
  ),
});
