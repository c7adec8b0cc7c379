/*
 * Draws a night sky, a glow and three waves as one inline image, in a landscape or a portrait
 * format. The format picks a row of FORMATS, whose wave lines are written for that row's size, so
 * the two have to change together. The layers are painted from back to front, and the far and
 * middle waves are partly transparent, so the glow shines through them.
 */
import { useId } from 'react';

/** The picture in each format: where its light stands, and the line of each wave. */
const FORMATS = {
  landscape: {
    size: [1440, 900],
    light: { cx: '.5', cy: '.6', r: '.5' },
    edgeWidth: '1.6',
    far: 'M0 630C432 666 893 630 1440 468',
    middle: 'M0 666C432 720 893 702 1440 594',
    near: 'M0 756C432 729 893 846 1440 729',
  },
  portrait: {
    size: [402, 874],
    light: { cx: '.98', cy: '.5', r: '.8' },
    edgeWidth: '1.2',
    far: 'M0 577C121 612 249 577 402 420',
    middle: 'M0 612C121 664 249 647 402 542',
    near: 'M0 699C121 673 249 787 402 673',
  },
} as const;

/**
 * The format is chosen by the caller; the component does not look at the screen.
 */
interface LightOverWaterProps {
  format: keyof typeof FORMATS;
  className?: string;
}

/** The picture behind the log-in. It is part of the page, since a vector image costs a document of its own. */
export function LightOverWater({ format, className }: LightOverWaterProps) {
  const { size, light, edgeWidth, far, middle, near } = FORMATS[format];
  const [width, height] = size;
  // A rectangle over the whole canvas, used for both the sky and the light.
  const all = `M0 0h${width}v${height}H0z`;
  // Closes a wave into an area: from its right end down to the lower edge, back to the left and up
  // to its start. This works because each wave runs from x = 0 to the full width. The bright edge
  // uses the far line without it, so that only the crest is stroked.
  const toBottom = `V${height}H0z`;
  // Prefixes the gradient ids, so that two copies on one page don't take each other's gradients.
  const id = useId();
  // The name has to match the end of a gradient's id in the defs below.
  const fill = (name: string) => `url(#${id}${name})`;
  return (
    <svg
      className={className}
      viewBox={`0 0 ${width} ${height}`}
      preserveAspectRatio="xMidYMid slice"
      aria-hidden="true"
    >
      <defs>
        <linearGradient id={`${id}sky`} x2="0" y2="1">
          <stop stopColor="#04162d" />
          <stop offset=".38" stopColor="#0a3566" />
          <stop offset=".62" stopColor="#0b5db0" />
          <stop offset="1" stopColor="#0a2e51" />
        </linearGradient>
        <radialGradient id={`${id}light`} {...light}>
          <stop stopColor="#c9f6ee" stopOpacity=".7" />
          <stop offset=".25" stopColor="#6fc3f2" stopOpacity=".5" />
          <stop offset=".6" stopColor="#0474ec" stopOpacity=".18" />
          <stop offset="1" stopColor="#0474ec" stopOpacity="0" />
        </radialGradient>
        <linearGradient id={`${id}far`} x2="1" y2=".2">
          <stop stopColor="#0b4d94" stopOpacity=".2" />
          <stop offset=".7" stopColor="#4ea3f0" stopOpacity=".5" />
          <stop offset="1" stopColor="#aef1ea" stopOpacity=".55" />
        </linearGradient>
        <linearGradient id={`${id}middle`} x2="1" y2=".2">
          <stop stopColor="#072a52" stopOpacity=".75" />
          <stop offset="1" stopColor="#0b62bd" stopOpacity=".7" />
        </linearGradient>
        <linearGradient id={`${id}near`} x2="1" y2=".3">
          <stop stopColor="#051c38" />
          <stop offset="1" stopColor="#0a3f7a" />
        </linearGradient>
        <linearGradient id={`${id}edge`} x2="1">
          <stop stopColor="#92e773" stopOpacity="0" />
          <stop offset=".7" stopColor="#92e773" stopOpacity=".9" />
          <stop offset="1" stopColor="#fff" />
        </linearGradient>
      </defs>
      <path fill={fill('sky')} d={all} />
      <path fill={fill('light')} d={all} />
      <path fill={fill('far')} d={far + toBottom} />
      <path fill="none" stroke={fill('edge')} strokeWidth={edgeWidth} d={far} />
      <path fill={fill('middle')} d={middle + toBottom} />
      <path fill={fill('near')} d={near + toBottom} />
    </svg>
  );
}
