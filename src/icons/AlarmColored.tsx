/*
 * Draws an alarm light with rays, its dome shaded from blue to green and the rest in flat colours.
 */
import { createIcon } from './createIcon';
import { shadeDown } from './shadeDown';

export const AlarmColored = /*#__PURE__*/ createIcon({
  name: 'AlarmColored',
  size: 24,
  kind: 'fixed',
  strokeWidth: 1.5,
  draw: (brush) => {
    // The pair 7.5, 17 matches the dome's top (12.75 - 5.25) and foot. `defs` has to be rendered
    // along with the paths that use `paints`.
    const { paints, defs } = shadeDown(brush, '3005_3273', ['#127DED', '#38D20A'], [[7.5, 17]]);
    const { line } = brush;
    return (
      <>
        <path d="M6.75 17v-4.25a5.25 5.25 0 0 1 10.5 0V17" {...line} stroke={paints[0]} />
        <path d="M5 17h14a1 1 0 0 1 1 1v2.5H4V18a1 1 0 0 1 1-1Z" {...line} stroke="#37CE13" />
        <path d="M2 12.25h1.75" {...line} stroke="#127DED" />
        <path d="M20.25 12.25H22" {...line} stroke="#127DED" />
        <path d="M12 2.5v1.75" {...line} stroke="#127DED" />
        <path d="m4.9 5.15 1.25 1.25" {...line} stroke="#127DED" />
        <path d="m19.1 5.15-1.25 1.25" {...line} stroke="#127DED" />
        {defs}
      </>
    );
  },
});
