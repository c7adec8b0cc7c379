/*
 * Draws a left arrow whose shaft and head meet at (2, 8).
 */
import { createIcon } from './createIcon';

export const ArrowLeft = /*#__PURE__*/ createIcon({
  name: 'ArrowLeft',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M14 8H2" {...line} />
      <path d="M6.5 3.5 2 8l4.5 4.5" {...line} />
    </>
  ),
});
