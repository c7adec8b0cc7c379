/*
 * Puts the 'happy' face on the disc frame and adds the drop last, so that it paints over the face.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';
import { faceDrawing } from './faceDrawing';

export const IllustrationFace = /*#__PURE__*/ createIcon({
  name: 'IllustrationFace',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_3122_8773')}
      {faceDrawing('happy')}
      {dropDrawing(120, 100.5)}
    </>
  ),
});
