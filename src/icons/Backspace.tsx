/*
 * Draws a key shape pointing left, with a cross whose strokes meet at (9.2, 8).
 */
import { createIcon } from './createIcon';

export const Backspace = /*#__PURE__*/ createIcon({
  name: 'Backspace',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.6 3.5h7.9a.5.5 0 0 1 .5.5v8a.5.5 0 0 1-.5.5H5.6L1.2 8Z" {...line} />
      <path d="m11.1 6.1-3.8 3.8" {...line} />
      <path d="M11.1 9.9 7.3 6.1" {...line} />
    </>
  ),
});
