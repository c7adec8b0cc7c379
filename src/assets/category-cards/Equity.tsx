/*
 * Draws a loaded ship in front of a sun and makes both card widths from the one drawing. The load
 * is written as strings of letters, which are unfolded once, while the module loads, into placed
 * and coloured boxes.
 */
import { type CardArt, createCardArt, fillWith, Gradient, Stop } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/**
 * Every letter used in TIERS needs an entry here, as a six-digit hex colour, because fillWith
 * reads the channels from fixed places in the string.
 */
const CONTAINERS: Readonly<Record<string, string>> = {
  a: '#87BCF6',
  b: '#57A2F2',
  c: '#0473EA',
  d: '#0B56A8',
  o: '#F49326',
  g: '#51B679',
};

/** The load from the top: each tier's upper edge, its first container's left one, and the containers. */
const TIERS = [
  { y: 82.9, x: 269.5, containers: 'bcdcdbdbcd' },
  { y: 86.5, x: 259.5, containers: 'acbadbgodob' },
  { y: 90.1, x: 259.5, containers: 'oaobaobagca' },
  { y: 93.7, x: 259.5, containers: 'gbcacgoca' },
];
/**
 * Containers are 10 wide, so the first tier puts b at 269.5, c at 279.5 and so on up to 369.5.
 * Tiers are 3.6 apart, exactly a container's height, and leave no gap.
 */
const LOAD = TIERS.flatMap(({ x, y, containers }) =>
  [...containers].map((container, place) => ({ x: x + place * 10, y, colour: CONTAINERS[container] ?? '' })),
);

/** A container ship before a green sun. */
const art: CardArt = {
  width: 381,
  // The load fits the hull's outline: the lowest tier fills the recess from x 259.5 to 349.5 down
  // to y 97.3, and the tier above rests on the step at 93.7. Changing a tier's length or height
  // means changing the hull too. The sky clip cuts the sun off at y 107, just above the divider.
  drawFigure: ({ id, url }) => (
    <>
      <defs>
        <clipPath id={id('sky')}>
          <rect x="292" y="31" width="89" height="76" />
        </clipPath>
        <clipPath id={id('sea')}>
          <rect x="249.5" y="62.8" width="129" height="45.2" />
        </clipPath>
        <Gradient id={id('sun')} from={[381, 75.5]} to={[292, 75.5]}>
          <Stop at={0.125} colour="#50FF1F" />
          <Stop at={1} colour="#9ADCFF" opacity={0} />
        </Gradient>
        <Gradient id={id('hull')} from={[249.5, 99]} to={[378.5, 99]}>
          <Stop at={0} colour="#0B82BA" />
          <Stop at={1} colour="#00225A" />
        </Gradient>
        <Gradient id={id('keel')} from={[249.5, 106]} to={[378.5, 106]}>
          <Stop at={0} colour="#D52626" />
          <Stop at={1} colour="#6F423C" />
        </Gradient>
        <Gradient id={id('funnel')} from={[265.7, 80]} to={[273.4, 80]}>
          <Stop at={0} colour="#D57026" />
          <Stop at={1} colour="#6F423C" />
        </Gradient>
      </defs>
      <circle cx="336.5" cy="75.5" r="44.5" fill={url('sun')} clipPath={url('sky')} />
      <g clipPath={url('sea')}>
        <path d="M265.7 73.9h3.3V66h.8v7.9h3.6v14h-7.7Z" fill={url('funnel')} />
        <g fill="white">
          <circle cx="272.6" cy="71.4" r=".8" />
          <circle cx="275.4" cy="69.2" r="1.2" />
          <circle cx="279" cy="67" r="1.5" opacity=".2" />
          <circle cx="283.2" cy="65.2" r="1.7" />
        </g>
        <path
          d="M249.5 90.4h10v6.9h90v-3.6h20.1l1.6-3.3h7.3c-.6 6.6-3 12.4-6.9 17.6H254.8c-3.3-5-5-10.9-5.3-17.6Z"
          fill={url('hull')}
        />
        <path
          d="M252.9 104.4h121c-.6 1.3-1.4 2.5-2.3 3.6H254.8c-.7-1.1-1.4-2.3-1.9-3.6Z"
          fill={url('keel')}
        />
        {LOAD.map(({ x, y, colour }) => (
          <rect key={`${x} ${y}`} x={x} y={y} width="10" height="3.6" {...fillWith(colour)} />
        ))}
      </g>
    </>
  ),
};

export const Equity = /*#__PURE__*/ createCardArt(art);
export const DesktopEquity = /*#__PURE__*/ createDesktopCardArt(art, { width: 1341 });
