/*
 * Draws a white S-shaped sign on a dimmed disc, with a drop at either end.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const Coin = /*#__PURE__*/ createIcon({
  name: 'Coin',
  size: [241, 240],
  kind: 'fixed',
  // The sign is drawn around the origin, then slanted and moved to (120.5, 120.3). The drops lie
  // opposite each other about that point.
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1170_62289', { dimmed: true })}
      <path
        d="M-3 5a17.5 17.5 0 1 1 0-35h6a17.5 17.5 0 0 1 15.86 10.1 5 5 0 1 1-9.06 4.23A7.5 7.5 0 0 0 3-20h-6A7.5 7.5 0 0 0-3-5h6a17.5 17.5 0 1 1 0 35h-6a17.5 17.5 0 0 1-15.86-10.1 5 5 0 1 1 9.06-4.23A7.5 7.5 0 0 0-3 20h6A7.5 7.5 0 0 0 3 5Z"
        transform="translate(120.5 120.3) skewX(-10)"
        fill="white"
      />
      {dropDrawing(126.7, 66.5, 190)}
      {dropDrawing(114.3, 174.1, 10)}
    </>
  ),
});
