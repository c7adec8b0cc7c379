import {
  animate,
  gradientFill,
  group,
  type Point,
  path,
  polygon,
  rectangle,
  shapeLayer,
  stroke,
  trim,
} from '@/assets/animations/lottieParts';
import { createRecord, EASE } from './createRecord';

const END = 220;

export const BLUE = { light: [0.97, 0.98, 1], deep: [0.66, 0.78, 0.91], line: [0.15, 0.45, 0.78, 1] };
export const TEAL = { light: [0.82, 0.96, 0.95], deep: [0.62, 0.81, 0.83], line: [0, 0.51, 0.7, 1] };

/** A number over time: frame and value, frame and value. */
export const over = (...keys: readonly Point[]) =>
  animate(
    keys.map(([frame, value]) => ({ frame, value })),
    EASE,
  );

/** A way along one direction: frame and distance, frame and distance. */
export const along = ([x, y]: Point, ...keys: readonly Point[]) => ({
  position: animate(
    keys.map(([frame, distance]) => ({ frame, value: [x * distance, y * distance] })),
    EASE,
  ),
});

export const through = (...points: readonly Point[]) => path(polygon(points, false));

export const drawn = (from: number, to: number) => trim(0, over([from, 0], [to, 100]));

/** Grows from its middle; each key is a frame and the share that is drawn by then. */
export const grown = (...keys: readonly Point[]) =>
  trim(
    over(...keys.map(([frame, share]): Point => [frame, 50 - share / 2])),
    over(...keys.map(([frame, share]): Point => [frame, 50 + share / 2])),
  );

/** A still tile of 100 by 100 under strokes, which are placed from its centre. Those that fade bring their own paint. */
export function createTypeAnimation(
  name: string,
  palette: typeof BLUE,
  strokes: readonly object[],
  fading: readonly object[] = [],
) {
  const place = { end: END + 1, position: [50, 50] as const };
  const square = rectangle([0, 0], [98, 98], 21.2);
  const white = [1, 1, 1];
  return createRecord([100, 100], END, [
    shapeLayer({ ...place, index: 1, name }, [group(name, [...strokes, stroke(palette.line, 4)]), ...fading]),
    shapeLayer({ ...place, index: 2, name: 'Tile' }, [
      group('Frame stroke', [square, stroke([...white, 1], 2)]),
      group(
        'Sheen',
        [square, gradientFill({ from: [0, -49], to: [0, 0], stops: [0, ...white, 1, ...white, 0, 1, 1, 0] })],
        { opacity: 60 },
      ),
      group('Frame background', [
        square,
        gradientFill({ from: [-49, -49], to: [49, 49], stops: [0, ...palette.light, 1, ...palette.deep] }),
      ]),
    ]),
  ]);
}
