/*
 * Sets the 'happy' face and its accent dot in wide-gamut paints on clearDiscFrame. The shift of
 * -.5 follows the narrower canvas, whose middle is 120 instead of the 120.5 of IllustrationFace.
 */
import { clearDiscFrame } from './clearDiscFrame';
import { createIcon } from './createIcon';
import { faceDrawing } from './faceDrawing';
import { wideGamutPaints } from './pictogramPaints';

export const IllustrationFaceTransparentBg = /*#__PURE__*/ createIcon({
  name: 'IllustrationFaceTransparentBg',
  size: 240,
  kind: 'fixed',
  draw: (brush) => (
    <>
      {clearDiscFrame(brush, 'mask0_6215_33495')}
      <g transform="translate(-.5 0)">{faceDrawing('happy', wideGamutPaints)}</g>
      <circle cx="118.3" cy="90.5" r="7.5" {...wideGamutPaints.accent} />
    </>
  ),
});
