/*
 * Supplies the addresses of the pictures and the animation that the gallery's offers show. Photos
 * are named in a folder beside the page, icons and the portrait are packed into `data:` addresses,
 * and the ripple animation goes into a blob when the module loads. It needs a browser, since it
 * reads `window.location` on import.
 */
import type { ComponentType } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { animate, ellipse, fill, group, path, rectangle, shapeLayer } from '@/assets/animations/lottieParts';
import type { IconProps } from '@/icons/IconProps';

/** The folder that `scripts/drawOfferMedia.mjs` fills. */
export const MEDIA_HOST = new URL('offers', window.location.href).href;

export const file = (name: string) => `${MEDIA_HOST}/${name}`;

/**
 * Encoding matters because the `#` of a colour would otherwise begin a fragment and cut the
 * drawing short.
 */
const toAddress = (svg: string) => `data:image/svg+xml,${encodeURIComponent(svg)}`;

/** One of our icons, as the picture that a back end would name. */
export const icon = (Icon: ComponentType<IconProps>, color = '#0b56a8') =>
  toAddress(renderToStaticMarkup(<Icon color={color} />));

export const portrait = toAddress(`<svg xmlns="http://www.w3.org/2000/svg" width="120" height="130">
  <path d="M4 130c0-32 20-46 56-46s56 14 56 46Z" fill="#0c3a66"/><path d="m47 85 13 34 13-34Z" fill="#fff"/>
  <path d="M30 78c-6-40 4-66 30-66s36 26 30 66Z" fill="#2b2b33"/><path d="M52 66h16v19l-8 11-8-11Z" fill="#d9a886"/>
  <path d="M40 44c12-2 22-8 27-16 3 8 7 13 13 16 0 20-9 31-20 31S40 64 40 44Z" fill="#e8bd9c"/>
</svg>`);

const END = 120;

const ripple = (index: number) => {
  // Steps 0, 1 and 2 fall on frames 0, 60 and 120. Ending at the starting size lets a loop join
  // without a jump.
  const scale = animate(
    [100, 118, 100].map((size, step) => ({ frame: (step * END) / 2, value: [size, size, 100] })),
  );
  return shapeLayer({ index, name: 'Ripple', end: END, position: [190, 110], scale }, [
    group('Ripple', [path(ellipse([0, 0], 24 * index)), fill([0.02, 0.45, 0.93, 1], 10)]),
  ]);
};

const ground = shapeLayer({ index: 4, name: 'Ground', end: END }, [
  group('Ground', [rectangle([100, 60], [200, 120]), fill([0.95, 0.97, 1, 1])]),
]);
/**
 * Lottie draws earlier layers on top, so the ground comes last. 120 frames at 30 a second last
 * four seconds.
 */
const ripples = {
  v: '5.7.5',
  fr: 30,
  ip: 0,
  op: END,
  w: 200,
  h: 120,
  layers: [...[1, 2, 3].map(ripple), ground],
};

/** A tile knows an animation by the ending of its address. */
export const animation = `${URL.createObjectURL(new Blob([JSON.stringify(ripples)]))}#ripples.json`;
