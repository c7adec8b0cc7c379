/*
 * Draws a dollar sign in a ring, where ring, S-curve and the two ticks take separate paints from
 * one shadeDown call.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const DollarCircleColored = /*#__PURE__*/ createIcon({
  name: 'DollarCircleColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // Paints are picked by position in the range list, and each range is the vertical extent of
    // its shape: the ring spans y 3 to 21, the top tick 6.25 to 8. Moving a shape means updating
    // its pair.
    const { paints, defs } = shadeDown(
      brush,
      '6054_102394',
      ['#0F7AED', '#38D200'],
      [
        [3, 21],
        [8, 16],
        [6.25, 8],
        [16, 17.75],
      ],
    );
    // The stroke prop must follow the line spread, or a stroke inside line would win.
    const { line } = brush;
    return (
      <>
        <path d="M3 12a9 9 0 1 0 18 0a9 9 0 1 0-18 0Z" {...line} stroke={paints[0]} />
        <path
          d="M14.7 9.8C14.5 8.7 13.5 8 12 8c-1.6 0-2.7.75-2.7 1.95 0 2.8 5.4 1.25 5.4 4.1 0 1.2-1.1 1.95-2.7 1.95-1.5 0-2.5-.7-2.7-1.8"
          {...line}
          stroke={paints[1]}
        />
        <path d="M12 6.25V8" {...line} stroke={paints[2]} />
        <path d="M12 16v1.75" {...line} stroke={paints[3]} />
        {defs}
      </>
    );
  },
});
