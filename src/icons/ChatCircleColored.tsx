/*
 * Draws a round speech bubble with its tail at the lower left, as one path with one shaded stroke.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const ChatCircleColored = /*#__PURE__*/ createIcon({
  name: 'ChatCircleColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    const { paints, defs } = shadeDown(brush, '24747_12755', ['#127DED', '#38D20A'], [[3.00757, 21.0001]]);
    // The `stroke` after the spread wins over one in `line`.
    const { line } = brush;
    return (
      <>
        <path d="M7.7 19.05a8.25 8.25 0 1 0-2.75-2.75L4 20Z" {...line} stroke={paints[0]} />
        {defs}
      </>
    );
  },
});
