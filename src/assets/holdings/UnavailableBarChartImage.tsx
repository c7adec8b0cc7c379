/*
 * Builds a grey bar chart from a table of positions, over three dotted lines.
 */
import { createIcon } from '@/icons/createIcon';

/**
 * Both the foot of the bars and the height of the image, so the bars stand on its lower edge.
 */
const BASE = 74;
const WIDTH = 11;
/** Left edge and top of each bar. */
const BARS = [
  [13, 57],
  [37, 27],
  [62, 44],
  [86, 39],
  [111, 38.85],
  [135, 23.43],
  [159, 9.25],
  [184, 44.4],
  [208, 40],
  [233, 28],
  [257, 28],
] as const;

/** A bar chart without colours. */
export const UnavailableBarChartImage = /*#__PURE__*/ createIcon({
  name: 'UnavailableBarChartImage',
  size: [280, BASE],
  kind: 'fixed',
  // Each top is a half circle, so the straight side stops half a width below it: the bar [37, 27]
  // rises to 32.5 and its arc peaks at 27. The gradient spans each bar's own height, whatever its
  // length.
  draw: ({ id, url }) => (
    <>
      <defs>
        <linearGradient id={id('grey')} x1="0" y1="1" x2="0" y2="0">
          <stop stopColor="#F9F9F9" />
          <stop offset="1" stopColor="#DEDEDE" />
        </linearGradient>
      </defs>
      <path
        d={`M0 0H280M0 40H280M0 ${BASE}H280`}
        stroke="#BBDBFF"
        strokeDasharray="1 1"
        strokeLinejoin="round"
      />
      {BARS.map(([left, top]) => (
        <path
          key={left}
          d={`M${left} ${BASE}V${top + WIDTH / 2}a${WIDTH / 2} ${WIDTH / 2} 0 0 1 ${WIDTH} 0V${BASE}Z`}
          fill={url('grey')}
        />
      ))}
    </>
  ),
});
