import type { Brush } from './createIcon';
import { DISC_RADIUS, discMask, discRing, turnedPlace } from './discParts';
import { wideGamutFill, wideGamutStroke } from './wideGamut';

/** A disc of shaded glass with a pale ring, for pictures on coloured pages. */
export function clearDiscFrame(brush: Brush, maskId: string) {
  const place = turnedPlace(120.016, 120.289);
  return (
    <>
      {discMask(brush, maskId, place, DISC_RADIUS, wideGamutFill('#D9D9D9'))}
      <g mask={brush.url(maskId)}>
        <circle
          {...place}
          r={DISC_RADIUS}
          fill="black"
          fillOpacity="0.3"
          style={{ fill: 'black', fillOpacity: 0.3 }}
        />
        {discRing(turnedPlace(120.016, 120.29), wideGamutStroke('#C3DEFA'))}
      </g>
    </>
  );
}
