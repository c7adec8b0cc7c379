import { createIcon } from './createIcon';
import { DISC_RADIUS, discMask, discRing, turnedPlace } from './discParts';
import { tickDrawing } from './tickDrawing';

const DISC = turnedPlace(120.014, 120.288);

export const TickMark = /*#__PURE__*/ createIcon({
  name: 'TickMark',
  size: 240,
  kind: 'fixed',
  draw: (brush) => (
    <>
      <g style={{ mixBlendMode: 'hard-light' }}>
        {discMask(brush, 'mask0_548_50527', DISC, DISC_RADIUS)}
        <g mask={brush.url('mask0_548_50527')}>
          <circle {...DISC} r={DISC_RADIUS} fill="#0B56A8" />
          {discRing(turnedPlace(120.015, 120.288))}
        </g>
      </g>
      {tickDrawing()}
    </>
  ),
});
