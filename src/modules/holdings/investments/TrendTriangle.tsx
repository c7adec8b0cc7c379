/*
 * Makes the small solid triangle that marks a trend; callers turn or colour it.
 */
import { createIcon } from '@/icons/createIcon';

/** Points up. */
export const TrendTriangle = /*#__PURE__*/ createIcon({
  name: 'TrendTriangle',
  size: [10, 8],
  kind: 'solid',
  draw: ({ color }) => <path d="M5 0.5 9.5 7.5H.5Z" fill={color} />,
});
