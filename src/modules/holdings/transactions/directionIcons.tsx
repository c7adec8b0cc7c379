import { type SVGProps, useId } from 'react';

type DrawingProps = SVGProps<SVGSVGElement>;

interface TileProps extends DrawingProps {
  shades: readonly [string, string];
  ink: string;
  arrow: string;
}

function Tile({ shades: [light, dark], ink, arrow, ...drawing }: TileProps) {
  const id = useId();
  return (
    <svg width={36} height={36} viewBox="0 0 36 36" fill="none" aria-hidden="true" {...drawing}>
      <linearGradient id={id} x2="1" y2="1">
        <stop stopColor={light} />
        <stop offset="1" stopColor={dark} />
      </linearGradient>
      <rect x={0.5} y={0.5} width={35} height={35} rx={9.5} fill="white" stroke="#EEEEEE" />
      <rect x={2} y={2} width={32} height={32} rx={8} fill={`url(#${id})`} />
      <path d={arrow} stroke={ink} strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
    </svg>
  );
}

export function IncomingTransactionIcon(props: DrawingProps) {
  return <Tile shades={['#E8F3EC', '#A6D0B5']} ink="#1F8845" arrow="M23 13 13 23m0-8v8h8" {...props} />;
}

export function OutgoingTransactionIcon(props: DrawingProps) {
  return <Tile shades={['#F7FBFF', '#A9C7E9']} ink="#2772C7" arrow="m13 23 10-10m0 8v-8h-8" {...props} />;
}
