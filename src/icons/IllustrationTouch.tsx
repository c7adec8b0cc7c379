/*
 * Draws the white ridges of a fingerprint over the disc frame, then a drop on top. The ridges
 * inherit colour, width and round ends from their group, so a new one needs nothing but its own
 * path.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const IllustrationTouch = /*#__PURE__*/ createIcon({
  name: 'IllustrationTouch',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_2871_11257')}
      <g stroke="white" strokeWidth="6" strokeLinecap="round" strokeLinejoin="round">
        <path d="M97 85.5a46 46 0 0 1 47 0" />
        <path d="M88 126v-4a32.5 32.5 0 0 1 65 0v10" />
        <path d="M99 139c1.5-5 1.5-11 1.5-17a20 20 0 0 1 40 0c0 9-.5 17-3 25" />
        <path d="M112.5 122a8 8 0 0 1 16 0c0 13-1.5 23-6 33" />
        <path d="M148 147c-.7 3-1.5 5.5-2.5 8" />
      </g>
      {dropDrawing(112, 143, 215)}
    </>
  ),
});
