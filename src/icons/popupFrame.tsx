import type { ReactNode } from 'react';
import type { Brush } from './createIcon';
import { discMask, discRing } from './discParts';

const RADIUS = 82;

const CENTERS = {
  mask: { cx: 120, cy: 120 },
  disc: { cx: 120.31, cy: 119.992 },
  ring: { cx: 120.281, cy: 120.28 },
};

/** The deep blue disc with its pale ring, cut together with the pictogram on it. */
export function popupFrame(brush: Brush, maskId: string, pictogram: ReactNode, centers = CENTERS) {
  return (
    <>
      {discMask(brush, maskId, centers.mask, RADIUS)}
      <g mask={brush.url(maskId)}>
        <circle {...centers.disc} r={RADIUS} fill="#1C39BB" />
        {discRing(centers.ring)}
        {pictogram}
      </g>
    </>
  );
}
