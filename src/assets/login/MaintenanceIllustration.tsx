/*
 * Draws two crossed tools over the disc that discFrame makes from the brush and a name.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

/** Crossed tools: the bank has to put something right first. */
export const MaintenanceIllustration = /*#__PURE__*/ createIcon({
  name: 'MaintenanceIllustration',
  size: [241, 240],
  kind: 'fixed',
  // The white tool is painted after the green one and so lies on top where they cross. Both take
  // their stroke width and round ends from the group.
  draw: (brush) => (
    <>
      {discFrame(brush, 'login_maintenance_disc')}
      <g strokeWidth="8" strokeLinecap="round" strokeLinejoin="round">
        <path
          d="m86 86 8-4 14 14-4 8-8 2-12-12ZM104 104l20 20m0 0 8-8 24 24a8 8 0 0 1 0 12l-4 4a8 8 0 0 1-12 0l-24-24Z"
          stroke="#92E773"
        />
        <path
          d="M154 88a20 20 0 0 0-28 24l-40 36a9 9 0 0 0 0 6l0 0a9 9 0 0 0 13 0l37-39a20 20 0 0 0 25-27l-11 10-10-2-2-10Z"
          stroke="white"
        />
      </g>
    </>
  ),
});
