import { type ComponentProps, Fragment, useId } from 'react';
import { type CardArt, type CardBrush, fillWith, Gradient, type Place, Stop } from './createCardArt';

interface DesktopCard {
  /** Of the canvas: a figure may reach past the card, which is 1332 wide. */
  width: number;
  divider?: 'fading' | 'solid';
  /** From the place on the narrow card to the one at this card's right end. */
  groundShift?: Place;
  figureShift?: Place;
}

const WIDTH = 1332;
const HEIGHT = 135;
const RIGHT_END: Place = [960, 0];

/** The same image for wide screens: a pale card that lets its right end, where the figure stands, shine through. */
export function createDesktopCardArt(
  { drawGround, drawFigure }: CardArt,
  { width, divider = 'fading', groundShift = RIGHT_END, figureShift = RIGHT_END }: DesktopCard,
) {
  // biome-ignore lint/correctness/noComponentHookFactories: runs once for each image, while its module loads
  function DesktopCardImage(props: ComponentProps<'svg'>) {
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
          <clipPath id={id('wideCard')}>
            <rect width={WIDTH} height={HEIGHT} rx="20" />
          </clipPath>
          <Gradient id={id('wideGround')} from={[WIDTH, 64]} to={[1.8178, 115.214]}>
            <Stop at={0} colour="#ECF5FD" opacity={0.4} />
            <Stop at={0.493661} colour="#ECF5FD" />
          </Gradient>
          <Gradient id={id('wideDivider')} from={[0, 108]} to={[WIDTH, 108]}>
            <Stop at={0} colour="#DFDFDF" />
            <Stop at={1} colour="#DFDFDF" opacity={divider === 'solid' ? 1 : 0} />
          </Gradient>
          <LightEdges id={id('edges')} />
        </defs>
        <g filter={brush.url('edges')}>
          <g clipPath={brush.url('wideCard')}>
            <rect width={WIDTH} height={HEIGHT} fill={brush.url('wideGround')} />
            <g transform={`translate(${groundShift})`}>{drawGround?.(brush)}</g>
            {divider === 'solid' && <rect y="108" width={WIDTH} height="27" {...fillWith('#ECF5FD')} />}
            <rect
              y={divider === 'solid' ? 107 : 108}
              width={WIDTH}
              height="1"
              fill={brush.url('wideDivider')}
            />
          </g>
        </g>
        <g transform={`translate(${figureShift})`}>{drawFigure(brush)}</g>
      </svg>
    );
  }
  return DesktopCardImage;
}

const EDGES = [
  { name: 'top', offset: 1.08, opacity: 0.25, below: 'SourceGraphic' },
  { name: 'bottom', offset: -1.08, opacity: 0.1, below: 'top' },
];

/** A faint light along the card's upper and lower edge. */
function LightEdges({ id }: { id: string }) {
  return (
    <filter
      id={id}
      x="0"
      y="-1.08"
      width={WIDTH}
      height="137.16"
      filterUnits="userSpaceOnUse"
      colorInterpolationFilters="sRGB"
    >
      {EDGES.map(({ name, offset, opacity, below }) => (
        <Fragment key={name}>
          <feOffset in="SourceAlpha" dy={offset} />
          <feGaussianBlur stdDeviation="0.54" result={`${name}Shade`} />
          <feComposite in="SourceAlpha" in2={`${name}Shade`} operator="out" result={`${name}Rim`} />
          <feFlood floodColor="white" floodOpacity={opacity} />
          <feComposite in2={`${name}Rim`} operator="in" />
          <feBlend in2={below} result={name} />
        </Fragment>
      ))}
    </filter>
  );
}
