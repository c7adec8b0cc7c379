/*
 * Draws one open chevron twice, in two colours, and moves the copies in opposite directions
 * between two heights 11 units apart.
 */
import { animate, type Easing, group, type Point, path, polygon, shapeLayer, stroke } from './lottieParts';

const END = 100;
const GENTLE: Easing = [0.6, 0, 0.4, 1];
const UPPER: Point = [30, 24.5];
const LOWER: Point = [30, 35.5];

const chevron = polygon(
  [
    [0, 0],
    [24, 20],
    [48, 0],
  ],
  false,
);

function drawChevron(index: number, colour: readonly number[], home: Point, away: Point) {
  // The keys fall on frames 0, 50 and 100; ending at home lets the record repeat without a jump.
  const keys = [home, away, home].map((value, step) => ({ frame: (step * END) / 2, value }));
  // The anchor is the middle of the 48 × 20 chevron, so positions name its centre.
  return shapeLayer({ index, name: 'Chevron', end: END, anchor: [24, 10], position: animate(keys, GENTLE) }, [
    group('Chevron', [path(chevron), stroke(colour, 2)]),
  ]);
}

/** Two chevrons that point down and swap their places, once a second. */
export const arrowDoubleDown = () => ({
  v: '5.7.5',
  fr: 100,
  ip: 0,
  op: END,
  w: 60,
  h: 60,
  assets: [],
  layers: [
    drawChevron(1, [0.02, 0.45, 0.93, 1], UPPER, LOWER),
    drawChevron(2, [0, 0.74, 0.17, 1], LOWER, UPPER),
  ],
});
