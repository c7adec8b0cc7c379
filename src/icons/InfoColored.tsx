/*
 * Draws an info sign whose circle and stem are stroked with paints from shadeDown; the defs it
 * returns are rendered along with them.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const InfoColored = /*#__PURE__*/ createIcon({
  name: 'InfoColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // Pairs and paints share their order, and each pair is its shape's top and bottom: 3 to 21 for
    // the circle, 11 to 16.5 for the stem.
    const { paints, defs } = shadeDown(
      brush,
      '3005_3330',
      ['#0F7AED', '#38D200'],
      [
        [3, 21],
        [11, 16.5],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path d="M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0Z" {...line} stroke={paints[0]} />
        <path d="M11 11h.5a.5.5 0 0 1 .5.5V16a.5.5 0 0 0 .5.5h.5" {...line} stroke={paints[1]} />
        <circle cx="11.75" cy="7.75" r="1.1" fill="#107BED" />
        {defs}
      </>
    );
  },
});
