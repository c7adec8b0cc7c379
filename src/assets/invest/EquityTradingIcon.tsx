/*
 * Draws a window with a rising line in flat colours.
 */
import { createIcon } from '@/icons/createIcon';

/** A window with a chart in it. */
export const EquityTradingIcon = /*#__PURE__*/ createIcon({
  name: 'EquityTradingIcon',
  size: 47,
  kind: 'fixed',
  // The green strip lies over the blue window and repeats its corner radius of 6, so the upper
  // corners match.
  draw: () => (
    <>
      <rect x="3.5" y="6" width="40" height="35" rx="6" fill="#0F7AED" />
      <path d="M3.5 14v-2a6 6 0 0 1 6-6h28a6 6 0 0 1 6 6v2z" fill="#38D200" />
      <path
        d="m10 33 8-8 7 6 12-11"
        stroke="white"
        strokeWidth="3"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  ),
});
