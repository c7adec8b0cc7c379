import { animate, ellipse, fill, group, path, shapeLayer } from './lottieParts';

const END = 39;

/** For each dot, from the left: the frames between which it lights up. */
const RISES = [
  [0, 15],
  [10, 20],
  [15, 25],
] as const;

function drawDot([from, to]: (typeof RISES)[number], place: number) {
  const opacity = animate([
    { frame: from, value: 30 },
    { frame: to, value: 100 },
    { frame: to + 2.5, value: 100 },
    { frame: to + 15, value: 30 },
  ]);
  return shapeLayer({ index: place + 1, name: 'Dot', end: END, opacity }, [
    group('Dot', [path(ellipse([16 + 5 * place, 8.5], 1.75)), fill([0, 0, 0, 1])]),
  ]);
}

/** Three black dots through which a pulse runs from left to right, 1.3 s a pass. */
export const loadingDotsPlain = () => ({
  v: '5.7.5',
  fr: 30,
  ip: 0,
  op: END,
  w: 42,
  h: 17,
  assets: [],
  layers: RISES.map(drawDot),
});
