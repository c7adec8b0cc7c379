import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const ShieldWarningColored = /*#__PURE__*/ createIcon({
  name: 'ShieldWarningColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    const { paints, defs } = shadeDown(
      brush,
      '6287_1542',
      ['#107BED', '#37CF0A'],
      [
        [3.75, 21],
        [8, 12.5],
        [14.85, 16.95],
      ],
    );
    const { line } = brush;
    return (
      <>
        <path
          d="M5 3.75h14a1 1 0 0 1 1 1V11c0 5-3 8.3-8 10-5-1.7-8-5-8-10V4.75a1 1 0 0 1 1-1Z"
          {...line}
          stroke={paints[0]}
        />
        <path d="M12 8v4.5" {...line} stroke={paints[1]} />
        <circle cx="12" cy="15.9" r="1.05" fill={paints[2]} />
        {defs}
      </>
    );
  },
});
