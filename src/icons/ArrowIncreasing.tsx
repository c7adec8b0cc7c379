/*
 * Draws a green block arrow pointing up, with a bar below it.
 */
import { createIcon } from './createIcon';
import { wideGamutStroke } from './wideGamut';

export const ArrowIncreasing = /*#__PURE__*/ createIcon({
  name: 'ArrowIncreasing',
  size: [16, 17],
  kind: 'fixed',
  // Mirrors `ArrowDecreasing` at height 17: its tip at 14 becomes 3, its bar at 2.5 becomes 14.5.
  draw: () => (
    <>
      <path
        d="M5.5 12V8.5H2.75L8 3l5.25 5.5H10.5V12Z"
        stroke="#38D200"
        strokeLinecap="round"
        strokeLinejoin="round"
        style={wideGamutStroke('#38D200')}
      />
      <path
        d="M5.5 14.5h5"
        stroke="#38D200"
        strokeLinecap="round"
        strokeLinejoin="round"
        style={wideGamutStroke('#38D200')}
      />
    </>
  ),
});
