/*
 * Draws a white bell on a disc, with a green knob and a drop.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const CoinBell = /*#__PURE__*/ createIcon({
  name: 'CoinBell',
  size: [241, 240],
  kind: 'fixed',
  // The body tilts by 10 degrees about (120, 122); knob and drop are placed separately, so moving
  // it means moving them.
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_7643_120830')}
      <path
        d="M120 88c12.5 0 20 9 20 21v9c0 6 2.5 9.5 6 13.5 2 2.5.5 6.5-3 6.5H97c-3.5 0-5-4-3-6.5 3.5-4 6-7.5 6-13.5v-9c0-12 7.5-21 20-21Z"
        transform="rotate(-10 120 122)"
        fill="white"
      />
      <circle cx="112.701" cy="80.6974" r="5.779" fill="#92E773" />
      {dropDrawing(122.1, 133.8, 170)}
    </>
  ),
});
