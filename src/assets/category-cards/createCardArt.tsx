import { type ComponentProps, type ReactNode, useId } from 'react';

/** Names what a drawing refers to, so that several images can stand on one page. */
export interface CardBrush {
  id: (name: string) => string;
  url: (name: string) => string;
}

export interface CardArt {
  /** Of the canvas: a figure may reach past the card, which is 372 wide. */
  width: number;
  /** How the line above the bottom band runs. */
  divider?: 'fading' | 'solid' | 'none';
  /** Drawn inside the card's round corners. */
  drawGround?: (brush: CardBrush) => ReactNode;
  drawFigure: (brush: CardBrush) => ReactNode;
}

const HEIGHT = 135;

/** An investment category's image: its figure stands at the right, over a card whose left half is left to the text. */
export function createCardArt({ width, divider = 'fading', drawGround, drawFigure }: CardArt) {
  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each image, while its module loads
  function CardImage(props: ComponentProps<'svg'>) {
    const copy = useId().replace(/\W/g, '');
    const id = (name: string) => `${name}_${copy}`;
    const brush: CardBrush = { id, url: (name) => `url(#${id(name)})` };
    return (
      <svg
        xmlns="http://www.w3.org/2000/svg"
        width={width}
        height={HEIGHT}
        viewBox={`0 0 ${width} ${HEIGHT}`}
        fill="none"
        aria-hidden="true"
        {...props}
      >
        <defs>
          <clipPath id={id('card')}>
            <rect width="372" height={HEIGHT} rx="20" />
          </clipPath>
          <Gradient id={id('ground')} from={[0, 52.5]} to={[368.061, 14.4237]}>
            <Stop at={0.6} colour="#FFFFFF" />
            <Stop at={0.847662} colour="#E0E9FF" />
            <Stop at={1} colour="#C1CCF9" />
          </Gradient>
          <Gradient id={id('divider')} from={[0, 108]} to={[370, 108]}>
            <Stop at={0} colour="#DFDFDF" />
            <Stop at={1} colour="#DFDFDF" opacity={divider === 'solid' ? 1 : 0} />
          </Gradient>
        </defs>
        <g clipPath={brush.url('card')}>
          <rect width="372" height={HEIGHT} fill={brush.url('ground')} />
          {divider !== 'none' && <rect y="108" width="370" height="1" fill={brush.url('divider')} />}
          {drawGround?.(brush)}
        </g>
        {drawFigure(brush)}
      </svg>
    );
  }
  return CardImage;
}

/** What wide screens show of the colours that were mixed for them. */
const MIXED: Readonly<Record<string, string>> = {
  '#E0E9FF': '0.8791 0.9154 1',
  '#C1CCF9': '0.7564 0.8007 0.9779',
  '#DFDFDF': '0.8737 0.8737 0.8737',
};

/** The colour for screens that show more than the standard ones. */
function toWideColour(hex: string): string {
  const channels = [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255);
  return `color(display-p3 ${MIXED[hex] ?? channels.map((channel) => channel.toFixed(4)).join(' ')})`;
}

export const fillWith = (colour: string) => ({ fill: colour, style: { fill: toWideColour(colour) } });

interface StopProps {
  at: number;
  colour: string;
  opacity?: number;
}

export function Stop({ at, colour, opacity }: StopProps) {
  return (
    <stop offset={at} stopColor={colour} stopOpacity={opacity} style={{ stopColor: toWideColour(colour) }} />
  );
}

export type Place = readonly [x: number, y: number];

interface GradientProps {
  id: string;
  from: Place;
  to: Place;
  children: ReactNode;
}

/** A gradient between two places of the drawing. */
export function Gradient({ id, from: [x1, y1], to: [x2, y2], children }: GradientProps) {
  return (
    <linearGradient id={id} gradientUnits="userSpaceOnUse" x1={x1} y1={y1} x2={x2} y2={y2}>
      {children}
    </linearGradient>
  );
}

/** One side of a folded sheet, shaded from its first corner to the middle of the side across. */
export interface Facet {
  corners: readonly Place[];
  shades: readonly [from: string, to: string];
  /** Where the second shade is reached. */
  end?: number;
}

/** Paper folded into a figure. */
export function Origami({ brush, facets }: { brush: CardBrush; facets: readonly Facet[] }) {
  return facets.map(({ corners, shades: [from, to], end = 1 }, index) => {
    const [first = [0, 0], ...others] = corners;
    const middle = (axis: 0 | 1) => others.reduce((sum, corner) => sum + corner[axis], 0) / others.length;
    const name = `facet${index}`;
    return (
      <g key={name}>
        <Gradient id={brush.id(name)} from={first} to={[middle(0), middle(1)]}>
          <Stop at={0} colour={from} />
          <Stop at={end} colour={to} />
        </Gradient>
        <polygon points={corners.join(' ')} fill={brush.url(name)} />
      </g>
    );
  });
}

/** The cloud along the bottom of a card. */
export function Cloud({ brush }: { brush: CardBrush }) {
  return (
    <>
      <Gradient id={brush.id('cloud')} from={[208.5, 114]} to={[373, 114]}>
        <Stop at={0} colour="#FFFFFF" opacity={0.1} />
        <Stop at={1} colour="#FFFFFF" />
      </Gradient>
      <path
        d="M192 135.5c1-7 7-11 14-10 2-7 10-10 17-7 4-9 16-12 24-6 5-8 17-10 25-3 6-11 22-14 32-5 6-9 20-12 30-4 7-8 24-9 39-6v41Z"
        fill={brush.url('cloud')}
      />
    </>
  );
}
