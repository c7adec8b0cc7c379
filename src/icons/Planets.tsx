/*
 * Outlines a ringed planet with two filled dots. The planet is drawn as two arcs with gaps where
 * the ring passes; the ring's arc has radii 6.75 and 2.2, turned by -25 degrees.
 */
import { createIcon } from './createIcon';

export const Planets = /*#__PURE__*/ createIcon({
  name: 'Planets',
  size: 16,
  kind: 'line',
  draw: ({ color, line }) => (
    <>
      <path d="M4.21 9.93A4.25 4.25 0 0 1 11.91 6.34M11.94 9.59A4.25 4.25 0 0 1 6.69 12.04" {...line} />
      <path d="M10.72 4.74A6.75 2.2-25 1 1 3.75 7.99" {...line} />
      <path d="M2.5 13a.75 .75 0 1 0 1.5 0a.75 .75 0 1 0-1.5 0Z" fill={color} />
      <path d="M12 3a.75 .75 0 1 0 1.5 0a.75 .75 0 1 0-1.5 0Z" fill={color} />
    </>
  ),
});
