/*
 * Draws a right arrow inside a ring of radius 6, which two half-circle arcs close around (8, 8).
 */
import { createIcon } from './createIcon';

export const ArrowCircleRight = /*#__PURE__*/ createIcon({
  name: 'ArrowCircleRight',
  size: 16,
  kind: 'line',
  draw: ({ stroke, line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...stroke} strokeMiterlimit={10} />
      <path d="M8.5 5.5 11 8l-2.5 2.5" {...line} />
      <path d="M5 8h6" {...line} />
    </>
  ),
});
