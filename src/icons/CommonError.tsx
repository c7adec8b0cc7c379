/*
 * Draws a sad face with a drop on a disc; the frame comes first so that the others paint over it.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';
import { faceDrawing } from './faceDrawing';

export const CommonError = /*#__PURE__*/ createIcon({
  name: 'CommonError',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1913_43560')}
      {faceDrawing('sad')}
      {dropDrawing(120, 100.5)}
    </>
  ),
});
