/*
 * Draws a white rounded square as a face on the shared disc, centred on x = 120 (94 plus half of
 * 52), with green eyes, a smile and a leaf whose tip ends just above it.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

export const SvgIllustrationFace = /*#__PURE__*/ createIcon({
  name: 'SvgIllustrationFace',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'biometric_face_disc')}
      <rect x="94" y="104" width="52" height="52" rx="16" fill="white" />
      <g stroke="#92E773" strokeWidth="6" strokeLinecap="round">
        <path d="M113 120v7M127 120v7" />
        <path d="M110.5 140a15 15 0 0 0 19 0" strokeWidth="5" />
      </g>
      <path d="M120 100.5c-2.8-4-7.5-7-7.5-12a7.5 7.5 0 0 1 15 0c0 5-4.7 8-7.5 12Z" fill="#92E773" />
    </>
  ),
});
