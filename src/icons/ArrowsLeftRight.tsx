/*
 * Draws two opposite arrows, the lower one pointing right at height 11, the upper one left at 5.
 */
import { createIcon } from './createIcon';

export const ArrowsLeftRight = /*#__PURE__*/ createIcon({
  name: 'ArrowsLeftRight',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="m11 8.5 2.5 2.5-2.5 2.5" {...line} />
      <path d="M2.5 11h11" {...line} />
      <path d="M5 7.5 2.5 5 5 2.5" {...line} />
      <path d="M13.5 5h-11" {...line} />
    </>
  ),
});
