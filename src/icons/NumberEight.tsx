/*
 * Draws an 8 from two circles that touch at y 7.35 (4.55 + 2.8 and 10.8 - 3.45).
 */
import { createIcon } from './createIcon';

export const NumberEight = /*#__PURE__*/ createIcon({
  name: 'NumberEight',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.2 4.55a2.8 2.8 0 1 0 5.6 0a2.8 2.8 0 1 0-5.6 0Z" {...line} />
      <path d="M4.55 10.8a3.45 3.45 0 1 0 6.9 0a3.45 3.45 0 1 0-6.9 0Z" {...line} />
    </>
  ),
});
