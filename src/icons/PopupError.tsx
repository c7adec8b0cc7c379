/*
 * Passes the cross and a green dot to popupFrame as its content, with the dot last so that it
 * paints on top.
 */
import { createIcon } from './createIcon';
import { crossDrawing } from './crossDrawing';
import { popupFrame } from './popupFrame';

export const PopupError = /*#__PURE__*/ createIcon({
  name: 'PopupError',
  size: 240,
  kind: 'fixed',
  draw: (brush) =>
    popupFrame(
      brush,
      'mask0_489_5431',
      <>
        {crossDrawing()}
        <circle cx="86.7653" cy="95.4915" r="7.5" fill="#92E773" />
      </>,
    ),
});
