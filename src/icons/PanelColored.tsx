/*
 * Outlines a card with a stripe and two short dashes. The frame alone takes a gradient, while the
 * other strokes name flat colours after the line spread.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const PanelColored = /*#__PURE__*/ createIcon({
  name: 'PanelColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // One pair yields the one paint used, and it matches the frame's top and bottom, 5.25 and
    // 18.75.
    const { paints, defs } = shadeDown(brush, '6054_102409', ['#0F7AED', '#38D200'], [[5.25, 18.75]]);
    const { line } = brush;
    return (
      <>
        <path
          d="M5 5.25h14a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-9.5a2 2 0 0 1 2-2Z"
          {...line}
          stroke={paints[0]}
        />
        <path d="M3 9.5h18" {...line} stroke="#0F7AED" />
        <path d="M12.5 15h1.5" {...line} stroke="#39D301" />
        <path d="M16.5 15H18" {...line} stroke="#39D301" />
        {defs}
      </>
    );
  },
});
