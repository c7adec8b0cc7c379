/*
 * Draws blue chart axes with a green line climbing between them. Both are filled outlines, not
 * strokes, so their thickness lies in the path data and has to be changed there.
 */
import { createIcon } from './createIcon';

export const HeroStockmarket = /*#__PURE__*/ createIcon({
  name: 'HeroStockmarket',
  size: 64,
  kind: 'fixed',
  draw: () => (
    <>
      <path
        d="M10.5 10A3.5 3.5 0 0 0 7 13.5V52a5 5 0 0 0 5 5h38.5a3.5 3.5 0 1 0 0-7H14V13.5a3.5 3.5 0 0 0-3.5-3.5"
        fill="#0F7AED"
        fillRule="evenodd"
        clipRule="evenodd"
      />
      <path
        d="M22 39a3.25 3.25 0 0 0 4.56-.53l5.3-6.68 4.15 3.9a4.75 4.75 0 0 0 7.15-.75L55.3 17.52a3.25 3.25 0 0 0-.8-4.52h-.01a3.25 3.25 0 0 0-4.52.8l-11 15.76-4.07-3.82a4.75 4.75 0 0 0-6.97.52l-6.47 8.18A3.25 3.25 0 0 0 22 39"
        fill="#38D200"
      />
    </>
  ),
});
