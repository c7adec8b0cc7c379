/*
 * Passes the 'sad' face and a green dot to popupFrame; the face gets the same -.5 shift as in
 * IllustrationFaceTransparentBg, also 240 wide.
 */
import { createIcon } from './createIcon';
import { faceDrawing } from './faceDrawing';
import { popupFrame } from './popupFrame';

export const PopupGoodbye = /*#__PURE__*/ createIcon({
  name: 'PopupGoodbye',
  size: 240,
  kind: 'fixed',
  draw: (brush) =>
    popupFrame(
      brush,
      'mask0_478_3951',
      <>
        <g transform="translate(-.5 0)">{faceDrawing('sad')}</g>
        <circle cx="118.565" cy="91.4915" r="7.5" fill="#92E773" />
      </>,
    ),
});
