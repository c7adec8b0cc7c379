/*
 * Draws a calendar page with two binding marks and a rule below its header; the last two paths
 * form the digits 3 and 1.
 */
import { createIcon } from './createIcon';

export const Calendar = /*#__PURE__*/ createIcon({
  name: 'Calendar',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M3 3h10a.5.5 0 0 1 .5.5V13a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5V3.5A.5.5 0 0 1 3 3Z" {...line} />
      <path d="M5 1.75v2.5" {...line} />
      <path d="M11 1.75v2.5" {...line} />
      <path d="M2.5 6h11" {...line} />
      <path d="M5 8h2.2L5.9 9.4a1.2 1.2 0 1 1-1.05 1.7" {...line} />
      <path d="M9.4 8.7 10.6 8v3.75" {...line} />
    </>
  ),
});
