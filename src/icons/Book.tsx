/*
 * Draws a closed book; cover and lower page edge both start at (3, 13).
 */
import { createIcon } from './createIcon';

export const Book = /*#__PURE__*/ createIcon({
  name: 'Book',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M3 13V3.5A1.5 1.5 0 0 1 4.5 2H13v9.5H4.5A1.5 1.5 0 0 0 3 13Z" {...line} />
      <path d="M3 13a1.5 1.5 0 0 0 1.5 1.5H12" {...line} />
    </>
  ),
});
