import type { CSSProperties } from 'react';
import type { Brush } from './createIcon';

/** Where a circle of a badge stands. */
interface Place {
  cx: number;
  cy: number;
  transform?: string;
}

export const DISC_RADIUS = 82.2801;

export function turnedPlace(cx: number, cy: number): Place {
  return { cx, cy, transform: `rotate(1.02892 ${cx} ${cy})` };
}

/** Cuts a badge to its disc. */
export function discMask({ id }: Brush, maskId: string, place: Place, radius: number, style?: CSSProperties) {
  const [x, y] = [Math.floor(place.cx - radius), Math.floor(place.cy - radius)];
  return (
    <mask
      id={id(maskId)}
      style={{ maskType: 'alpha' }}
      maskUnits="userSpaceOnUse"
      x={x}
      y={y}
      width={Math.ceil(place.cx + radius) - x}
      height={Math.ceil(place.cy + radius) - y}
    >
      <circle {...place} r={radius} fill="#D9D9D9" style={style} />
    </mask>
  );
}

/** The pale ring inside the disc's rim. */
export function discRing(place: Place, style?: CSSProperties) {
  return <circle {...place} r="67.9874" stroke="#C3DEFA" strokeWidth="8.99492" style={style} />;
}
