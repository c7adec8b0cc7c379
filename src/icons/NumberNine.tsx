/*
 * Draws a 9 whose tail starts on the circle's rim, 4 units from its centre at 8,5.75.
 */
import { createIcon } from './createIcon';

export const NumberNine = /*#__PURE__*/ createIcon({
  name: 'NumberNine',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M11.29 8.02 7 14.25" {...line} />
      <path d="M4 5.75a4 4 0 1 0 8 0a4 4 0 1 0-8 0Z" {...line} />
    </>
  ),
});
