/*
 * Draws a bell over the disc that discFrame makes from the brush and a name.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

export const DxaBellIllustration = /*#__PURE__*/ createIcon({
  name: 'DxaBellIllustration',
  size: 240,
  kind: 'fixed',
  // The disc has to come first to lie behind the bell. The group sets the stroke's shape, and each
  // path adds only its colour.
  draw: (brush) => (
    <>
      {discFrame(brush, 'login_bell_disc')}
      <g strokeWidth="8" strokeLinecap="round" strokeLinejoin="round">
        <path d="M88 139c8-7 8-14 8-25a24 24 0 0 1 48 0c0 11 0 18 8 25H88Z" stroke="white" />
        <path d="M111 152a9 9 0 0 0 18 0M120 82v4" stroke="#92E773" />
      </g>
    </>
  ),
});
