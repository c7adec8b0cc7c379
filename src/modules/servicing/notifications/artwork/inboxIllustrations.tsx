/*
 * Draws two grey pictures, a sheet under a magnifier and a mailbox, from a shared ground colour,
 * outline style and pair of clouds.
 */
import { createIcon } from '@/icons/createIcon';

const GROUND = '#EFF0F2';
/**
 * An attribute written after the spread wins, which is how the magnifier's handle gets width 3
 * instead of 2.
 */
const LINE = { stroke: '#A4A8AE', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/**
 * The clouds reach about 32 units to the right of x, so 76 ends near 108 in a picture 109 wide,
 * and 98 near 130 in one of 132.
 */
const drawClouds = (x: number) => (
  <g transform={`translate(${x} 62)`} fill="#DFE1E4">
    <path d="M7 22a6 6 0 0 1 0-12 8 8 0 0 1 15-1 6.5 6.5 0 0 1 0 13Z" />
    <path d="M22 6a3 3 0 0 1 1-5.8 4 4 0 0 1 7 1.3A2.3 2.3 0 0 1 30 6Z" />
  </g>
);

/** A sheet under a magnifier. */
export const EmptyInboxIllustration = /*#__PURE__*/ createIcon({
  name: 'EmptyInboxIllustration',
  size: [109, 88],
  kind: 'fixed',
  // The lens has a white fill and follows the sheet, so it hides the part of the sheet's edge
  // beneath it.
  draw: () => (
    <>
      <circle cx="52" cy="44" r="44" fill={GROUND} />
      <rect x="31" y="17" width="39" height="51" rx="5" fill="white" {...LINE} />
      <path d="M39 29h23M39 37h23M39 45h11" {...LINE} />
      <circle cx="65" cy="57" r="10" fill="white" {...LINE} />
      <path d="m72.5 64.5 6 6" {...LINE} strokeWidth={3} />
      {drawClouds(76)}
    </>
  ),
});

/** A mailbox on its post. */
export const NotificationsOffIllustration = /*#__PURE__*/ createIcon({
  name: 'NotificationsOffIllustration',
  size: [132, 88],
  kind: 'fixed',
  draw: () => (
    <>
      <ellipse cx="64" cy="44" rx="54" ry="44" fill={GROUND} />
      <path d="M61 52h8v26h-8Z" fill="white" {...LINE} />
      <path d="M37 52V35a13 13 0 0 1 13-13h29a13 13 0 0 1 13 13v17Z" fill="white" {...LINE} />
      <path d="M50 22a13 13 0 0 1 13 13v17M45 38h10M73 38h13v6h-5v-6M52 78h26" {...LINE} />
      {drawClouds(98)}
    </>
  ),
});
