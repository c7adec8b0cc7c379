/*
 * Draws a fingerprint on the shared disc: five open white ridges, nested around a centre near x =
 * 120, and a green leaf at the lower left. The group sets the stroke once, so the ridges share
 * width and round ends.
 */
import { createIcon } from '@/icons/createIcon';
import { discFrame } from '@/icons/discFrame';

export const SvgIllustrationTouch = /*#__PURE__*/ createIcon({
  name: 'SvgIllustrationTouch',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'biometric_touch_disc')}
      <g stroke="white" strokeWidth="6" strokeLinecap="round">
        <path d="M97 85.5a46 46 0 0 1 47 0" />
        <path d="M88 126v-4a32.5 32.5 0 0 1 65 0v10" />
        <path d="M99 139c1.5-5 1.5-11 1.5-17a20 20 0 0 1 40 0c0 9-.5 17-3 25" />
        <path d="M112.5 122a8 8 0 0 1 16 0c0 13-1.5 23-6 33" />
        <path d="M148 147c-.7 3-1.5 5.5-2.5 8" />
      </g>
      <path
        d="M112 143c.6 5 3.4 9.6.6 14.2a7.5 7.5 0 0 1-12.8-7.8c2.8-4.6 7.8-4.2 12.2-6.4Z"
        fill="#92E773"
      />
    </>
  ),
});
