/*
 * Draws a bank front of roof, four columns and two ground lines, each stroked with its own paint
 * from shadeDown.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const LoanColored = /*#__PURE__*/ createIcon({
  name: 'LoanColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    const { line, id, url } = brush;
    // Not placed in the markup below: it is handed to shadeDown, and the group's clipPath relies
    // on the returned defs carrying it.
    const frame = (
      <clipPath id={id('clip0_3005_3242')}>
        <rect width="24" height="24" fill="white" />
      </clipPath>
    );
    // Pairs follow the order of the paths, so paints[0] runs from 3 to 8.5 like the roof. The two
    // horizontal lines have no height of their own, so their pairs span one unit, such as 16.5 to
    // 17.5.
    const { paints, defs } = shadeDown(
      brush,
      '3005_3242',
      ['#0F7AED', '#38D200'],
      [
        [3, 8.5],
        [8.5, 16.5],
        [8.5, 16.5],
        [8.5, 16.5],
        [8.5, 16.5],
        [16.5, 17.5],
        [19.75, 20.75],
      ],
      frame,
    );
    return (
      <>
        <g clipPath={url('clip0_3005_3242')}>
          <path d="M12 3l9 5.5H3Z" {...line} stroke={paints[0]} />
          <path d="M5.5 8.5v8" {...line} stroke={paints[1]} />
          <path d="M9.75 8.5v8" {...line} stroke={paints[2]} />
          <path d="M14.25 8.5v8" {...line} stroke={paints[3]} />
          <path d="M18.5 8.5v8" {...line} stroke={paints[4]} />
          <path d="M4 16.5h16" {...line} stroke={paints[5]} />
          <path d="M2.5 19.75h19" {...line} stroke={paints[6]} />
        </g>
        {defs}
      </>
    );
  },
});
