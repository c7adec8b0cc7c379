/*
 * A question mark in a ring; the hook is stroked, but its dot is a circle filled with the brush
 * colour.
 */
import { createIcon } from './createIcon';

export const Help = /*#__PURE__*/ createIcon({
  name: 'Help',
  size: 24,
  kind: 'line',
  strokeWidth: 1.5,
  draw: ({ color, line }) => (
    <>
      <path d="M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0Z" {...line} />
      <path d="M9.4 9.6a2.6 2.6 0 1 1 3.9 2.25c-.85.5-1.3 1-1.3 1.75v.15" {...line} />
      <circle cx="12" cy="16.75" r="1.05" fill={color} />
    </>
  ),
});
