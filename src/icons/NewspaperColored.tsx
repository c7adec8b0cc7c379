/*
 * Draws a newspaper with gradient strokes for both pages and the middle text line; the text lines
 * above and below it take flat blue and green.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const NewspaperColored = /*#__PURE__*/ createIcon({
  name: 'NewspaperColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // Both pages run from y 4 to 20. The text line at y 12 has no height, so its pair spans one
    // unit, 12 to 13.
    const { paints, defs } = shadeDown(
      brush,
      '52489_119212',
      ['#0F7AED', '#38D200'],
      [
        [4, 20],
        [4, 20],
        [12, 13],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path d="M6.5 4h13A1.5 1.5 0 0 1 21 5.5v13a1.5 1.5 0 0 1-1.5 1.5H4.75" {...line} stroke={paints[0]} />
        <path d="M6.5 4v14.25a1.75 1.75 0 0 1-3.5 0V9h3.5" {...line} stroke={paints[1]} />
        <path d="M10 8.25h7.5" {...line} stroke="#0F7AED" />
        <path d="M10 12h7.5" {...line} stroke={paints[2]} />
        <path d="M10 15.75h7.5" {...line} stroke="#39D301" />
        {defs}
      </>
    );
  },
});
