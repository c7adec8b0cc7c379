/*
 * Draws a blue magnifying glass from two strokes; the handle starts at 40,40, inside the ring's
 * thickness, so the two join.
 */
import { createIcon } from './createIcon';

export const HeroSearch = /*#__PURE__*/ createIcon({
  name: 'HeroSearch',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path d="M10 27a17 17 0 1 0 34 0a17 17 0 1 0-34 0Z" stroke="#0F7AED" strokeWidth="5" />
      <path d="m40 40 13 13" stroke="#0F7AED" strokeWidth="7" strokeLinecap="round" />
    </>
  ),
});
