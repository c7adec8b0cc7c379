/*
 * Draws two adjoining buildings with windows, each stroke shaded by a paint of its own.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const BuildingColored = /*#__PURE__*/ createIcon({
  name: 'BuildingColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // Spans and `paints` share their order, so a new span in the middle shifts the indexes below.
    // A flat line has no height and gets a span of one: the window at 11.5 takes 11.5 to 12.5.
    const { paints, defs } = shadeDown(
      brush,
      '3870_33289',
      ['#107BED', '#37CF0A'],
      [
        [3, 21],
        [9, 21],
        [7.5, 8.5],
        [11.5, 12.5],
        [15.5, 16.5],
        [13, 14],
        [17, 18],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path d="M3.75 21V4a1 1 0 0 1 1-1h8.5a1 1 0 0 1 1 1v17" {...line} stroke={paints[0]} />
        <path d="M14.25 9h5a1 1 0 0 1 1 1v11" {...line} stroke={paints[1]} />
        <path d="M7.25 7.5h3.5" {...line} stroke={paints[2]} />
        <path d="M7.25 11.5h3.5" {...line} stroke={paints[3]} />
        <path d="M7.25 15.5h3.5" {...line} stroke={paints[4]} />
        <path d="M17 13h.75" {...line} stroke={paints[5]} />
        <path d="M17 17h.75" {...line} stroke={paints[6]} />
        {defs}
      </>
    );
  },
});
