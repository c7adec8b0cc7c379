/*
 * Draws a bridge tower with its cables, entirely as ground, so that the card's round corners clip
 * it. Small components each draw one part and define the gradients they fill it with, under names
 * made unique by the brush. The order in which they are placed decides what covers what.
 */
import { type CardArt, type CardBrush, createCardArt, fillWith, Gradient, Stop } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/** A cable is seen only near the tower. */
function CableFade({ id, end, isGoneAt }: { id: string; end: number; isGoneAt: number }) {
  // The offsets are shares of the way from x 196 to end. For the main cable, ending at 466.144,
  // the colour appears from about 237, is full from 277 to 331 and is gone at about 372, the
  // card's edge. The id arrives already made unique by the caller.
  return (
    <Gradient id={id} from={[196, 60]} to={[end, 60]}>
      <Stop at={0.15} colour="#A43827" opacity={0} />
      <Stop at={0.3} colour="#A43827" />
      <Stop at={0.5} colour="#A43827" />
      <Stop at={isGoneAt} colour="#A43827" opacity={0} />
    </Gradient>
  );
}

/** Where each hanger leaves the cable, and how clearly it is seen there. */
const HANGERS = [
  { x: 260, y: 81, opacity: 0.5 },
  { x: 263, y: 79.5, opacity: 0.6 },
  { x: 278, y: 69, opacity: 0.7 },
  { x: 282, y: 66, opacity: 0.8 },
  { x: 296, y: 54, opacity: 0.9 },
  { x: 302, y: 48, opacity: 0.9 },
  { x: 360, y: 42, opacity: 0.6 },
];

/**
 * The x names the gradient and is the key, so no two hangers may share one. Each needs its own
 * gradient because both its start and its opacity differ: the one at 260 fades from 0.5 at y 81 to
 * nothing at 108, over a height of 27.
 */
function Hangers({ id, url }: CardBrush) {
  return HANGERS.map(({ x, y, opacity }) => (
    <g key={x}>
      <Gradient id={id(`hanger${x}`)} from={[x, y]} to={[x, 108]}>
        <Stop at={0} colour="#A43827" opacity={opacity} />
        <Stop at={1} colour="#A43827" opacity={0} />
      </Gradient>
      <rect x={x - 0.4} y={y} width=".8" height={108 - y} fill={url(`hanger${x}`)} />
    </g>
  ));
}

/** The legs fade towards the deck; each shows its front and, darker, the side that looks at the other one. */
const LEG_FACES = [
  { colour: '#E74408', outline: 'M315.5 108l1.6-93h9.8l.5 93Z' },
  { colour: '#9B1715', outline: 'M326.9 15l1.7 1.5.8 91.5h-2Z' },
  { colour: '#962621', outline: 'M340.6 16.5l1.6-1.5-.5 93h-3.4Z' },
  { colour: '#E74408', outline: 'M342.2 15h8.3l2 93h-10.8Z' },
  { colour: '#9B1E13', outline: 'M342.2 15h1.4l-.4 93h-1.5Z' },
];

/**
 * All faces fade over the same heights: solid down to y 55.2, which is 0.45 of the way from 12 to
 * 108, and clear at 108.
 */
function Legs({ id, url }: CardBrush) {
  return LEG_FACES.map(({ colour, outline }, index) => (
    <g key={outline}>
      <Gradient id={id(`leg${index}`)} from={[334, 12]} to={[334, 108]}>
        <Stop at={0.45} colour={colour} />
        <Stop at={1} colour={colour} opacity={0} />
      </Gradient>
      <path d={outline} fill={url(`leg${index}`)} />
    </g>
  ));
}

function Finial({ x, brush: { id, url } }: { x: number; brush: CardBrush }) {
  // Built from x, so that the two finials on the tower don't share a gradient.
  const name = `finial${x}`;
  return (
    <>
      <Gradient id={id(name)} from={[x, 10]} to={[x + 5, 15]}>
        <Stop at={0} colour="#FFFFFF" />
        <Stop at={1} colour="#E74408" />
      </Gradient>
      <path d={`M${x - 1} 15v-2.2h2V10.5h5v2.3h2V15Z`} fill={url(name)} />
      <path d={`M${x + 6} 10.5l1.4 1v1.3h1.6V15H${x + 8}v-2.2h-2Z`} {...fillWith('#9B1715')} />
    </>
  );
}

/** A beam between the legs, with a row of slats. */
function Portal({ y, height, slats }: { y: number; height: number; slats: number }) {
  // Spreads the slats over 13 units from x 328, inside the beam's 327 to 342. With 12 slats the
  // step is about 1.08 and the last one stands near 339.9. A slat is 6 shorter than the beam, so
  // the height has to be more than 6.
  const step = 13 / slats;
  return (
    <>
      <rect x="327" y={y} width="15" height={height} {...fillWith('#911315')} />
      <rect x="327" y={y} width="15" height="1.8" {...fillWith('#D44324')} />
      <rect x="327" y={y + height - 1.8} width="15" height="1.8" {...fillWith('#D44324')} />
      {Array.from({ length: slats }, (_, slat) => 328 + slat * step).map((x) => (
        <rect key={x} x={x} y={y + 3} width=".5" height={height - 6} {...fillWith('#D2422D')} />
      ))}
    </>
  );
}

/** The red tower of a suspension bridge. */
const art: CardArt = {
  width: 372,
  // Later parts cover earlier ones: the hangers and the stay lie behind the legs, and the main
  // cable passes in front of everything.
  drawGround: (brush) => (
    <>
      <defs>
        <clipPath id={brush.id('air')}>
          <rect x="196" y="8" width="270" height="100" />
        </clipPath>
        <CableFade id={brush.id('cable')} end={466.144} isGoneAt={0.65} />
        <CableFade id={brush.id('stay')} end={452.846} isGoneAt={0.7} />
      </defs>
      <g clipPath={brush.url('air')}>
        <Hangers {...brush} />
        <path d="M322 15L372 100" stroke={brush.url('stay')} strokeWidth="3" />
        <Legs {...brush} />
        <Portal y={19.5} height={14.2} slats={12} />
        <Portal y={62.8} height={14} slats={11} />
        <Finial x={318.5} brush={brush} />
        <Finial x={343} brush={brush} />
        <path d="M196 100Q265 100 334 13Q403 100 472 100" stroke={brush.url('cable')} strokeWidth="3.5" />
      </g>
    </>
  ),
  // CardArt requires a figure, but here the ground holds the whole picture.
  drawFigure: () => null,
};

export const Bond = /*#__PURE__*/ createCardArt(art);
export const DesktopBond = /*#__PURE__*/ createDesktopCardArt(art, { width: 1339, groundShift: [952, 0] });
