/*
 * A blue laptop screen over a green base, with a green arrow at the upper right.
 */
import { createIcon } from './createIcon';

export const HeroOnlinebanking = /*#__PURE__*/ createIcon({
  name: 'HeroOnlinebanking',
  size: 64,
  kind: 'fixed',
  // The screen's corner is notched at x 34.5 and y 26 to make room for the arrow, whose tail
  // starts at x 40.5.
  draw: () => (
    <>
      <path d="M5.5 52.5A3.5 3.5 0 0 1 9 49h46a3.5 3.5 0 1 1 0 7H9a3.5 3.5 0 0 1-3.5-3.5" fill="#38D200" />
      <path
        d="M9 13a5 5 0 0 1 5-5h19c.83 0 1.5.67 1.5 1.5V21a5 5 0 0 0 5 5h14c.83 0 1.5.67 1.5 1.5v13a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5z"
        fill="#0F7AED"
      />
      <path
        d="M43.25 16.75a2.75 2.75 0 1 1 0-5.5h5.27A2.75 2.75 0 0 1 52.88 8l3.71 3.7a3.25 3.25 0 0 1 0 4.6L52.9 20a2.75 2.75 0 0 1-4.36-3.25z"
        fill="#38D200"
        fillRule="evenodd"
        clipRule="evenodd"
      />
    </>
  ),
});
