/*
 * Draws a shaded speech bubble with three dots, and a flat green one in front at the lower right.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const ChatGroupColored = /*#__PURE__*/ createIcon({
  name: 'ChatGroupColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // The dots share one span, 9.4 - 1.05 to 9.4 + 1.05, yet each uses its own paint.
    const { paints, defs } = shadeDown(
      brush,
      '3870_33335',
      ['#107BED', '#37CF0A'],
      [
        [3.25, 18.75],
        [8.35, 10.45],
        [8.35, 10.45],
        [8.35, 10.45],
      ],
    );
    // Used for the rear bubble alone, whose outline stays open where the front one sits; the front
    // one sets its stroke itself.
    const { line } = brush;
    return (
      <>
        <path
          d="M19.25 9.25V5.5A2.25 2.25 0 0 0 17 3.25H5A2.25 2.25 0 0 0 2.75 5.5v7.75A2.25 2.25 0 0 0 5 15.5h.5v3.25l3.5-3.25h1"
          {...line}
          stroke={paints[0]}
        />
        <circle cx="7.25" cy="9.4" r="1.05" fill={paints[1]} />
        <circle cx="11" cy="9.4" r="1.05" fill={paints[2]} />
        <circle cx="14.75" cy="9.4" r="1.05" fill={paints[3]} />
        <path
          d="M14.75 12h4.75a2 2 0 0 1 2 2v2.75a2 2 0 0 1-1.25 1.85V21l-2.75-2.25h-2.75a2 2 0 0 1-2-2V14a2 2 0 0 1 2-2Z"
          stroke="#38D200"
          strokeWidth="1.5"
        />
        {defs}
      </>
    );
  },
});
