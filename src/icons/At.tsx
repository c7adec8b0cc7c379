/*
 * Draws an at sign: a small ring whose tail runs into an open outer arc.
 */
import { createIcon } from './createIcon';

export const At = /*#__PURE__*/ createIcon({
  name: 'At',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M5.5 8a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0Z" {...line} />
      <path d="M10.5 5.5v3.25a1.75 1.75 0 0 0 3.5 0V8a6 6 0 1 0-2.4 4.8" {...line} />
    </>
  ),
});
