/*
 * Draws a sad face over the disc that discFrame makes from the brush and a name.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

export const DxaSadFaceIllustration = /*#__PURE__*/ createIcon({
  name: 'DxaSadFaceIllustration',
  size: 240,
  kind: 'fixed',
  // Each eye is a line of three units that the round caps turn into a thick dot. The mouth's ends
  // lie lower than its middle.
  draw: (brush) => (
    <>
      {discFrame(brush, 'login_sad_face_disc')}
      <g strokeWidth="8" strokeLinecap="round">
        <circle cx="120" cy="120" r="38" stroke="white" />
        <path d="M107 110v3m26-3v3M104 139c4-7 9-10 16-10s12 3 16 10" stroke="#92E773" />
      </g>
    </>
  ),
});
