/*
 * Draws two buildings that share the wall at x = 9 and stay open at the ground, with three window
 * lines on the left and two on the right.
 */
import { createIcon } from './createIcon';

export const Buildings = /*#__PURE__*/ createIcon({
  name: 'Buildings',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M2.5 13.5V3a.5.5 0 0 1 .5-.5h5.5a.5.5 0 0 1 .5.5v10.5" {...line} />
      <path d="M9 6.5h4a.5.5 0 0 1 .5.5v6.5" {...line} />
      <path d="M4.75 5.25h2" {...line} />
      <path d="M4.75 8h2" {...line} />
      <path d="M4.75 10.75h2" {...line} />
      <path d="M10.75 9h1" {...line} />
      <path d="M10.75 11.25h1" {...line} />
    </>
  ),
});
