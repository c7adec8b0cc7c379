import { clearDiscFrame } from './clearDiscFrame';
import { createIcon } from './createIcon';
import { wideGamutPaints } from './pictogramPaints';
import { tickDrawing } from './tickDrawing';

export const TickMarkTransparentBg = /*#__PURE__*/ createIcon({
  name: 'TickMarkTransparentBg',
  size: 240,
  kind: 'fixed',
  draw: (brush) => (
    <>
      {clearDiscFrame(brush, 'mask0_6215_33494')}
      {tickDrawing(wideGamutPaints)}
    </>
  ),
});
