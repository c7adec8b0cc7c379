import type { Brush } from './createIcon';
import { DISC_RADIUS, discMask, discRing, turnedPlace } from './discParts';
import { wideGamutFill, wideGamutStroke } from './wideGamut';

interface DiscFrameOptions {
  center?: readonly [x: number, y: number];
  /** Lets the page show through the disc, darkened. */
  dimmed?: boolean;
  wideGamut?: boolean;
}

/** The blue disc with its pale ring, on which the large pictures of dialogs stand. */
export function discFrame(
  brush: Brush,
  maskId: string,
  { center = [120.515, 120.289], dimmed = false, wideGamut = false }: DiscFrameOptions = {},
) {
  const place = turnedPlace(...center);
  const fillStyle = (hex: string) => (wideGamut ? wideGamutFill(hex) : undefined);
  return (
    <>
      {discMask(brush, maskId, place, DISC_RADIUS, fillStyle('#D9D9D9'))}
      <g mask={brush.url(maskId)}>
        <g style={{ mixBlendMode: 'darken' }}>
          <circle
            {...place}
            r={DISC_RADIUS}
            fill="#0B56A8"
            style={dimmed ? { fill: 'black', opacity: 0.3 } : fillStyle('#0B56A8')}
          />
        </g>
        {discRing(place, wideGamut ? wideGamutStroke('#C3DEFA') : undefined)}
      </g>
    </>
  );
}
