/*
 * Stacks the disc frame, the cross and a drop in that order, since SVG paints later shapes over
 * earlier ones.
 */
import { createIcon } from './createIcon';
import { crossDrawing } from './crossDrawing';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const IllustrationError = /*#__PURE__*/ createIcon({
  name: 'IllustrationError',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_1896_10309')}
      {crossDrawing()}
      {dropDrawing(96.5, 101.5, -45)}
    </>
  ),
});
