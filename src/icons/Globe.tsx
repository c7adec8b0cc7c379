/*
 * A circle of radius 6, a narrow ellipse as meridian and two parallels.
 */
import { createIcon } from './createIcon';

export const Globe = /*#__PURE__*/ createIcon({
  name: 'Globe',
  size: 16,
  kind: 'line',
  // The parallels end on the circle: at y 6 the half-chord is √(36 − 4) ≈ 5.66, giving x 2.34 to
  // 13.66.
  draw: ({ line }) => (
    <>
      <path d="M2 8a6 6 0 1 0 12 0a6 6 0 1 0-12 0Z" {...line} />
      <path d="M2.34 6h11.32" {...line} />
      <path d="M2.34 10h11.32" {...line} />
      <path d="M5.5 8a2.5 6 0 1 0 5 0a2.5 6 0 1 0-5 0Z" {...line} />
    </>
  ),
});
