/*
 * A person with a tie: a flat blue head, with shoulders and tie painted by shadeDown.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const HeroExpert = /*#__PURE__*/ createIcon({
  name: 'HeroExpert',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // Ranges follow the shapes' vertical extents, shoulders y 13.5 to 21 and tie 13.5 to 20.5, and
    // paints come back in that order.
    const { paints, defs } = shadeDown(
      brush,
      '4556_26563',
      ['#0F7AED', '#38D200'],
      [
        [13.5, 21],
        [13.5, 20.5],
      ],
    );
    // Just strokeWidth is taken from line; caps and joins are set per shape.
    const { line } = brush;
    return (
      <>
        <rect
          x="8.25"
          y="3"
          width="7.5"
          height="7.5"
          rx="3.75"
          stroke="#0F7AED"
          strokeWidth={line.strokeWidth}
        />
        <path
          d="M3 21c0-4.5 3.75-7.5 9-7.5s9 3 9 7.5"
          stroke={paints[0]}
          strokeWidth={line.strokeWidth}
          strokeLinecap="round"
        />
        <path
          d="M12 13.5 13.75 16 12 20.5 10.25 16Z"
          stroke={paints[1]}
          strokeWidth={line.strokeWidth}
          strokeLinejoin="round"
        />
        {defs}
      </>
    );
  },
});
