/*
 * Draws a round speech bubble with two text lines, all three strokes shaded.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const ChatCircleTextColored = /*#__PURE__*/ createIcon({
  name: 'ChatCircleTextColored',
  size: [25, 24],
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // One span per path, in drawing order. The flat line at 10.5 gets 10.5 to 11.5, as it has no
    // height of its own.
    const { paints, defs } = shadeDown(
      brush,
      '39529_137205',
      ['#107BED', '#37CF0A'],
      [
        [3.75, 20.25],
        [10.5, 11.5],
        [13.75, 14.75],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path d="M8.2 19.05a8.25 8.25 0 1 0-2.75-2.75L4.5 20Z" {...line} stroke={paints[0]} />
        <path d="M9.25 10.5h6.5" {...line} stroke={paints[1]} />
        <path d="M9.25 13.75h6.5" {...line} stroke={paints[2]} />
        {defs}
      </>
    );
  },
});
