/*
 * Draws an empty calendar page, from the same four paths as `Calendar` without its digits; keep
 * the two outlines alike.
 */
import { createIcon } from './createIcon';

export const CalendarBlank = /*#__PURE__*/ createIcon({
  name: 'CalendarBlank',
  size: 16,
  kind: 'line',
  draw: ({ line }) => (
    <>
      <path d="M3 3h10a.5.5 0 0 1 .5.5V13a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5V3.5A.5.5 0 0 1 3 3Z" {...line} />
      <path d="M5 1.75v2.5" {...line} />
      <path d="M11 1.75v2.5" {...line} />
      <path d="M2.5 6h11" {...line} />
    </>
  ),
});
