/*
 * Draws hills as the card's ground and a wind turbine as the figure in front, which may reach past
 * the card. One blade outline is reused for every angle.
 */
import { type CardArt, createCardArt, fillWith, Gradient, Stop } from './createCardArt';
import { createDesktopCardArt } from './createDesktopCardArt';

/** Degrees from the right, clockwise. */
const BLADES = [-15, 104, 226];

/** A wind turbine on green hills. */
const art: CardArt = {
  width: 383,
  divider: 'none',
  // Brings its own line at y 107, with the band below it, which is why the art sets the divider to
  // none.
  drawGround: ({ id, url }) => (
    <>
      <defs>
        <Gradient id={id('mountains')} from={[290, 72]} to={[300, 107]}>
          <Stop at={0} colour="#8CE6A9" />
          <Stop at={1} colour="#69AEB2" />
        </Gradient>
        <Gradient id={id('hills')} from={[200, 102]} to={[372, 102]}>
          <Stop at={0} colour="#2FB101" />
          <Stop at={1} colour="#49C91B" />
        </Gradient>
      </defs>
      <rect y="108" width="372" height="27" {...fillWith('#ECF5FD')} />
      <rect y="107" width="372" height="1" {...fillWith('#DFDFDF')} />
      <path
        d="M228 107c16-6 30-17 40-30 5-6.5 13-6.5 18 0 5 6.5 10 11.5 16 15 3-2 6-4.5 9-7 6-5 13-5 19 0 13 11 27 18 42 22Z"
        fill={url('mountains')}
      />
      <path d="M200 107c22-1 40-8 62-7.5 22 .5 34 4.5 52 1.5 20-3.5 38-5 58-5v11Z" fill={url('hills')} />
    </>
  ),
  // The green strip carries the hills on beyond the card's edge at 372, where the ground is
  // clipped. Each blade is drawn from (0, 0), turned there and only then moved to the hub at (341,
  // 41); the other order would swing it around the canvas corner. Its gradient uses the same
  // coordinates and turns with it. The blade at -15 degrees would reach x 385.4, so the clip trims
  // its tip at 382.9.
  drawFigure: ({ id, url }) => (
    <>
      <defs>
        <clipPath id={id('air')}>
          <rect x="309.1" y="8" width="73.8" height="123" />
        </clipPath>
        <Gradient id={id('tower')} from={[343, 70]} to={[356, 70]}>
          <Stop at={0} colour="#FFFFFF" />
          <Stop at={1} colour="#1D1D1B" />
        </Gradient>
        <Gradient id={id('blade')} from={[0, -3]} to={[0, 6]}>
          <Stop at={0} colour="#FFFFFF" />
          <Stop at={1} colour="#1D1D1B" />
        </Gradient>
      </defs>
      <path d="M367 96c5 0 9 1 13 3.5V107h-13Z" {...fillWith('#49C91B')} />
      <g clipPath={url('air')}>
        <path d="M345.5 43h3.4l2.6 53h-8.5Z" fill={url('tower')} />
        <path d="M0-2.2h10a2.2 2.2 0 0 1 0 4.4H0Z" fill={url('blade')} transform="translate(341 41)" />
        {BLADES.map((angle) => (
          <path
            key={angle}
            d="M0-1.6C7-5 15-3.8 46 0 25 1.8 9 1.8 0 1.6Z"
            fill={url('blade')}
            transform={`translate(341 41)rotate(${angle})`}
          />
        ))}
        <circle cx="341" cy="41" r="2.6" fill={url('tower')} />
      </g>
    </>
  ),
};

export const MutualFunds = /*#__PURE__*/ createCardArt(art);
export const DesktopMutualFunds = /*#__PURE__*/ createDesktopCardArt(art, { width: 1343, divider: 'solid' });
