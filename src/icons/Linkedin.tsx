/*
 * Draws the letters "in" in white on a black disc, so the disc has to come first. One path holds
 * the dot and stem of the i, the other the n; both letters stand on y 32.
 */
import { createIcon } from './createIcon';

export const Linkedin = /*#__PURE__*/ createIcon({
  name: 'Linkedin',
  size: 45,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M0 22.5a22.5 22.5 0 1 0 45 0a22.5 22.5 0 1 0-45 0Z"
        fill="black"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M13.75 13a2 2 0 1 0 0 4 2 2 0 0 0 0-4ZM12 19.5h3.5V32H12Z"
        fill="white"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M19 19.5h3.5v1.6c.9-1.2 2.3-1.9 4-1.9 3.3 0 5.250 2 5.250 5.6V32h-3.5v-6.6c0-2-1-3-2.6-3-1.9 0-3.150 1.3-3.150 3.3V32H19Z"
        fill="white"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
