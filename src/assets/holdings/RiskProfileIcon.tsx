/*
 * Draws a gauge in flat colours, so its draw function needs no ids from the brush.
 */
import { createIcon } from '@/icons/createIcon';

/** A gauge whose needle points into the green. */
export const RiskProfileIcon = /*#__PURE__*/ createIcon({
  name: 'RiskProfileIcon',
  size: 24,
  kind: 'fixed',
  // The three arcs grow stronger in colour from left to right. The hub is painted after the needle
  // to cover its lower end.
  draw: () => (
    <>
      <g strokeWidth="3" strokeLinecap="round">
        <path d="M3.5 17a8.5 8.5 0 0 1 2.2-6.8" stroke="#B8EFA4" />
        <path d="M8.8 7.6a8.5 8.5 0 0 1 6.4 0" stroke="#7ADE5A" />
        <path d="M18.3 10.2a8.5 8.5 0 0 1 2.2 6.8" stroke="#38D200" />
      </g>
      <path d="m12 17 4.5-5" stroke="#0574EA" strokeWidth="2" strokeLinecap="round" />
      <circle cx="12" cy="17" r="2" fill="#0574EA" />
    </>
  ),
});
