/*
 * Draws an info sign from a stroked circle and stem; the dot is filled with color instead, being a
 * solid shape.
 */
import { createIcon } from './createIcon';

export const Info = /*#__PURE__*/ createIcon({
  name: 'Info',
  size: 16,
  kind: 'line',
  draw: ({ color, line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M7.25 7.25h.3a.5.5 0 0 1 .5.5v2.75a.5.5 0 0 0 .5.5h.2" {...line} />
      <path d="M7.1 5.1a.75 .75 0 1 0 1.5 0a.75 .75 0 1 0-1.5 0Z" fill={color} />
    </>
  ),
});
