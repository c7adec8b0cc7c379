/*
 * Draws an upright white bar above a drop on a disc. The turn makes the 50 by 12 bar stand from
 * 134 up to 84.
 */
import { createIcon } from './createIcon';
import { discFrame } from './discFrame';
import { dropDrawing } from './dropDrawing';

export const CoinHelp = /*#__PURE__*/ createIcon({
  name: 'CoinHelp',
  size: [241, 240],
  kind: 'fixed',
  draw: (brush) => (
    <>
      {discFrame(brush, 'mask0_7892_135318')}
      <rect x="114.5" y="134" width="50" height="12" rx="6" transform="rotate(-90 114.5 134)" fill="white" />
      {dropDrawing(120.5, 138.5, 180)}
    </>
  ),
});
